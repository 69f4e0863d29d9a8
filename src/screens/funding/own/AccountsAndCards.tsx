/*
 * Shows the member's funding sources from the store and reloads them once when the page mounts.
 * The load writes nothing into local state but its progress; the list itself comes through
 * useKnownSources, so the page redraws when the store changes. Depending on what is known it shows
 * a loader, a notice that nothing was loaded, an empty state, or the list with the preferred and
 * backup rows on top. Pressing a source opens its details, and adding one passes along a route
 * that leads back here.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { currentSession } from '@/api/sessionState';
import { tellFailure } from '@/api/tellFailure';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { FundingSourceItem } from '@/components/funding/FundingSourceItem';
import { Chevron } from '@/components/icons/Chevron';
import { Label } from '@/components/labels/Label';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { PlainPage } from '@/components/page/PlainPage';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { standingOf } from '@/hooks/funding/obstacles';
import type { SourceId } from '@/hooks/funding/useOwnSource';
import { usePaymentMethods } from '@/hooks/funding/usePaymentMethods';
import { useKnownSources } from '@/store/known';
import type { PaymentMethod } from '@/store/records/funding';
import { store } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { type FundingReturnRoute, useGoBackTo } from '../useGoBackTo';
import { BackupFundingSourceRow } from './BackupFundingSourceRow';
import { MoveMoneyCardList } from './MoveMoneyCardList';
import { NativePaymentRow } from './NativePaymentRow';
import { NoSources } from './NoSources';
import { PreferredFundingSourceRow } from './PreferredFundingSourceRow';

export interface AccountsAndCardsParams {
  /**
   * Where the back action should lead; it is optional, and useGoBackTo receives undefined without
   * it.
   */
  returnRoute?: FundingReturnRoute;
}

/** The member's funding sources, and the ways to manage them. */
export function AccountsAndCards() {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const { returnRoute } = useRoute<'AccountsAndCards'>().params ?? {};
  const goBack = useGoBackTo(returnRoute);
  // Falsy as long as no sources are known, which the rendering below tells apart from a wallet
  // that is known but empty.
  const sources = useKnownSources((known) => known);
  const primaryId = sources?.preferredPaymentMethods.primaryPaymentMethod.id;
  const { getPaymentMethods } = usePaymentMethods();
  // Starts as true so that the first render, before the effect has run, shows the loader and not
  // the notice that nothing was loaded.
  const [isLoading, setIsLoading] = useState(true);

  async function load() {
    // Remembered before the wait, because the member may sign out or change while the request
    // runs; a failure that belongs to an earlier session is then not reported to the next one.
    const session = currentSession();
    setIsLoading(true);
    const hasCome = await getPaymentMethods();
    // Without any sources the page itself says that they could not be loaded.
    if (!hasCome && session === currentSession() && store.getState().payment.walletLoaded)
      tellFailure(new Error('The wallet did not come.'));
    setIsLoading(false);
  }
  // The effect event lets the effect keep an empty dependency list, so the load runs on mount and
  // not again on each render, although load is a new function every time.
  const loadOnce = useEffectEvent(() => void load());
  useEffect(() => loadOnce(), []);

  // This page's own returnRoute is nested inside the route handed over, so after a return from
  // adding a source the back action still leads where it did before.
  const addNew = () =>
    navigation.navigate('AddNewFundingSource', {
      returnRoute: { route: 'AccountsAndCards', params: { returnRoute } },
    });

  // Takes only the id and the type, so the rows below and MoveMoneyCardList can share it, and the
  // details page looks the source up afresh instead of holding a copy.
  const show = ({ id, payment_method_type }: SourceId) =>
    navigation.navigate('DisplayPaymentMethodDetails', { id, payment_method_type });

  // Bank accounts come before PayPal accounts in one section, while bank cards are kept apart for
  // MoveMoneyCardList.
  const connected = sources ? [...sources.achAccounts, ...sources.paypalAccounts] : [];
  const bankCards = sources?.bankCards ?? [];
  // False as well when sources are unknown, since both lists are then empty. The notice, the empty
  // state and the list therefore exclude one another: one card and no accounts gives 0 + 1 > 0 and
  // shows the list.
  const hasSources = connected.length + bankCards.length > 0;
  const row = (source: PaymentMethod) => {
    // Holds false or undefined where a mark does not apply, and the rendering skips those. A
    // preferred source with a standing shows both labels, PREFERRED first. The text also serves as
    // the key.
    const marks = [source.id === primaryId && 'PREFERRED', standingOf(source)?.toUpperCase()];
    return (
      <FundingSourceItem
        key={source.id}
        paymentMethod={source}
        rightElement={
          <View style={styles.rowEnd}>
            <View style={styles.marks}>
              {marks.map(
                (mark) => mark && <Label key={mark} size="label5" presentation="secondary" text={mark} />,
              )}
            </View>
            <Chevron />
          </View>
        }
        onPress={() => show(source)}
      />
    );
  };

  // The loader covers the page only while nothing is known. A reload with sources already in the
  // store leaves the list in place, so the member can go on using it.
  return (
    <PlainPage alignment="center" goBackAction={goBack}>
      <Loader loading={isLoading && !sources} onRetry={() => void load()}>
        <View style={styles.heading}>
          <Text accessibilityRole="header" style={styles.title}>
            Accounts & cards
          </Text>
          <RoundedButton
            theme="multi2"
            presentation="gradient-horizontal"
            size="button3"
            buttonText="Add new"
            onPress={addNew}
          />
        </View>
        {!sources && <NotLoaded onRetry={() => void load()} />}
        {sources && !hasSources && <NoSources />}
        {hasSources && (
          <ScrollView
            alwaysBounceVertical={false}
            contentContainerStyle={[styles.content, { paddingBottom: bottom + size.fixed.large }]}
          >
            <View style={styles.preferences}>
              <PreferredFundingSourceRow />
              <RuleDivider size="sm" />
              <BackupFundingSourceRow />
            </View>
            <RuleDivider size="lg" />
            {connected.length > 0 && (
              <>
                <View style={styles.section}>
                  <Text accessibilityRole="header" style={styles.sectionTitle}>
                    Connected Accounts
                  </Text>
                  {connected.map(row)}
                  <NativePaymentRow />
                </View>
                <RuleDivider size="lg" />
              </>
            )}
            <MoveMoneyCardList bankCardList={bankCards} cardFunctions={{ onPress: show }} />
          </ScrollView>
        )}
      </Loader>
    </PlainPage>
  );
}

/**
 * Used for the frame around the preferred and backup rows.
 */
const { black_400 } = colors.quarla.functional;

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: size.fixed.small,
    paddingHorizontal: size.fixed.regular,
    paddingVertical: size.fixed.small,
  },
  title: { ...typo.h5, flexShrink: 1 },
  content: { gap: size.fixed.regular },
  preferences: {
    marginHorizontal: size.fixed.regular,
    paddingHorizontal: size.fixed.regular,
    borderWidth: 1,
    borderColor: black_400,
    borderRadius: 15,
  },
  section: { paddingHorizontal: size.fixed.regular },
  sectionTitle: { ...typo.h8, marginBottom: size.fixed.extraSmall },
  marks: { alignItems: 'flex-end', gap: 4 },
  rowEnd: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.extraSmall },
});
