import type { ColorValue, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { reachAround, Touchable } from '@/components/primitives/Touchable';
import { useGround } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { findGlyph, isIconFont } from './iconFonts';
import { drawingByName, status } from './icons';
import type { GlyphOf, PublishedFont } from './publishedGlyphs';

/**
 * What is drawn: a glyph of a published font, which has to be among those that the app holds, one of the app's own font
 * ("Custom"), or one of its drawings ("Zelto").
 */
export type IconMark =
  | { [Font in PublishedFont]: { type: Font; name?: GlyphOf<Font> } }[PublishedFont]
  | { type?: undefined; name?: GlyphOf<'AntDesign'> }
  | { type: 'Custom' | 'Zelto'; name?: string };

/** The same for a component that draws more than the icon. */
export type NamedIcon = IconMark extends infer Mark
  ? Mark extends IconMark
    ? { iconType?: Mark['type']; iconName?: Mark['name'] }
    : never
  : never;

export const markOf = ({ iconType, iconName }: NamedIcon) => ({ type: iconType, name: iconName }) as IconMark;

export type IconProps = IconMark & IconLook;

interface IconLook {
  size?: number;
  color?: ColorValue;
  /** For glyphs only: a drawing takes its room from `containerStyle`. */
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  disabled?: boolean;
  /** What a screen reader calls a pressable icon. */
  'aria-label'?: string;
}

const usualSize = 25;

function Mark({
  type = 'AntDesign',
  name,
  size = usualSize,
  color,
  style,
  ...rest
}: Omit<IconProps, 'onPress' | 'aria-label'>) {
  const ground = useGround();
  if (!isIconFont(type)) {
    const Drawing = drawingByName(name ?? '') ?? status.WarpedCheck;
    return <Drawing {...rest} color={color} style={{ width: size, height: size }} />;
  }
  const found = findGlyph(type, name);
  if (!found) return null;
  // A glyph is a letter of its font, which would be read out as part of a button's name.
  const tint = color ?? (ground.name === 'dark' ? ground.text : undefined);
  // In a smaller box a phone would make the letter as small as the box, and draw nothing of what lies outside.
  // One that is narrower than that box stands in its middle.
  const whole = { minHeight: size, minWidth: size, textAlign: 'center' } as const;
  return (
    <found.Glyph aria-hidden {...rest} color={tint} name={found.glyph} size={size} style={[whole, style]} />
  );
}

export function Icon({ containerStyle, onPress, disabled, 'aria-label': label, ...mark }: IconProps) {
  return (
    <Touchable
      accessibilityLabel={label}
      hitSlop={reachAround(mark.size ?? usualSize)}
      disabled={disabled}
      onPress={typeof onPress === 'function' ? () => onPress() : undefined}
      style={[layout.center, containerStyle]}
    >
      <Mark {...mark} />
    </Touchable>
  );
}
