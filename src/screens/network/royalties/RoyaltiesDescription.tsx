/*
 * Explains referral royalties on a scrolling page: a feature picture, an introduction and a series
 * of illustrated steps. The steps are fixed data, and each is drawn by StepContent on its own
 * gradient. A close button and a footer button both lead back through the same leave function. The
 * footer lies over the scrolling content, so the space at the end of the scroll and the fade of
 * the footer belong together.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ImageSourcePropType, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ButtonSize, CircleButton } from '@/components/buttons/CircleButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { royaltiesImages } from '@/components/images/royalties';
import { Page } from '@/components/page/Page';
import { PageContainer } from '@/components/page/PageContainer';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import type { ThemeName } from '@/theme/themes';
import { typo } from '@/theme/typo';

interface Step {
  title: string;
  content: string;
  picture: ImageSourcePropType;
  theme: ThemeName;
  /**
   * Makes the picture cover its frame, cropping where the proportions differ. Left out, the whole
   * picture is fitted inside.
   */
  fills?: boolean;
}

/**
 * Shown in this order. The title doubles as the React key, so two steps must not share one.
 */
const steps: readonly Step[] = [
  {
    title: 'Gather the troops',
    content: 'Invite your friends, family, or anyone you know to join Zelto and become part of your network.',
    picture: royaltiesImages.GatherTroops,
    theme: 'multi6',
    fills: true,
  },
  {
    title: 'Accumulate earnings',
    content: 'Sit back, relax, and earn royalties from purchases made within your network.',
    picture: royaltiesImages.AccumulateEarnings,
    theme: 'dual4',
  },
  {
    title: 'Level up',
    content: 'As you spend and refer you’ll upgrade your royalty level,  upgrading your earnings as well.',
    picture: royaltiesImages.LevelUp,
    theme: 'dual3',
  },
  {
    title: 'Get that cash',
    content: 'At the end of every month you’ll get paid out according to your royalty level.',
    picture: royaltiesImages.GetCash,
    theme: 'dual5',
  },
];

/** How referral royalties work. */
export function RoyaltiesDescription() {
  const navigation = useNavigation();
  // The top inset places the close button, at least 50 from the top: an inset of 20 leaves it at
  // 50, one of 47 moves it to 57. The bottom inset pads the footer, with the regular size as its
  // minimum.
  const { top, bottom } = useSafeAreaInsets();
  const leave = () => {
    // A second press while the page is already on its way out would otherwise go back once more
    // and close the page beneath as well.
    if (navigation.isFocused()) navigation.goBack();
  };
  // The empty PageContainer after the steps adds only its spacing, which lets the last step scroll
  // up from behind the footer. The footer comes after the scroll and so is painted on top of it.
  return (
    <Page>
      <SmartScroll clockGround={colors.white}>
        <Image source={royaltiesImages.FeatureImage} resizeMode="contain" style={styles.feature} />
        <PageContainer topSpacingType="large" bottomSpacingType="largePlus">
          <Text accessibilityRole="header" style={typo.h5}>
            Rewards on max. Then maxed again.
          </Text>
          <Text style={[typo.cardBody1, styles.lead]}>
            Build a network of all your friends and earn royalties from their purchases. Maximize your money
            and theirs.
          </Text>
          <Text style={[typo.h8, styles.lowdown]}>The lowdown:</Text>
          {steps.map((step) => (
            <StepContent key={step.title} {...step} />
          ))}
        </PageContainer>
        <PageContainer topSpacingType="largePlus" bottomSpacingType="largePlus" />
        <CircleButton
          size={ButtonSize.md}
          hasBackground
          accessibilityLabel="Close"
          onPress={leave}
          style={[styles.close, { top: Math.max(50, top + 10) }]}
        />
      </SmartScroll>
      <LinearGradient
        colors={[colors.quarla.functional.white_transparent, colors.white]}
        locations={[0, 0.3]}
        style={[styles.footer, { paddingBottom: Math.max(bottom, size.fixed.regular) }]}
      >
        <RoundedButton
          theme="multi6"
          presentation="gradient-horizontal"
          size="button1"
          isFullWidth
          buttonText="Got it"
          onPress={leave}
        />
      </LinearGradient>
    </Page>
  );
}

function StepContent({ title, content, picture, theme, fills = false }: Step) {
  const { width } = useWindowDimensions();
  // The window width less the page's margin on both sides. Heights follow from it, so a step keeps
  // its proportions on any screen: a side of 300 gives a card 321 high and a picture 225 high. The
  // hook makes it follow a rotation or resize too.
  const side = width - 2 * size.fixed.regular;
  return (
    <GradientBackground theme={theme} style={[styles.step, { height: 1.07 * side }]}>
      <Image
        source={picture}
        resizeMode={fills ? 'cover' : 'contain'}
        style={[styles.picture, { width: side, height: 0.75 * side }]}
      />
      <View style={styles.texts}>
        <Text accessibilityRole="header" style={typo.h6}>
          {title}
        </Text>
        <Text style={typo.cardBody1}>{content}</Text>
      </View>
    </GradientBackground>
  );
}

/**
 * The picture hangs 20 beyond the right and bottom edges of its step, and overflow 'hidden' cuts
 * it off along the rounded corners. Being positioned absolutely, it takes no room from the texts,
 * which are drawn after it and thus over it. In the footer, 'box-none' lets touches on the faded
 * area reach the scroll below while the button still takes its own.
 */
const styles = StyleSheet.create({
  feature: { alignSelf: 'center', width: '100%', height: 322 },
  lead: { marginTop: size.fixed.small },
  lowdown: { marginTop: size.fixed.large },
  step: { marginTop: size.fixed.regular, borderRadius: 15, overflow: 'hidden' },
  picture: { position: 'absolute', right: -20, bottom: -20 },
  texts: { gap: 5, padding: size.fixed.regular },
  close: { position: 'absolute', right: size.fixed.regular },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: size.fixed.extraLarge,
    paddingHorizontal: size.fixed.regular,
    pointerEvents: 'box-none',
  },
});
