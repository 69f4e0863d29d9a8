import { Dimensions } from 'react-native';

/** The spacing scale, and the room kept free for a page footer and for the tab bar. */
export const size = {
  fixed: { extraLarge: 60, large: 30, medium: 25, regular: 20, small: 15, extraSmall: 10 },
  relative: {
    extraLarge: '8%',
    large: '7%',
    medium: '6%',
    regular: '5%',
    small: '4%',
    extraSmall: '3%',
  },
  footer: 50,
  bottomNavTab: 140,
} as const;

export const IPHONE_X_HEIGHT = 812;
export const IPHONE_SE_WIDTH = 375;
export const IPHONE_11_WIDTH = 390;

export const MOBILE = 380;
export const TABLET = 760;
export const DESKTOP = 1024;
export const DESKTOP_HUGE = 1440;

/** The window as the app found it. These facts never follow a later change. */
export const { width: deviceWidth, height: deviceHeight } = Dimensions.get('window');
export const isSmall = deviceWidth < IPHONE_11_WIDTH;
export const isExtraSmall = deviceWidth <= IPHONE_SE_WIDTH;

/** On a window that is lower, pages for a PIN or an amount leave out their picture: it would push keys off the page. */
export const LOWEST_WITH_PICTURES = 600;
