/*
 * Lays up to three lines of text, an action and a free element over a picture, and makes the whole
 * of it pressable. Names such as 'top' or 'right' become flex values through one table, which
 * serves both directions. Texts with their action form one box and the element a second one below
 * it, so the vertical alignment moves the two together. Styles from the caller come after the
 * built-in ones and win over them.
 */
import type { ReactNode } from 'react';
import {
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Slot } from '@/components/lists/Slot';
import { PictureBackground } from '@/components/primitives/PictureBackground';
import { Text } from '@/components/primitives/Text';
import { Touchable, type TouchableProps } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';

/**
 * `as const` keeps the literal values, which the flex properties of a style ask for; plain strings
 * would not fit their types.
 */
const places = {
  top: 'flex-start',
  left: 'flex-start',
  center: 'center',
  bottom: 'flex-end',
  right: 'flex-end',
} as const;

export interface BannerProps extends Omit<TouchableProps, 'onPress'> {
  /**
   * Wrapped before it reaches the Touchable, so the handler gets no press event. Without a handler
   * the Touchable gets undefined and not an empty function.
   */
  onPress?: () => void;
  /** Null for none. */
  image?: ImageSourcePropType | null;
  height?: number;
  isRounded?: boolean;
  /**
   * Goes to the box around picture and texts, not to `pictureStyle`. It comes last, so a height in
   * it beats `height`.
   */
  imageStyle?: StyleProp<ViewStyle>;
  verticalAlign?: 'top' | 'center' | 'bottom';
  /** Packs lines that wrap. To centre single texts, align them in `containerStyle`. */
  horizontalAlign?: 'left' | 'center' | 'right';
  superTitle?: string;
  superTitleStyle?: StyleProp<TextStyle>;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  subTitle?: string;
  subTitleStyle?: StyleProp<TextStyle>;
  action?: ReactNode;
  actionContainer?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Drops the 25 on the left and right of the texts; `element` has no such padding in either case.
   */
  noPadding?: boolean;
  element?: ReactNode;
  elementContainer?: StyleProp<ViewStyle>;
}

/** Texts and an action over a picture. */
export function Banner({
  onPress,
  image = require('../../../assets/images/network_voucher_banner_2.jpg'),
  height = 128,
  isRounded = false,
  imageStyle,
  verticalAlign = 'center',
  horizontalAlign = 'left',
  superTitle,
  superTitleStyle,
  title,
  titleStyle,
  subTitle,
  subTitleStyle,
  action,
  actionContainer,
  containerStyle,
  noPadding = false,
  element,
  elementContainer,
  ...rest
}: BannerProps) {
  // Picture and box get the same radius, 11 or 0, so that their corners match.
  const borderRadius = isRounded ? 11 : 0;
  return (
    <Touchable onPress={onPress && (() => onPress())} {...rest}>
      <PictureBackground
        source={image}
        pictureStyle={{ borderRadius }}
        style={[
          {
            height,
            borderRadius,
            justifyContent: places[verticalAlign] ?? 'center',
            alignContent: places[horizontalAlign] ?? 'center',
          },
          styles.picture,
          imageStyle,
        ]}
      >
        <View style={[{ paddingHorizontal: noPadding ? 0 : 25 }, containerStyle]}>
          {superTitle ? <Text style={[styles.superTitle, superTitleStyle]}>{superTitle}</Text> : null}
          {title ? <Text style={[typo.title3, styles.white, titleStyle]}>{title}</Text> : null}
          {subTitle ? <Text style={[typo.title4, styles.white, subTitleStyle]}>{subTitle}</Text> : null}
          <Slot style={actionContainer}>{action}</Slot>
        </View>
        <View style={elementContainer}>{element}</View>
      </PictureBackground>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // Without a width the browser lays the picture out at its own size.
  picture: { width: '100%', overflow: 'hidden' },
  superTitle: { ...typo.title6, color: colors.primary.color1 },
  white: { color: colors.basic.white },
});
