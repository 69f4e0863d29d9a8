/*
 * Lays out an explainer: a gradient head with a picture, a scrolling body, and a footer that
 * floats above the body with a button across its width. The texts and the extra content come from
 * the caller, and only the way out is decided here. The round button in the head and the one in
 * the footer both call the same leave function, which reads the route's params.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { ButtonSize, CircleButton } from '@/components/buttons/CircleButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { useInsets } from '@/components/modals/insets';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/primitives/Text';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import type { ThemeName } from '@/theme/themes';
import { typo } from '@/theme/typo';

export interface StackingParams {
  /** Leaving goes back to the page that opened this one, else to the shops. */
  goBackPrevPage?: boolean;
}

interface Props {
  /**
   * Colours both the head and the footer's button, so that they match.
   */
  theme: ThemeName;
  picture: ImageSourcePropType;
  title: string;
  /** Paragraphs. */
  descriptor: string[];
  /**
   * Follows the paragraphs inside the same padded column and gets its gaps from there.
   */
  children: ReactNode;
}

/** An explainer of how cashback goes together with other rewards. */
export function StackingPage({ theme, picture, title, descriptor, children }: Props) {
  const navigation = useNavigation();
  // Two routes lead to this layout, and the params are those of whichever is open. They may be
  // missing, which counts as goBackPrevPage not being set.
  const { params } = useRoute<'CardStackingDescription' | 'CouponStackingDescription'>();
  // The part of the screen's lower edge that the system keeps for itself. The footer reaches down
  // to that edge and has to make room.
  const { bottom } = useInsets();
  // Going back suits an opener that wants its page again. Without the flag the member lands on
  // TabPay, whatever page came before.
  const leave = () => (params?.goBackPrevPage ? navigation.goBack() : navigation.navigate('TabPay'));
  // The footer comes after SmartScroll so that it is drawn on top. Its background is full white
  // from 0.3 of its height, so text fades out before it passes under the button. The bottom
  // padding takes the larger of two values, not their sum: were the regular size 16, an inset of
  // 34 would give 34 and an inset of 0 would give 16.
  return (
    <Page>
      <SmartScroll
        clockGround={colors.white}
        head={
          <GradientBackground theme={theme} style={styles.header}>
            <Image source={picture} style={styles.picture} resizeMode="contain" />
            <CircleButton hasBackground size={ButtonSize.md} onPress={leave} style={styles.close} />
          </GradientBackground>
        }
      >
        <View style={styles.content}>
          <Text accessibilityRole="header" style={typo.h5}>
            {title}
          </Text>
          {descriptor.map((paragraph) => (
            <Text key={paragraph} style={styles.descriptor}>
              {paragraph}
            </Text>
          ))}
          {children}
        </View>
      </SmartScroll>
      <LinearGradient
        colors={[colors.quarla.functional.white_transparent, colors.white]}
        locations={[0, 0.3]}
        style={[styles.footer, { paddingBottom: Math.max(size.fixed.regular, bottom) }]}
      >
        <RoundedButton
          isFullWidth
          theme={theme}
          size="button1"
          presentation="gradient-horizontal"
          buttonText="Got it"
          onPress={leave}
        />
      </LinearGradient>
    </Page>
  );
}

/**
 * The footer is positioned absolutely and takes no room in the layout, so the bottom padding of
 * content has to grow if the footer does.
 */
const styles = StyleSheet.create({
  header: { ...layout.center, height: 322 },
  picture: { width: '80%', height: 220 },
  close: { position: 'absolute', top: 50, right: 20 },
  // The last lines must not end below the button.
  content: { gap: size.fixed.regular, padding: size.fixed.regular, paddingBottom: 120 },
  descriptor: { ...typo.p3, color: colors.secondaryText },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: size.fixed.large,
    paddingHorizontal: size.fixed.regular,
  },
});
