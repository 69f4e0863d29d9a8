/*
 * Fills the TrustArticle frame with the content on privacy and adds a footer that explains the
 * settings step by step. The sections go to the frame as data, but the steps are laid out here,
 * inside ArticleFooter, each as a heading, a text and a picture on a gradient tile. Page and body
 * get the same colour, so no edge shows between them. The footer's button leads out of the app to
 * the privacy policy, whose address is built from the site host when it is pressed.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { openExternal } from '@/api/openExternal';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { LinearTextGadient } from '@/components/gradients/LinearTextGadient';
import { articleImages } from '@/components/images/home';
import { Text } from '@/components/primitives/Text';
import { withScheme } from '@/components/web/siteAddress';
import { settings } from '@/constants/settings';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { ArticleFooter } from './ArticleFooter';
import type { HomeArticleContentCardProps } from './HomeArticleContentCard';
import { Panel, TrustArticle } from './TrustArticle';

/**
 * Neither section has button fields, since the one way out of this article is the button in the
 * footer. The titles serve as React keys in TrustArticle and have to differ.
 */
const sections: HomeArticleContentCardProps[] = [
  {
    title: "For when you don't feel like sharing",
    subtitle: 'One tap keeps the details of your purchases private. Just this once, or every time.',
    image: articleImages.heartLock,
  },
  {
    title: 'Be as sociable as you like',
    subtitle: 'One tap says how social you are today. Either way your network keeps earning when you shop.',
    image: articleImages.sociable,
  },
];

/**
 * One entry of the footer's walk through the settings. It is separate from the section props
 * because the footer draws it with its own markup and not with HomeArticleContentCard.
 */
interface Step {
  /**
   * Heading of the step and also its React key, so it must be unique among the steps.
   */
  title: string;
  text: string;
  image: ImageSourcePropType;
  /**
   * Name of the gradient behind the picture, handed to GradientBackground as it stands. The type
   * admits any string, so the compiler won't catch a misspelt name here.
   */
  theme: string;
}

/**
 * Shown in this order, from the account's settings through the default to the single purchase. A
 * further step needs only a new entry, because the footer maps over the list.
 */
const steps: Step[] = [
  {
    title: 'Account settings',
    text: 'Tap your avatar to open your account preferences. You find the settings under Privacy & Security.',
    image: articleImages.accountSettings,
    theme: 'dual5',
  },
  {
    title: 'Default visibility',
    text: 'Choose who sees your posts from now on. You can change all your past posts too, in one tap.',
    image: articleImages.defaultVisibility,
    theme: 'dual2',
  },
  {
    title: 'Per transaction',
    text: 'Choose for each purchase when you buy. Changed your mind? Change it later in your wallet.',
    image: articleImages.perTransaction,
    theme: 'dual12',
  },
];

/** Who sees what members buy and post, and how they decide it. */
export const HomeArticlePrivacy = () => (
  <TrustArticle
    title="Privacy"
    head={{
      splash: articleImages.privacyHero,
      theme: 'multi2',
      title: 'PRIVACY',
      bottomTitle: "It's nice to share. Sometimes.",
    }}
    intro="Nobody needs to know about every little thing you buy."
    pageColor={colors.primary_500}
    bodyColor={colors.primary_500}
    sections={sections}
    panel={
      <Panel
        theme="dual3"
        image={articleImages.heartLock2}
        title="Selling your data isn't our business"
        text="This is how we earn: the stores pay us, and you get a share of it as cashback."
      />
    }
    footer={
      <ArticleFooter>
        <LinearTextGadient theme="multi1" accessibilityRole="header" style={styles.heading}>
          {'PRIVACY, EVERY\nSTEP OF THE WAY'}
        </LinearTextGadient>
        <Text center style={typo.p3}>
          Choose who sees each purchase, or pick a default: from everyone to no one.
        </Text>
        {steps.map(({ title, text, image, theme }) => (
          <View key={title} style={styles.step}>
            <Text accessibilityRole="header" textColor={colors.white} style={typo.h6}>
              {title}
            </Text>
            <Text style={typo.p3}>{text}</Text>
            <GradientBackground theme={theme} style={styles.tile}>
              <Image aria-hidden source={image} resizeMode="contain" style={styles.picture} />
            </GradientBackground>
          </View>
        ))}
        <RoundedButton
          isFullWidth
          theme="dual6"
          size="button1"
          presentation="gradient-horizontal"
          buttonText="View our full privacy policy"
          onPress={() => void openExternal(withScheme(`${settings.siteHost}/privacy-policy/`))}
        />
      </ArticleFooter>
    }
  />
);

/**
 * The steps stretch to the footer's full width, whereas the picture keeps a fixed box of 279 by
 * 180, centred by the tile. With resizeMode contain the whole picture stays visible within that
 * box. The tile hides its overflow so that the gradient follows the rounded corners.
 */
const styles = StyleSheet.create({
  heading: { ...typo.h3, textAlign: 'center' },
  step: { alignSelf: 'stretch', gap: size.fixed.small },
  tile: { ...layout.center, padding: size.fixed.regular, borderRadius: 15, overflow: 'hidden' },
  picture: { width: 279, height: 180 },
});
