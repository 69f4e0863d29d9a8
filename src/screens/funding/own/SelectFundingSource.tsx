/*
 * Lets the member choose which source plays a role, and on pages for other roles than the backup
 * also choose a backup further down. The route names the role; the page frame takes its texts from
 * it, and the inner component lists the sources offered for it. A press goes through the shared
 * choose function, and holderOf tells which row is marked. A saved preference closes the page,
 * while a saved backup leaves it open.
 */
import { StackActions } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HelpCenterArticle, intercom } from '@/api/helpCentre';
import { AddBannerCard } from '@/components/cards/AddBannerCard';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { FundingSourceItem } from '@/components/funding/FundingSourceItem';
import { LoadedWallet } from '@/components/funding/LoadedWallet';
import { Icon } from '@/components/icons/Icon';
import { Label } from '@/components/labels/Label';
import { Text } from '@/components/primitives/Text';
import { PaymentMethodType, PaymentPreferenceOption } from '@/constants/appEnums';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import type { FundingChoice } from '@/hooks/funding/fundingChoice';
import { obstacleLabels } from '@/hooks/funding/obstacles';
import { useStoreAwareRedirects } from '@/hooks/funding/useStoreAwareRedirects';
import { useKnownSources } from '@/store/known';
import { canBackUp, type PaymentMethod } from '@/store/records/funding';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { FundingPage } from '../FundingPage';
import { sourcesFor } from './rolesOfSources';
import { usePreferenceChoice } from './usePreferenceChoice';

export interface SelectFundingSourceParams extends FundingChoice {
  /** The choice also closes the page below, which only led here. */
  firstTimeBackup?: boolean;
}

/**
 * The tables below are keyed by these roles. The one for subtitles must cover each of them, or it
 * no longer fits its type.
 */
const { PRIMARY, BACKUP, GIFT_CARDS, ONE_TIME_CARDS, DEPOSITS } = PaymentPreferenceOption;

const subtitles: Record<PaymentPreferenceOption, string> = {
  [BACKUP]:
    'Let’s make sure your transactions always go through. You can select any credit or debit card on your account.',
  [PRIMARY]: "We'll default to this when you transact. Only bank accounts can be preferred.",
  [GIFT_CARDS]: 'We’ll default to this when you make gift card transactions.',
  [ONE_TIME_CARDS]: 'We’ll default to this when you make 1-time card transactions.',
  [DEPOSITS]: 'To access instant deposits, set a backup account in case your preferred account fails.',
};

/** The kinds that can be added for a role. */
const addable = {
  [BACKUP]: {
    isAchRecommended: false,
    isDebitCardVisible: true,
    isCreditCardVisible: true,
    isPaypalVisible: true,
  },
  [GIFT_CARDS]: {
    isAchRecommended: true,
    isDebitCardVisible: true,
    isCreditCardVisible: true,
    isPaypalVisible: true,
  },
  [ONE_TIME_CARDS]: {
    isAchRecommended: true,
    isDebitCardVisible: false,
    isCreditCardVisible: false,
    isPaypalVisible: false,
  },
  [DEPOSITS]: {
    isAchRecommended: true,
    isDebitCardVisible: true,
    isCreditCardVisible: false,
    isPaypalVisible: false,
  },
};

/** An expired card says so on its second line. */
const whyNoBackup = (source: PaymentMethod): string | undefined =>
  canBackUp(source) || source.cardStatus === 'EXPIRED'
    ? undefined
    : obstacleLabels[source.isBlocked ? 'RESTRICTED' : 'UNAVAILABLE'];

/** The member picks the source that plays one role, and a backup beside it. */
export function SelectFundingSource() {
  // Opened without params, the page is about the primary role.
  const { paymentOption = PRIMARY } = useRoute<'SelectFundingSource'>().params ?? {};
  const isBackup = paymentOption === BACKUP;
  return (
    <FundingPage
      title={isBackup ? 'Set backup account' : 'Manage preferred account'}
      subtitle={subtitles[paymentOption]}
    >
      {isBackup && (
        <Text
          role="link"
          style={styles.link}
          onPress={() => void intercom.showArticle(HelpCenterArticle.HOW_TO_ADD_BACKUP_PAYMENT)}
        >
          Learn more
        </Text>
      )}
      <LoadedWallet>
        <Choice key={paymentOption} role={paymentOption} />
      </LoadedWallet>
    </FundingPage>
  );
}

/**
 * The caller keys this component by role, so another role mounts it afresh and the holder
 * remembered for the order of the rows is read anew.
 */
function Choice({ role }: { role: PaymentPreferenceOption }) {
  const navigation = useNavigation();
  const { firstTimeBackup = false, returnRoute, onBack } = useRoute<'SelectFundingSource'>().params ?? {};
  const { backupFundingSource } = useStoreAwareRedirects();
  const { holderOf, choose } = usePreferenceChoice();
  // Picks just the lists that the rows are made from. It yields nothing while the sources are
  // unknown, which the check below the hooks catches.
  const sources = useKnownSources(({ achAccounts, bankCards, paypalAccounts }) => ({
    achAccounts,
    bankCards,
    paypalAccounts,
  }));
  // A row must not jump away under the finger that chose it.
  const [firstId] = useState(() => holderOf(role));
  const isBackup = role === BACKUP;
  if (!sources) return null;
  const offered = sourcesFor(role, sources, firstId);

  // Saves first and leaves afterwards, so a refused choice keeps the page open for another try.
  // The focus is checked after the wait because the member may have moved on meanwhile, and the
  // pop would then close a different page.
  async function prefer(source: PaymentMethod) {
    if (!(await choose(role, source, 'onPressPaymentMethod')) || !navigation.isFocused()) return;
    // With a stack of Home, preferences and this page, popping 1 leaves the preferences on top and
    // popping 2 leaves Home. The caller's onBack runs only after that.
    navigation.dispatch(StackActions.pop(firstTimeBackup ? 2 : 1));
    onBack?.();
  }

  // On a first choice no row is marked as selected, not even the holder's. A selected row takes no
  // presses, so the member could otherwise not confirm the source that already has the role.
  const preferenceRow = (source: PaymentMethod) => (
    <FundingSourceItem
      key={source.id}
      paymentMethod={source}
      isSelected={!firstTimeBackup && source.id === holderOf(role)}
      returnRoute={returnRoute}
      onPress={() => void prefer(source)}
    />
  );

  // A press here does not leave the page, so the label can be seen moving to the new holder. The
  // same canBackUp test disables a row and lets whyNoBackup give the reason.
  const backupRow = (source: PaymentMethod) => (
    <FundingSourceItem
      key={source.id}
      paymentMethod={source}
      rightElement={
        source.id === holderOf(BACKUP) && (
          <Label size="label5" presentation="secondary" text="BACKUP ACCOUNT" />
        )
      }
      label={whyNoBackup(source)}
      disabled={!canBackUp(source)}
      returnRoute={returnRoute}
      onPress={() => void choose(BACKUP, source, 'onPressBackupMethod')}
    />
  );

  // The primary role goes straight to linking a bank, since only bank accounts can be preferred.
  // This early return is also why the addable table needs no entry for that role: past it, the
  // type of role no longer includes it.
  function add() {
    if (role === PRIMARY) return navigation.navigate('ACHIntroduction', { returnRoute });
    navigation.navigate('AddNewFundingSource', {
      ...addable[role],
      returnRoute,
      isBackupPayment: isBackup,
      isPreferredFundingSource: false,
      isAchVisible: true,
      isVenmoVisible: false,
    });
  }

  // For the backup role the offered list is itself made of backup rows, so the second section with
  // its heading and button is left out. For the other roles both lists are shown, one above the
  // other.
  return (
    <>
      <View>{offered.map(isBackup ? backupRow : preferenceRow)}</View>
      <AddBannerCard
        theme="multi2"
        title={isBackup ? 'Add backup account' : 'Add preferred account'}
        onPress={add}
      />
      {!isBackup && (
        <>
          <RuleDivider size="lg" />
          <View style={styles.heading}>
            <Text accessibilityRole="header" style={typo.h6}>
              Backup account
            </Text>
            <Text style={styles.text}>
              Just to be safe, let’s add a backup, so your transactions always go through.
            </Text>
          </View>
          <View>{sourcesFor(BACKUP, sources, firstId).map(backupRow)}</View>
          <AddBannerCard
            theme="multi2"
            title="Set backup account"
            actionIcon={<Icon type="Zelto" name="DebitCard" size={14} />}
            onPress={() =>
              backupFundingSource({
                allowedPaymentMethodTypes: [PaymentMethodType.BANK_CARD],
                paymentOption: BACKUP,
                isBackupPayment: true,
                returnRoute,
              })
            }
          />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  link: { ...typo.p3Bold, color: colors.linkText },
  heading: { gap: size.fixed.extraSmall / 2 },
  text: { ...typo.subtitle3, color: colors.secondaryText },
});
