/*
 * Fills the TrustArticle frame with the content on joining without a social security number. The
 * sections are plain data that TrustArticle turns into cards, while the closing panel is a
 * finished element, Everybody, which TrustArticle sets after the last card without looking into
 * it. No page colour, body colour, closing or footer is passed, so the body falls back to white
 * and the article ends with the panel. Two of the sections open help centre articles.
 */
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { HelpCenterArticle, intercom } from '@/api/helpCentre';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { articleImages } from '@/components/images/home';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import type { HomeArticleContentCardProps } from './HomeArticleContentCard';
import { TrustArticle } from './TrustArticle';

const { black_100 } = colors.quarla.functional;

/**
 * TrustArticle keeps this order and uses each title as the React key, so two sections must not
 * share a title. The last entry has no button fields, as it leads nowhere.
 */
const sections: HomeArticleContentCardProps[] = [
  {
    title: 'No SSN? No problem.',
    subtitle: 'A government-issued ID and a US address are all you need to use Zelto and earn cashback.',
    image: articleImages.heartGlobeHero,
    hasButton: true,
    buttonText: 'Learn more',
    pressEvent: () => void intercom.showArticle(HelpCenterArticle.AML_KYC_POLICY_SSN_COLLECTION),
  },
  {
    title: 'Moving to the U.S.? Get ready.',
    subtitle:
      'Start earning before you arrive: verify yourself with a current passport and a US address. We accept government IDs of over 150 countries.',
    image: articleImages.airplaneHero,
    hasButton: true,
    buttonText: 'See which countries',
    pressEvent: () => void intercom.showArticle(HelpCenterArticle.INTERNATIONAL_USER),
  },
  {
    title: 'Don’t apply. Walk straight in.',
    subtitle:
      'You are set up quickly, without a social security number and without waiting for a plastic card.',
    image: articleImages.quarlaLadderHero,
  },
];

/** Joining without a social security number. */
export const HomeArticleMoney = () => (
  <TrustArticle
    title="Money"
    head={{
      splash: articleImages.moneySplash,
      theme: 'multi10',
      title: 'MONEY\nJUST GOT\nOPEN-MINDED',
      titleColor: black_100,
    }}
    intro="International students, long-term visitors and everyone else without a social security number: welcome."
    sections={sections}
    panel={<Everybody />}
  />
);

/**
 * Shared by the panel and the picture behind it, so that the picture fills the full height. It has
 * to stand above the styles, which read it as soon as the module loads.
 */
const PANEL = 540;

/**
 * Drawn here and not with Panel from TrustArticle, because it must be wider than the body and
 * carry a picture behind its words. The picture comes first among the children, so the texts are
 * painted over it.
 */
function Everybody() {
  // Read through the hook so that the panel follows a rotated or resized window: at 390 wide,
  // panel and picture are both 390.
  const { width } = useWindowDimensions();
  return (
    <GradientBackground theme="multi11" direction="horizontal" style={[styles.panel, { width }]}>
      <Image
        aria-hidden
        source={articleImages.facesBackground}
        resizeMode="cover"
        style={[styles.faces, { width }]}
      />
      <View style={styles.texts}>
        <Text center accessibilityRole="header" textColor={black_100} style={typo.h1}>
          All folks welcome
        </Text>
        <Text center style={typo.p3}>
          You need neither a credit rating nor a social security number to spend and earn.
        </Text>
      </View>
    </GradientBackground>
  );
}

/**
 * The negative margin cancels the side padding of ArticleBody, which is the same
 * size.fixed.regular; change one and the other must follow. The texts start 0.35 * 540 = 189 below
 * the panel's top, and the absolute picture takes no room in that count.
 */
const styles = StyleSheet.create({
  // Beyond the body's margins, from edge to edge.
  panel: { height: PANEL, marginHorizontal: -size.fixed.regular, borderRadius: 20, overflow: 'hidden' },
  faces: { position: 'absolute', top: 0, height: PANEL },
  texts: { gap: size.fixed.small, marginTop: 0.35 * PANEL, paddingHorizontal: size.fixed.large },
});
