import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { Label } from '@/components/labels/Label';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { deviceWidth, size } from '@/theme/size';
import type { GradientTheme, ThemeName } from '@/theme/themes';
import { typo } from '@/theme/typo';
import { NavContentArticlesHeader } from './NavContentArticlesHeader';

export interface HomeArticleHeaderCardProps {
  title: string;
  splash: ImageSourcePropType;
  theme: ThemeName;
  labelTheme?: GradientTheme;
  bottomTitle?: string;
  bottomContent?: ReactNode;
  titleColor?: string;
}

/** The head of an article: its title on a gradient with a picture, and what it is about. */
export function HomeArticleHeaderCard({
  title,
  splash,
  theme,
  labelTheme,
  bottomTitle,
  bottomContent,
  titleColor = colors.quarla.functional.white,
}: HomeArticleHeaderCardProps) {
  return (
    <View>
      <NavContentArticlesHeader mainHeader />
      <GradientBackground theme={theme} direction="horizontal" style={styles.hero}>
        <Image aria-hidden source={splash} resizeMode="cover" style={styles.splash} />
        <View style={styles.titles}>
          <Label
            size="label3"
            text="OVERVIEW"
            theme={labelTheme}
            presentation={labelTheme ? 'horizontal-gradient' : undefined}
          />
          <Text center accessibilityRole="header" aria-level={1} textColor={titleColor} style={typo.h1}>
            {title}
          </Text>
        </View>
      </GradientBackground>
      {(!!bottomTitle || !!bottomContent) && (
        <View style={styles.bottom}>
          <Text center style={typo.h5}>
            {bottomTitle}
          </Text>
          {bottomContent}
        </View>
      )}
      <RuleDivider size="lg" />
    </View>
  );
}

const SPLASH_HEIGHT = deviceWidth / 1.3;
const BAR = 40;

const styles = StyleSheet.create({
  // The picture shows whole, and under the bar.
  hero: {
    ...layout.center,
    minHeight: SPLASH_HEIGHT + BAR,
    paddingTop: 60 + BAR,
    paddingBottom: size.fixed.large,
    overflow: 'hidden',
  },
  splash: { position: 'absolute', left: 0, right: 0, bottom: 0, width: '100%', height: SPLASH_HEIGHT },
  titles: { alignItems: 'center', gap: size.fixed.small, paddingHorizontal: size.fixed.regular },
  bottom: {
    gap: size.fixed.regular,
    paddingVertical: size.fixed.large,
    paddingHorizontal: size.fixed.regular,
    backgroundColor: colors.quarla.functional.white,
  },
});
