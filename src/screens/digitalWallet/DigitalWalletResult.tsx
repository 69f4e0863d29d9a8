/*
 * Tells the member that a card is in the phone's wallet, how to pay with it and what it charges.
 * It is opened in two ways: with a chosen card, which brings its last four digits, picture and
 * funding, or without one, when it can only count the cards. The loaded offers supply the rate
 * that several texts repeat. Resetting the PIN happens in a modal over the page, opened by the
 * second Panel.
 */
import { type ReactNode, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { HelpCenterArticle, intercom } from '@/api/helpCentre';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { PaddedGradientBorder } from '@/components/gradients/PaddedGradientBorder';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { virtualCardIcons } from '@/components/icons/icons';
import { virtualCardImages } from '@/components/images/virtualCards';
import { Figure } from '@/components/notKnown/NotKnown';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { useLightStatusBar } from '@/components/page/useLightStatusBar';
import { ChangePinModal } from '@/components/pin/ChangePinModal';
import type { PinNavigation } from '@/components/pin/forgotPin';
import { Text } from '@/components/primitives/Text';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import { USUAL_RATE, walletOf } from '@/components/virtualCards/walletNames';
import { MULTIPLE_VIRTUAL_CARD_BINS } from '@/constants/campaignNames';
import { useRoute } from '@/hooks/app/navigationHooks';
import { useCampaignsWithAccessLevel } from '@/hooks/campaigns/useCampaignsWithAccessLevel';
import { useTokenizedVirtualCards } from '@/hooks/digitalWallet/useTokenizedVirtualCards';
import { bestRateOf, type SelectedWalletCard } from '@/hooks/digitalWallet/useWalletOffers';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';
import { size } from '@/theme/size';
import type { ThemeName } from '@/theme/themes';
import { typo } from '@/theme/typo';
import { BenefitRow } from './BenefitRow';
import { WalletCardFunding } from './WalletCardFunding';

export interface DigitalWalletResultParams {
  /** The card that was added or is managed. The lists add one without saying which. */
  selectedVirtualCardData?: SelectedWalletCard;
}

/** Confirms a card in the phone's wallet, tells how to pay with it, and lets the member choose what it charges. */
export function DigitalWalletResult({ navigation }: { navigation: PinNavigation }) {
  // The params can be missing altogether, for the page has something to say without a card too.
  const { selectedVirtualCardData: selected } = useRoute<'DigitalWalletResult'>().params ?? {};
  const { virtualCards, cards } = useTokenizedVirtualCards();
  const { hasCampaignAccessActive } = useCampaignsWithAccessLevel();
  const [isPinOpen, setIsPinOpen] = useState(false);
  // Goes with the dark strip that underStatusBar paints behind the status bar and that the header
  // continues.
  useLightStatusBar();
  const { name, payment, Logo } = walletOf();
  const card = selected?.data;
  // The best rate among the offers, or the usual one while they are not loaded or give none. One
  // value serves the heading's text, the credit panel and the tips, so they cannot disagree.
  const rate = bestRateOf(virtualCards?.vcMerchants) ?? USUAL_RATE;
  // Compares the number of cards with the number of offers: with 2 cards and 3 offers there is
  // more to add, with 3 and 3 there is not. The access check may give null, which shows nothing,
  // just as false does.
  const hasMore =
    hasCampaignAccessActive(MULTIPLE_VIRTUAL_CARD_BINS) && cards.length !== virtualCards?.vcMerchants?.length;

  // With a card at hand the heading needs no list. Without one it tells a count, so a placeholder
  // stands there until virtualCards has come. The funding part is keyed by the card's id, so that
  // another card starts it afresh and takes over no state from the one before. The PIN modal lies
  // outside the scrolling area and stays mounted, with isPinOpen alone opening and closing it.
  return (
    <View style={styles.page}>
      <PageSafeArea style={styles.underStatusBar}>
        <SmartScroll style={styles.page} contentContainerStyle={styles.scroll}>
          <Header picture={selected?.offer?.small_image} />
          <View style={styles.section}>
            {card || virtualCards ? (
              <Text accessibilityRole="header" style={typo.h5}>
                {card
                  ? `**** ${card.virtual_card_last_4} added to ${name}`
                  : `You have ${cards.length} card already in your ${name}`}
              </Text>
            ) : (
              <Figure width={240} text={undefined} style={typo.h5} />
            )}
            <Text style={typo.cardBody1}>{`Earn up to ${rate}% anywhere ${payment} is accepted.`}</Text>
            {hasMore && (
              <RoundedButton theme="multi2" buttonText="Add new card" onPress={navigation.goBack} />
            )}
          </View>
          <Panel
            theme="multi4"
            title={`Process as credit to earn up to ${rate}% instantly`}
            text="If asked, select credit as your payment option. If a PIN is required, enter your Zelto 4-digit PIN."
            button="Learn more"
            onPress={() => void intercom.showArticle(HelpCenterArticle.USE_ZELTO_VIRTUAL_CARDS_IN_STORE)}
          />
          {selected && card && (
            <>
              <RuleDivider size="sm" />
              <WalletCardFunding key={card.virtual_card_id} card={card} selected={selected} />
              <RuleDivider size="sm" />
            </>
          )}
          <Panel
            theme="multi2"
            title="Card PIN"
            text="Always try to skip this step and process as credit. If required, you can enter the same 4-digit PIN you use everywhere else on Zelto."
            button="Reset PIN"
            onPress={() => setIsPinOpen(true)}
          />
          <View style={styles.section}>
            <Text accessibilityRole="header" style={typo.h7}>
              Pro tips
            </Text>
            <BenefitRow
              discColor={black_500}
              icon={Logo}
              iconWidth={34}
              title={`Look for ${payment} at checkout`}
              text="Tap to pay with your virtual card just like you normally would."
            />
            <BenefitRow
              discColor={black_500}
              picture={virtualCardImages.DigitalWallet}
              title={`Earn up to ${rate}% instantly`}
              text={`Get cashback each time you use your virtual card with ${payment}`}
            />
            <BenefitRow
              discColor={black_500}
              icon={virtualCardIcons.CoinWithStar}
              title="Zelto charges you automatically"
              text="Ensure your preferred funding sources have enough funds to cover your transactions."
            />
          </View>
        </SmartScroll>
      </PageSafeArea>
      <ChangePinModal
        isOpen={isPinOpen}
        navigation={navigation}
        onRequestModalClose={() => setIsPinOpen(false)}
      />
    </View>
  );
}

/**
 * The top of the page: a dark band with the navigation bar, and the card's picture lying across
 * the band's lower edge. Only the bar is inside the dark Ground; the card is not.
 */
function Header({ picture }: { picture?: string | null }) {
  // A missing, null or empty address falls back to the picture that comes with the app, so the
  // card's place is not left blank.
  const source: ImageSourcePropType = picture ? { uri: picture } : virtualCardImages.MasterCard;
  return (
    <View style={styles.header}>
      <Ground name="dark">
        <View style={styles.dark}>
          <NavBarTop hasHelp />
        </View>
      </Ground>
      <View style={styles.card}>
        <Image accessibilityLabel="Your card" source={source} resizeMode="contain" style={styles.picture} />
        <Image source={virtualCardImages.DigitalWallet} resizeMode="contain" style={styles.mark} />
      </View>
    </View>
  );
}

/**
 * What differs between the two framed boxes on the page. theme colours the border alone, as the
 * inside is white in both.
 */
interface PanelProps {
  theme: ThemeName;
  title: string;
  text: ReactNode;
  button: string;
  onPress: () => void;
}

/**
 * A titled box with a gradient border and one button. The outer section gives it the same side
 * spacing as the unframed parts of the page.
 */
const Panel = ({ theme, title, text, button, onPress }: PanelProps) => (
  <View style={styles.section}>
    <PaddedGradientBorder
      theme={theme}
      direction="secondaryGradient"
      borderThickness={1.5}
      backgroundColor={white}
      style={styles.frame}
      contentStyle={styles.panel}
    >
      <Text accessibilityRole="header" style={typo.title4}>
        {title}
      </Text>
      <Text style={typo.cardBody2}>{text}</Text>
      <RoundedButton presentation="subtle" buttonText={button} onPress={onPress} />
    </PaddedGradientBorder>
  </View>
);

/**
 * These have to stand above the styles, which read them as soon as the module loads. The
 * components above read them later, when they render.
 */
const { black_100, black_500, white } = colors.quarla.functional;
/**
 * The picture's height and both offsets of the header hang on this. At 160 the dark band reaches
 * 96 below the navigation bar and the card is pulled up by 88. So the card starts 8 under the bar,
 * with 88 of its height on the dark and 72 below it. Another height keeps these proportions.
 */
const CARD_HEIGHT = 160;

/**
 * The panel's corners follow from its frame: a radius of 20 less the border of 1.5 gives 18.5, so
 * that the inner and outer curves run parallel. Change the three together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  underStatusBar: { flex: 1, backgroundColor: black_100 },
  scroll: { paddingBottom: size.fixed.extraLarge },
  header: { alignItems: 'center', paddingBottom: size.fixed.small },
  // The card lies over its lower edge.
  dark: { alignSelf: 'stretch', paddingBottom: CARD_HEIGHT * 0.6, backgroundColor: black_100 },
  card: { marginTop: -CARD_HEIGHT * 0.55 },
  picture: { width: 255, height: CARD_HEIGHT },
  mark: { position: 'absolute', right: -28, bottom: -14, width: 50, height: 50 },
  section: { alignItems: 'flex-start', gap: size.fixed.small, padding: size.fixed.regular },
  frame: { alignSelf: 'stretch', borderRadius: 20 },
  panel: {
    alignItems: 'flex-start',
    gap: size.fixed.extraSmall,
    padding: size.fixed.regular,
    borderRadius: 18.5,
  },
});
