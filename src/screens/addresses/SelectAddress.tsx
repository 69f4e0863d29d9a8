/*
 * Lets the member choose a stored address and applies it to what the route params describe. The
 * list is fetched on mount but read from the Redux store, so addresses already there show even
 * when the fetch fails. The selection is worked out on each render from the member's own choice
 * or, before there is one, from the params and the list. Submitting hands the id to
 * useApplyAddress, while adding an address passes the flow on to the search screen.
 */
import { StackActions } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { logErrorMessage } from '@/api/logger';
import { MainButton } from '@/components/buttons/MainButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { StepButtons } from '@/components/buttons/StepButtons';
import { Divider } from '@/components/dividers/Divider';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { LinkingAnimation } from '@/components/overlays/LinkingAnimation';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { plainPage } from '@/components/page/plainPage';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import type { AddressFlow } from '@/hooks/addresses/addressFlow';
import { useUserAddress } from '@/hooks/addresses/useUserAddress';
import { useFocusEffect, useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useAskAgain } from '@/hooks/generic/useAskAgain';
import type { FullAddressDetails } from '@/store/records/funding';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { getAddressType } from './addressTexts';
import { SelectAddressItem } from './SelectAddressItem';
import { useApplyAddress } from './useApplyAddress';

const captions = ['Talking to card network...', 'Encrypting...', 'Finalizing...', 'Almost there...'];

/**
 * A failed load is kept apart from a finished one, because only after a finished load does an
 * empty list mean that there are no addresses.
 */
type Loading = 'running' | 'done' | 'failed';

function useAddresses() {
  const addresses = useSelector((state: RootState) => state.user.addressesBilling);
  const { fetchUserAddress } = useUserAddress();
  const [loading, setLoading] = useState<Loading>('running');

  async function load() {
    setLoading('running');
    try {
      await fetchUserAddress();
      setLoading('done');
    } catch {
      // The client has reported it.
      logErrorMessage({ fileName: 'SelectAddress', functionName: 'fetchUserAddress' });
      setLoading('failed');
    }
  }

  // The void makes the effect return undefined. React expects a cleanup function or nothing, not a
  // promise.
  useEffect(() => void load(), []);
  useAskAgain(loading === 'failed', load);

  return { addresses, loading, load };
}

function firstChoice({ addressDetails }: AddressFlow, addresses: FullAddressDetails[]): string | null {
  // In a LEGAL flow with a BILLING address first and a LEGAL one second, the second wins. Without
  // a LEGAL one find gives undefined, and in other flows this is false, so the first address is
  // taken. An addressId in the params goes before both, and an empty list gives null.
  const legal = addressDetails?.type === 'LEGAL' && addresses.find(({ type }) => type === 'LEGAL');
  return addressDetails?.addressId || (legal || addresses[0])?.addressId || null;
}

/** The member picks one of their addresses, or goes on to add one. */
export function SelectAddress() {
  const navigation = useNavigation();
  const params = useRoute<'SelectAddress'>().params ?? {};
  const { addressDetails, paymentDetails, bankRedirect, returnRoute, hideSteps, showAnimation } = params;
  const { addresses, loading, load } = useAddresses();
  const { applyAddress, isApplying } = useApplyAddress(params);
  // undefined means that the member hasn't chosen yet and the default applies. null means that
  // they took the choice back, and it must not fall back to the default.
  const [chosen, setChosen] = useState<string | null>();
  // After a fresh sign-in the addresses come only now.
  const addressId = chosen === undefined ? firstChoice(params, addresses) : chosen;
  // What was tried once is tried again only when the member chooses again, or comes back from where it has led.
  const [wasApplied, setWasApplied] = useState(false);
  // The callback needs a stable identity. A new one on each render would run the effect again and
  // clear the flag right after submit had set it.
  useFocusEffect(useCallback(() => setWasApplied(false), []));

  const { typeText, subtitleText } = getAddressType(addressDetails?.type, addressDetails?.isCIPFlow);
  const bankName = paymentDetails?.bank?.name;
  // Nothing can be submitted during a load, even when the store already offers a default.
  const canApply = !!addressId && !wasApplied && loading !== 'running';

  const { onUpdateAddress, nextRoute, nextRouteParams, extraData, transactionType, isBackupPayment } = params;
  // Carries the flow on without its old addressId, because the search is for a new address.
  // hideSteps and showAnimation are not passed on.
  const searchParams: AddressFlow = {
    nextRouteParams,
    paymentDetails,
    extraData,
    nextRoute,
    addressDetails: { ...addressDetails, addressId: null },
    bankRedirect,
    onUpdateAddress,
    returnRoute,
    transactionType,
    isBackupPayment,
  };

  // A flow without a type counts as one for a card too.
  const isForCard = addressDetails?.type !== 'LEGAL' && addressDetails?.type !== 'BANK_ACCOUNT';
  const hasNone = loading === 'done' && addresses.length === 0;
  useEffect(() => {
    if (isForCard && hasNone) {
      // Replaced and not pushed, so that going back from the search skips this screen, whose empty
      // list would send the member forward again.
      navigation.dispatch(StackActions.replace('AddressSearchSuggestion', searchParams));
    }
  }, [isForCard, hasNone]);

  function choose(id: string | null) {
    setChosen(id);
    setWasApplied(false);
  }

  async function submit() {
    if (!addressId || !canApply) return;
    // Set before the wait, so canApply is false from the next render and a second press is
    // stopped. When applyAddress resolves to false it stays set, and the button stays disabled
    // until choose or a new focus clears it.
    setWasApplied(true);
    // Whoever is asked to try again can.
    if (await applyAddress(addressId)) setWasApplied(false);
  }

  // Addresses already in the store stay listed after a failed load, and the failure text appears
  // only when there are none.
  return (
    <PageSafeArea style={plainPage.page}>
      <SmartScroll showHeaderAfter={60} header={<NavBarTop hasHelp title={typeText} alignment="center" />}>
        <NavBarTop hasHelp accessoryLeft={bankRedirect && <View />} />
        <View style={styles.heading}>
          <Text center accessibilityRole="header" style={typo.h6}>
            {typeText}
          </Text>
          <Text center style={styles.subtitle}>
            {bankName
              ? `Please select or add the billing address associated with your ${bankName} account.`
              : subtitleText}
          </Text>
        </View>
        {loading === 'running' ? (
          <Loader onRetry={() => void load()} style={styles.loader} />
        ) : (
          <View role="radiogroup" style={styles.list}>
            {addresses.map((address, index) => (
              <View key={address.addressId}>
                {index > 0 && <Divider reset />}
                <SelectAddressItem item={address} addressId={addressId} setAddressId={choose} />
              </View>
            ))}
          </View>
        )}
        {loading === 'failed' && addresses.length === 0 && (
          <View style={styles.failure}>
            <Text center style={styles.subtitle}>
              We couldn’t load your addresses.
            </Text>
            <RoundedButton presentation="light" buttonText="Try again" onPress={() => void load()} />
          </View>
        )}
        <View style={styles.add}>
          <RoundedButton
            presentation="subtle"
            size="button3"
            buttonText="Add Address"
            onPress={() => navigation.navigate('AddressSearchSuggestion', searchParams)}
          />
        </View>
      </SmartScroll>
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        {hideSteps ? (
          <MainButton theme="multi2" buttonText="Select Address" disabled={!canApply} onPress={submit} />
        ) : (
          <StepButtons percent={25} isReady={canApply} isRunning={isApplying} onNext={submit} />
        )}
      </SafeAreaView>
      {showAnimation && isApplying && <LinkingAnimation rotateText={captions} />}
    </PageSafeArea>
  );
}

const styles = StyleSheet.create({
  heading: { gap: size.fixed.extraSmall, padding: size.fixed.regular },
  subtitle: { ...typo.p3, color: colors.secondaryText },
  loader: { minHeight: 120 },
  list: { paddingHorizontal: size.fixed.regular },
  failure: { alignItems: 'center', gap: size.fixed.small, padding: size.fixed.regular },
  add: { alignItems: 'center', padding: size.fixed.regular },
  footer: { padding: size.fixed.regular },
});
