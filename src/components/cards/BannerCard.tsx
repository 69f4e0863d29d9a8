/*
 * Draws a pressable row: a small picture, texts, an optional element and an arrow or other icon at
 * the end. A theme together with `isFullWidth` puts the whole row on a gradient; without
 * `isFullWidth` the gradient is only a strip behind the picture. The ground of the page then
 * settles text colours and fill, unless the full gradient covers that ground. The picture and the
 * row are built first and wrapped from the inside out: fill, gradient, Touchable.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { ButtonSize, CircleButton } from '@/components/buttons/CircleButton';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { Icon } from '@/components/icons/Icon';
import { Slot } from '@/components/lists/Slot';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { Ground, useGround } from '@/theme/ground';
import { layout } from '@/theme/layout';
import type { ThemeChoice } from '@/theme/themes';
import { typo } from '@/theme/typo';
import { bannerCardSizes } from './bannerCardSizes';

export interface BannerCardProps {
  theme?: ThemeChoice;
  /** Draws the whole card on the theme's gradient, not only a strip behind the hero picture. */
  isFullWidth?: boolean;
  /**
   * For the strip only. The default of 64 is the picture's 40 and its margins of 12 on both sides,
   * so a bigger picture needs a wider strip.
   */
  gradientWidth?: number;
  /** Changes nothing: the theme and the colours say how it looks. */
  presentation?: string;
  size?: keyof typeof bannerCardSizes.BannerCard;
  /**
   * Wins over `size`. Both set a least height, so longer texts still make the card grow.
   */
  customHeight?: number;
  backgroundColor?: string;
  heroImage?: ReactNode;
  imageStyle?: StyleProp<ViewStyle>;
  /** A text, or an element that is about to become one. */
  title?: ReactNode;
  subtitle?: string;
  /**
   * Stands after the texts, at the end of the left-hand group, and not before the picture.
   */
  LeftElement?: ReactNode;
  /** Takes the place of the arrow. */
  CustomIcon?: ReactNode;
  /**
   * Has no effect once `CustomIcon` is given, as the arrow is not drawn then.
   */
  rightArrowHasBackground?: boolean;
  onPress?: () => void;
}

const { black_100, black_150, black_400 } = colors.quarla.functional;

/** A rounded banner with a touch of gradient, a small picture, texts and an arrow. */
export function BannerCard({
  theme,
  isFullWidth = false,
  gradientWidth = 64,
  size = 'banner1',
  customHeight,
  backgroundColor,
  heroImage,
  imageStyle,
  title,
  subtitle,
  LeftElement,
  CustomIcon,
  rightArrowHasBackground,
  onPress,
}: BannerCardProps) {
  const ground = useGround();
  // True only where the page's dark ground shows behind the texts. On a dark page with a theme and
  // `isFullWidth` the gradient is the background, so this is false and the texts keep their black.
  // With `isFullWidth` but no theme there is no gradient, and the card stays dark.
  const isDark = ground.name === 'dark' && !(theme && isFullWidth);
  // The caller's colour comes first, then the panel colour on a dark page. Otherwise it is
  // undefined and the row has no background of its own.
  const fill = backgroundColor ?? (isDark ? ground.panel : undefined);
  const height = customHeight ?? bannerCardSizes.BannerCard[size];
  // Built once for two places, of which one is drawn: straight in the row at full width, or inside
  // the strip.
  const hero = (
    <View style={[styles.hero, imageStyle]}>
      {/* On the gradient, whatever the page is. */}
      <Ground name="light">{heroImage}</Ground>
    </View>
  );

  // A title given as a string gets the title's style and its dark colour here. An element is
  // placed as it is, so it has to bring colours that suit the ground.
  const row = (
    <View style={[styles.row, { minHeight: height }]}>
      <View style={styles.start}>
        {isFullWidth ? (
          hero
        ) : (
          <GradientBackground theme={theme} style={[styles.strip, { width: gradientWidth }]}>
            {hero}
          </GradientBackground>
        )}
        <View style={styles.texts}>
          {title ? (
            <Slot style={styles.title}>
              {typeof title === 'string' ? (
                <Text style={[styles.titleText, isDark && { color: ground.text }]}>{title}</Text>
              ) : (
                title
              )}
            </Slot>
          ) : null}
          {subtitle ? (
            <Text style={[styles.subtitle, isDark && { color: ground.secondaryText }]}>{subtitle}</Text>
          ) : null}
        </View>
        <Slot style={layout.row.init}>{LeftElement}</Slot>
      </View>
      {CustomIcon ? (
        <View style={styles.customIcon}>{CustomIcon}</View>
      ) : (
        <View style={styles.arrow}>
          <CircleButton
            size={ButtonSize.sm}
            backgroundColor={black_400}
            hasBackground={rightArrowHasBackground}
          >
            <Icon type="Zelto" name="ArrowRight" size={13} color={black_100} />
          </CircleButton>
        </View>
      )}
    </View>
  );
  // The fill lies inside the gradient, so an opaque `backgroundColor` on a full-width card covers
  // the gradient. Both use the radius of `layer` and their corners match.
  const solid = fill ? <View style={[styles.layer, { backgroundColor: fill }]}>{row}</View> : row;
  return (
    <Touchable onPress={onPress}>
      {theme && isFullWidth ? (
        <GradientBackground theme={theme} style={styles.layer}>
          {solid}
        </GradientBackground>
      ) : (
        solid
      )}
    </Touchable>
  );
}

/**
 * The strip is rounded on the left only, where it meets the card's corners. `flexShrink` on
 * `start` and `texts` lets long texts give way instead of pushing the arrow out of the row.
 */
const styles = StyleSheet.create({
  layer: { borderRadius: 15 },
  row: { ...layout.row.init, justifyContent: 'space-between' },
  start: { ...layout.row.init, justifyContent: 'flex-start', flexShrink: 1 },
  strip: { borderTopLeftRadius: 15, borderBottomLeftRadius: 15, marginRight: 12 },
  hero: { ...layout.center, width: 40, height: 40, marginHorizontal: 12, marginVertical: 13 },
  texts: { justifyContent: 'center', flexShrink: 1 },
  titleText: { ...typo.title5, color: black_100 },
  title: { alignSelf: 'flex-start', paddingTop: 12, marginBottom: 2 },
  subtitle: { ...typo.cardBody4, color: black_150, paddingBottom: 14 },
  customIcon: { justifyContent: 'center', marginRight: 18 },
  arrow: { justifyContent: 'center', paddingRight: 12 },
});
