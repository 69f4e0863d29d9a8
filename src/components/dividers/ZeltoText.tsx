/*
 * Renders text in the app's typeface, with weight flags, a preset look for actions and optional
 * pressable links. The font size is settled first, because the padding and line height are derived
 * from it. The finished style then goes to a plain Text or, with parseLink, to LinkedText.
 */
import { Component, type ReactNode } from 'react';
import { Text, type TextProps, type TextStyle } from 'react-native';
import { colors } from '@/theme/colors';
import { fontFamilies } from '@/theme/fonts';
import { scaleModerately } from '@/theme/scale';
import { fontScale, IS_IOS } from '@/utils/device';
import { LinkedText } from './LinkedText';

const { area } = fontFamilies;

export interface ZeltoTextProps extends TextProps {
  /** The first weight that is set counts. */
  bold?: boolean;
  medium?: boolean;
  light?: boolean;
  heavy?: boolean;
  black?: boolean;
  heavyI?: boolean;
  /** Small, orange and underlined. */
  action?: boolean;
  /** Makes the links in a text pressable. */
  parseLink?: boolean;
}

/**
 * The order of the checks decides between several flags: bold with light gives bold, and light
 * with heavy gives regular.
 */
function familyOf({ bold, medium, light, heavy, black, heavyI }: ZeltoTextProps) {
  if (bold) return area.bold;
  if (medium) return area.medium;
  if (light) return area.regular;
  return heavy || black || heavyI ? area.heavy : area.regular;
}

/** The faces sit differently in their lines on the two platforms. */
function spacing(fontSize: number): TextStyle {
  if (IS_IOS) return { paddingTop: scaleModerately(5.5, 0.5) };
  // Small sizes also get a fixed line height: 15 gives 18, while 16 keeps the font's own.
  return {
    paddingTop: scaleModerately(fontSize / 5, -0.5),
    paddingBottom: scaleModerately(fontSize / 5, 0.1),
    ...(fontSize <= 15 && { lineHeight: fontSize * 1.2 }),
  };
}

/** The text of the first-generation screens. */
export class ZeltoText extends Component<ZeltoTextProps> {
  override render(): ReactNode {
    const {
      bold,
      medium,
      light,
      heavy,
      black,
      heavyI,
      action = false,
      parseLink = false,
      style,
      children,
      ...rest
    } = this.props;
    // Only a single style object is searched for a size. For an array of styles, the spacing is
    // worked out from the default size.
    const ownSize = style && typeof style === 'object' && 'fontSize' in style ? style.fontSize : undefined;
    const fontSize = typeof ownSize === 'number' && ownSize ? ownSize : fontScale(14);
    // Later entries win: the action look overrides the base, and the caller's style overrides
    // both.
    const look = [
      {
        fontFamily: familyOf({ bold, medium, light, heavy, black, heavyI }),
        fontSize,
        color: colors.black_100,
        ...spacing(fontSize),
      },
      action && {
        fontSize: fontScale(11),
        color: colors.zeltoOrange,
        textDecorationLine: 'underline' as const,
      },
      style,
    ];
    if (parseLink) {
      // LinkedText splits one string, so children given in pieces, such as 'Hi ' and a name, are
      // joined first. They have to be strings or numbers, since a nested element would not survive
      // the join.
      const text = [children].flat().join('');
      return <LinkedText allowFontScaling={false} {...rest} style={look} text={text} />;
    }
    return (
      <Text allowFontScaling={false} {...rest} style={look}>
        {children}
      </Text>
    );
  }
}
