import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { logError } from '@/api/logger';
import { currentSession, requireSession } from '@/api/sessionState';
import { tellFailureUnlessTold } from '@/api/tellFailure';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { backgroundImages } from '@/components/images/backgrounds';
import { virtualCardImages } from '@/components/images/virtualCards';
import { PictureNotKnown } from '@/components/notKnown/NotKnown';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { USUAL_RATE, walletOf } from '@/components/virtualCards/walletNames';
import {
  MULTI_USE_VIRTUAL_CARDS,
  MULTIPLE_VIRTUAL_CARD_BINS,
  TOKENIZED_VIRTUAL_CARDS,
} from '@/constants/campaignNames';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useCampaignsWithAccessLevel } from '@/hooks/campaigns/useCampaignsWithAccessLevel';
import { useHasDeviceWallet } from '@/hooks/digitalWallet/useHasDeviceWallet';
import { bestRateOf, useWalletOffers } from '@/hooks/digitalWallet/useWalletOffers';
import { type PinReturn, useWalletPin } from '@/hooks/digitalWallet/useWalletPin';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import { stillHolds } from '@/hooks/session/loadMember';
import { deviceWallet } from '@/platform/deviceWallet';
import { isProven } from '@/store/records/member';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** The home page's way to a card in the phone's wallet, for members who may have one and phones that take one. */
export function DigitalWalletCardWrapper() {
  const hasWallet = useHasDeviceWallet();
  const { hasCampaignAccessActive } = useCampaignsWithAccessLevel();
  const kycStatus = useSelector(({ user }: RootState) => user.user.kycStatus);
  const isOpen = [TOKENIZED_VIRTUAL_CARDS, MULTI_USE_VIRTUAL_CARDS].every(hasCampaignAccessActive);
  return hasWallet && isOpen && kycStatus !== 'PASS_INTERNATIONAL' ? <DigitalWalletCard /> : null;
}

const home: PinReturn = { route: 'BottomTabNavigator', screen: 'TabHome' };

/** The steps from "Get started" to the page that adds a card. */
function useGetStarted() {
  const navigation = useNavigation();
  const wallet = useWalletOffers();
  const [isAsking, ask] = useOneAtATime();
  const { virtualCards, getVirtualCards, cardOf, createCard, canAdd, provision, openWalletPage } = wallet;

  async function addToWallet(pin: string): Promise<void> {
    // The list may still be on its way, or not have come: that is no reason to do nothing, nor to make a second card.
    const session = currentSession();
    const list = virtualCards ?? (await getVirtualCards());
    requireSession(session);
    if (!list) throw new Error('The offers did not come.');
    const current = list.vcMerchantsActive?.[0];
    if (!current) return;
    // Before anything is made: on a phone without a wallet nobody could use the card.
    if (!(await deviceWallet.isAvailable())) throw new Error('This phone has no wallet.');
    const { offer_id } = current;
    const held = cardOf(offer_id, list);
    const card = held ?? (await createCard(offer_id, pin));
    if (!card) throw new Error('No card was made.');
    const isTaken = await canAdd(card);
    // A card that has just been made waits for the next try without a word.
    if (!isTaken && !held) return;
    if (!isTaken) throw new Error('The phone’s wallet does not take the card.');
    openWalletPage(await provision(card), {
      reward: held ? held.max_user_reward_value : current.max_user_reward_value,
      offer_id,
      maxReward: bestRateOf(list.vcMerchants),
      selectedVirtualCardData: { data: card, offer: current },
    });
  }

  const withPin = useWalletPin(home, (_: undefined, pin) =>
    addToWallet(pin).catch((error) => {
      logError(error, { fileName: 'DigitalWalletCard', functionName: 'addToWallet' });
      tellFailureUnlessTold(error);
    }),
  );

  async function getStarted(): Promise<void> {
    const isUnproven = await stillHolds((member) => !isProven(member));
    if (!navigation.isFocused()) return;
    if (isUnproven) navigation.navigate('MaximizeYourExperience', { fiveDollarChallenge: false });
    else await withPin(undefined);
  }

  return {
    ...wallet,
    isCreating: wallet.isCreating || isAsking,
    offer: virtualCards?.vcMerchantsActive?.[0],
    maxReward: bestRateOf(virtualCards?.vcMerchants),
    getStarted: () => ask(getStarted),
  };
}

/** Invites to add a card to the phone's wallet, or tells that one is there. */
export function DigitalWalletCard() {
  const navigation = useNavigation();
  const { hasCampaignAccessActive } = useCampaignsWithAccessLevel();
  const { offer, maxReward, cards, virtualCards, isMissing, isCreating, getStarted } = useGetStarted();
  const { width } = useWindowDimensions();
  const height = (width * 76) / 67 - 40;
  const { name, Logo, BorderedLogo, hand, croppedHand } = walletOf();
  const rate = maxReward || USUAL_RATE;

  if (!offer && cards.length === 0 && hasCampaignAccessActive(MULTIPLE_VIRTUAL_CARD_BINS)) return null;
  // Neither an invitation nor a rate that the list then takes back.
  if (!virtualCards && !isMissing) {
    return (
      <View style={styles.section}>
        <View style={styles.heading} />
        <PictureNotKnown height={height} radius={20} />
      </View>
    );
  }
  if (cards.length > 0) {
    const count = `${cards.length} card${cards.length > 1 ? 's' : ''}`;
    return (
      <View style={styles.section}>
        <Text accessibilityRole="header" style={typo.h7}>{`Earn up to ${rate}% in-store`}</Text>
        <Touchable
          accessibilityLabel={`Ready in ${name}, ${count}`}
          onPress={() => navigation.navigate('DigitalWalletCards')}
          style={styles.ready}
        >
          <GradientBackground theme="multi4" direction="vertical" style={StyleSheet.absoluteFill} />
          <View style={styles.readyTexts}>
            <Logo width={53} height={24} />
            <Text style={typo.title4}>{`Ready in ${name}`}</Text>
            <Text style={typo.cardBody1}>{count}</Text>
          </View>
          <Image source={croppedHand} resizeMode="contain" style={styles.croppedHand} />
        </Touchable>
      </View>
    );
  }
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={typo.h7}>{`Add Zelto to ${name}`}</Text>
        <BorderedLogo width={40} height={26} />
      </View>
      <View style={[styles.panel, { height }]}>
        <Image source={backgroundImages.AuroraStarfield} resizeMode="cover" style={layout.cover} />
        <Image source={hand} resizeMode="contain" style={layout.cover} />
        <Image source={virtualCardImages.Starburst} resizeMode="contain" style={styles.starburst} />
        <Text center textColor={white} style={typo.h5}>
          {`Earn up to ${rate}% \nIn-Store`.toUpperCase()}
        </Text>
        <RoundedButton
          isFullWidth
          size="button2"
          presentation="light-no-border"
          buttonText="Get started"
          fullLoading={isCreating}
          onPress={getStarted}
        />
      </View>
    </View>
  );
}

const { white } = colors.quarla.functional;

const styles = StyleSheet.create({
  section: { gap: size.fixed.small, padding: size.fixed.regular },
  heading: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between', minHeight: 26 },
  panel: {
    justifyContent: 'space-between',
    padding: size.fixed.regular,
    borderRadius: 20,
    overflow: 'hidden',
  },
  starburst: { position: 'absolute', top: '35%', left: '12%', width: 60, height: 60 },
  ready: { ...layout.row.init, height: 130, borderRadius: 20, overflow: 'hidden' },
  readyTexts: { flex: 1, justifyContent: 'center', gap: 6, paddingLeft: size.fixed.regular },
  croppedHand: { height: 130, width: 170, alignSelf: 'flex-end' },
});
