/*
 * Stacks a navigation row, a label, a large title, a subtitle and the children inside a safe area,
 * on the band colour of one theme. The theme is the caller's or follows the ground of the page,
 * and it decides the band, the text tint and the Ground set for everything within. Props that
 * PageHeader does not pick out itself pass on to HeaderNavigation. The whole block sits in an
 * animated view, which useSlideIn brings down from above the screen once the store says so.
 */
import { type ReactNode, useEffect } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import type { RootState } from '@/store/store';
import { Ground, useGround } from '@/theme/ground';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { IS_IOS } from '@/utils/device';
import { Text } from '../primitives/Text';
import { HeaderNavigation, type HeaderNavigationProps } from './HeaderNavigation';
import { headerLook, headerThemeOn } from './headerThemes';

/** What is meant for the navigation row may also be given by the row's own names, which win. */
export interface PageHeaderProps extends Omit<HeaderNavigationProps, 'title'> {
  isHeaderNavigationHidden?: boolean;
  /**
   * Becomes the row's drawer prop. Left undefined, it lets HeaderNavigation fall back to its
   * default of true.
   */
  hasDrawer?: boolean;
  navigationTitle?: ReactNode;
  navigationCenterElement?: ReactNode;
  navigationCenterElementStyle?: StyleProp<ViewStyle>;
  navigationRightElement?: ReactNode;
  navigationRightElementStyle?: StyleProp<ViewStyle>;
  navigationContainerStyle?: StyleProp<ViewStyle>;
  /** Between the navigation row and the title. */
  headerLabel?: ReactNode;
  /**
   * The large title beneath the row. The row's own title is omitted from the inherited props, so
   * text for the row comes through navigationTitle.
   */
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  subTitle?: string;
  subTitleStyle?: StyleProp<TextStyle>;
  subTitleContainerStyle?: StyleProp<ViewStyle>;
  /** Under the title. */
  children?: ReactNode;
  contentContainer?: StyleProp<ViewStyle>;
  /** Has no effect. */
  contentContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /**
   * Drops the top inset; the extra Android padding goes only with resetTop.
   */
  escapeSafeArea?: boolean;
  resetHorizontalSpacing?: boolean;
  /** No extra space at the top on Android. */
  resetTop?: boolean;
  /** Slides in together with the tab bar. */
  hasAnimation?: boolean;
  testID?: string;
}

/**
 * A header taller than this would still show its lower edge while it waits.
 */
const ABOVE_THE_SCREEN = -200;

/** The header of most screens: navigation row, large title and whatever the screen puts beneath. */
export function PageHeader({
  theme: ownTheme,
  isHeaderNavigationHidden = false,
  isGoBack = false,
  hasDrawer,
  navigationTitle = '',
  navigationCenterElement,
  navigationCenterElementStyle,
  topCenterElement,
  navigationRightElement,
  navigationRightElementStyle,
  navigationContainerStyle,
  buttonBackgroundColor,
  headerLabel,
  title,
  titleStyle,
  titleContainerStyle,
  subTitle,
  subTitleStyle,
  subTitleContainerStyle,
  children,
  contentContainer,
  contentContainerStyle: _noEffect,
  style,
  escapeSafeArea = false,
  resetHorizontalSpacing = false,
  resetTop = false,
  hasAnimation = false,
  testID,
  ...navigation
}: PageHeaderProps) {
  const slide = useSlideIn(hasAnimation);
  const ground = useGround();
  const theme = ownTheme ?? headerThemeOn[ground.name];
  // No button colour is passed, because only the band and the text colour are read here;
  // HeaderNavigation works out the button fill from the same theme.
  const { band, textColor } = headerLook(theme);
  const tint = textColor && { color: textColor };
  const side = { paddingHorizontal: resetHorizontalSpacing ? 0 : size.fixed.small };
  // The remaining navigation props are spread last, so they override those set before them, even
  // when given as undefined: rightElement={undefined} beats navigationRightElement and brings back
  // the standard buttons.
  return (
    <Animated.View style={slide}>
      <SafeAreaView
        testID={testID}
        edges={escapeSafeArea ? [] : ['top']}
        style={[{ backgroundColor: band }, !IS_IOS && !resetTop && { paddingTop: size.fixed.regular }, style]}
      >
        <Ground name={theme === 'dark' ? 'dark' : 'light'}>
          <View style={[styles.block, side]}>
            {!isHeaderNavigationHidden && (
              <HeaderNavigation
                isGoBack={isGoBack}
                title={navigationTitle}
                centerElement={navigationCenterElement}
                centerElementStyle={navigationCenterElementStyle}
                topCenterElement={topCenterElement}
                rightElement={navigationRightElement}
                rightElementStyle={navigationRightElementStyle}
                drawer={hasDrawer}
                containerStyle={navigationContainerStyle}
                theme={theme}
                buttonBackgroundColor={buttonBackgroundColor}
                {...navigation}
              />
            )}
            {headerLabel}
            {!!title && (
              <View style={[styles.title, titleContainerStyle]}>
                <Text accessibilityRole="header" style={[typo.h1, styles.titleText, tint, titleStyle]}>
                  {title}
                </Text>
              </View>
            )}
            {!!subTitle && (
              <View style={[styles.subTitle, subTitleContainerStyle]}>
                <Text style={[typo.h4, tint, subTitleStyle]}>{subTitle}</Text>
              </View>
            )}
          </View>
          {children && <View style={[side, styles.content, contentContainer]}>{children}</View>}
        </Ground>
      </SafeAreaView>
    </Animated.View>
  );
}

/** Out of sight until the tab bar starts to slide in; once in place it stays. */
function useSlideIn(hasAnimation: boolean) {
  const isDue = useSelector((state: RootState) => state.navigation.hasBottomNavbarAnimation);
  const offset = useSharedValue(hasAnimation ? ABOVE_THE_SCREEN : 0);
  // Without animation the header jumps to 0 at once. Otherwise it travels from -200 to 0 in half a
  // second when isDue turns true, or right after mounting if it already was. When isDue falls back
  // to false neither branch runs, so the offset is left alone.
  useEffect(() => {
    if (!hasAnimation) offset.set(0);
    else if (isDue) offset.set(withTiming(0, { duration: 500 }));
  }, [hasAnimation, isDue]);
  // A transform leaves the layout untouched, so what lies below keeps its place during the slide.
  return useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
}

const styles = StyleSheet.create({
  block: { minHeight: 47 },
  title: { marginTop: 20, marginBottom: size.fixed.small },
  titleText: { paddingTop: 3 },
  subTitle: { marginTop: -10, marginBottom: 15 },
  content: { paddingBottom: size.fixed.regular },
});
