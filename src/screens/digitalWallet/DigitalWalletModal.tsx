/*
 * Offers one card to the phone's wallet and goes on to the result page once it is there. The
 * route's params and the member's record become the card details, which go to the wallet's button
 * together with a token for the server. The button's answer ends in finish. On Android a return to
 * the app is a second way to the result, as Google Pay is then asked whether it has the card. Both
 * ways meet in goOn, which replaces this page instead of stacking on it.
 */
import { useCallback, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { logError } from '@/api/logger';
import { tellFailure } from '@/api/tellFailure';
import { getToken } from '@/api/tokens';
import { AddToWallet } from '@/components/buttons/AddToWallet';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { expressiveIcons } from '@/components/icons/icons';
import { virtualCardImages } from '@/components/images/virtualCards';
import { USUAL_RATE, walletOf } from '@/components/virtualCards/walletNames';
import { settings } from '@/constants/settings';
import { replacePages } from '@/hooks/app/closePages';
import { useFocusEffect, useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useOnReturn } from '@/hooks/app/useOnReturn';
import { useWhenSeen } from '@/hooks/app/useWhenSeen';
import type { WalletPageExtras } from '@/hooks/digitalWallet/useWalletOffers';
import { isInGooglePay, type TokenizeAddReply } from '@/hooks/digitalWallet/walletCards';
import { CARD_NETWORK, TOKEN_PROVIDER } from '@/hooks/digitalWallet/walletPrograms';
import { deviceInfo } from '@/platform/deviceInfo';
import { AddToWalletButton } from '@/platform/deviceWallet';
import type { ProvisioningResult, PushProvisioningCardDetails } from '@/platform/deviceWallet/types';
import type { RootState } from '@/store/store';
import { size } from '@/theme/size';
import { joinNames } from '@/utils/names';
import { BenefitRow } from './BenefitRow';

/**
 * Each field may be missing, and so may the params as a whole; the page then still opens. lastFour
 * has two uses: it is told to the wallet, and it is what the card is looked up by in Google Pay
 * after a return.
 */
export interface DigitalWalletModalParams extends WalletPageExtras, TokenizeAddReply {
  virtualCardId?: string;
  lastFour?: string;
}

const REMOTE_PATH = '/api/v2/user/virtual-card/tokenize/add';

/** What the wallet and the card's network are told. On iOS only the card itself: the rest they ask for. */
function useCardDetails(): PushProvisioningCardDetails {
  // The empty object stands in for missing params, so the details are then built with undefined
  // fields instead of the page failing.
  const { virtualCardId, lastFour, billingAddress, network, opaquePaymentCard, tokenServiceProvider } =
    useRoute<'DigitalWalletModal'>().params ?? {};
  const { firstName, lastName, phoneNumber, selectedAccount } = useSelector(
    ({ user }: RootState) => user.user,
  );
  const businessName = selectedAccount?.business?.businessName;
  // The network and the token provider are translated from the server's names into those the
  // wallet's button takes. The && leaves them undefined when the reply named none, so the tables
  // are not asked for a missing key.
  return {
    name: joinNames(firstName, lastName),
    // At the till the cards of a member's accounts lie side by side.
    description: businessName ? `Zelto, ${businessName}` : 'Zelto',
    lastFour,
    virtualCardId,
    address: billingAddress?.streetAddress,
    locality: billingAddress?.locality,
    administrativeArea: billingAddress?.region,
    countryCode: billingAddress?.countryCodeAlpha3,
    postalCode: billingAddress?.postalCode,
    phoneNumber,
    opc: opaquePaymentCard,
    cardNetwork: network && CARD_NETWORK[network],
    tokenServiceProvider: tokenServiceProvider && TOKEN_PROVIDER[tokenServiceProvider],
  };
}

/** Puts one card into the phone's wallet. */
export function DigitalWalletModal() {
  const navigation = useNavigation();
  const whenSeen = useWhenSeen();
  const { maxReward, reward, lastFour, selectedVirtualCardData } =
    useRoute<'DigitalWalletModal'>().params ?? {};
  const firstName = useSelector(({ user }: RootState) => user.user.firstName);
  const cardDetails = useCardDetails();
  // Empty until the first token has come, and again when getToken gives none. Then no bare "Bearer
  // " is sent.
  const [authToken, setAuthToken] = useState('');
  const { name, payment, place, hand } = walletOf();
  const isIos = deviceInfo.os === 'ios';

  // Whoever has set up their wallet first comes back with a token that has run out.
  useFocusEffect(
    useCallback(() => {
      // Asked on each focus, not just once. The braces keep the promise from being returned,
      // because an effect may return only a cleanup function, and the empty dependency list keeps
      // the callback the same when the new token renders the page again. If asking fails, the
      // token from before stays and the failure is logged.
      getToken().then(
        (token) => setAuthToken(token ? `Bearer ${token}` : ''),
        (error) => logError(error, { fileName: 'DigitalWalletModal', functionName: 'getToken' }),
      );
    }, []),
  );

  // Whoever goes back from the result comes to where they wanted the card in their wallet. On Android both the return from
  // Google Pay and its answer lead there.
  const goOn = () =>
    whenSeen(() =>
      replacePages(navigation, ['DigitalWalletModal'], 'DigitalWalletResult', { selectedVirtualCardData }),
    );

  // Nothing to do on iOS, where the button's answer alone leads on, nor without the last four
  // digits, by which the card is looked up.
  useOnReturn(async () => {
    if (isIos || !lastFour) return;
    // Google Pay's own pages may have added it. What it does not tell is as if it were not there.
    const isThere = await isInGooglePay(lastFour).catch(() => false);
    // If the card is not there, the page stays as it is and the button can be pressed again.
    if (isThere) goOn();
  });

  // Takes the answer of the wallet's button. The error may lie at the top or inside nativeEvent,
  // and the top one wins. What decides is its code: an answer with no error, or with an error that
  // has no code, goes on to the result. With a code the page stays open, the member is told, and
  // the failure is logged with the card's id and network.
  function finish({ error, nativeEvent }: ProvisioningResult): void {
    const failure = error ?? nativeEvent?.error;
    if (!failure?.code) {
      goOn();
      return;
    }
    tellFailure(failure);
    const { virtualCardId, cardNetwork } = cardDetails;
    logError(
      failure,
      { fileName: 'DigitalWalletModal', functionName: 'AddToWalletButton' },
      { virtualCardId, cardNetwork, type: 'Virtual Card - Tokenized' },
    );
  }

  // The rate falls back step by step: a maxReward of 5 shows 5%, without it reward is shown, and
  // without both USUAL_RATE. As ?? skips only null and undefined, a rate of 0 would be shown as
  // 0%. The button waits for the first name, since the name is part of the card details.
  return (
    <View style={styles.page}>
      <GradientBackground theme="multi4" useAngle angleDegree={180} style={StyleSheet.absoluteFill} />
      <SafeAreaView edges={['top', 'bottom']} style={styles.page}>
        <NavBarTop hasHelp containerStyle={styles.bar} />
        <View style={styles.pictures}>
          <Image
            source={hand}
            resizeMode="contain"
            style={[styles.hand, { transform: [{ rotate: isIos ? '-80deg' : '-90deg' }] }]}
          />
          <Image source={virtualCardImages.Starburst} resizeMode="contain" style={styles.starburst} />
        </View>
        <ScrollView style={styles.rows} contentContainerStyle={styles.content} alwaysBounceVertical={false}>
          <BenefitRow
            icon={expressiveIcons.Timer}
            title={`Get up to ${maxReward ?? reward ?? USUAL_RATE}% on every purchase`}
            text="Add a Zelto virtual card to your Apple Wallet to get cashback on your Apple Pay purchases."
          />
          <BenefitRow
            icon={expressiveIcons.ColumnBuilding}
            title="Choose your own funding source"
            text="Each time you use your virtual card, Zelto will charge your preferred funding source."
          />
          <BenefitRow
            picture={virtualCardImages.DigitalWallet}
            title={`Use Zelto anywhere ${payment} is accepted`}
            text={`Your Zelto virtual card is always ready in your ${place}. Use it wherever you see the ${payment} logo.`}
          />
        </ScrollView>
        {!!firstName && (
          <View style={styles.button}>
            <AddToWalletButton
              cardDetails={cardDetails}
              remoteURL={settings.apiHost + REMOTE_PATH}
              authToken={authToken}
              androidAssetSource={virtualCardImages.AddToGPay}
              standIn={(button) => <AddToWallet {...button} wallet={name as 'Apple Wallet'} />}
              style={isIos ? styles.ios : styles.android}
              onCompleteAction={finish}
            />
          </View>
        )}
      </SafeAreaView>
    </View>
  );
}

/**
 * The rows take the height they need and shrink into scrolling on a short screen. The pictures get
 * what is left, but not less than 120. The hand and the starburst are placed absolutely, so they
 * overlap and do not push each other.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { backgroundColor: 'transparent' },
  pictures: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: 120 },
  hand: { width: 300, height: 300, position: 'absolute' },
  starburst: { width: 70, height: 70, position: 'absolute', left: 40, transform: [{ rotate: '-60deg' }] },
  rows: { flexGrow: 0, flexShrink: 1 },
  content: { gap: size.fixed.regular, padding: size.fixed.regular },
  button: { alignItems: 'center', paddingHorizontal: size.fixed.regular, paddingBottom: size.fixed.small },
  ios: { width: '100%', height: 50 },
  android: { width: 174.9, height: 55 },
});
