import type { ColorValue, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { reachAround, Touchable } from '@/components/primitives/Touchable';
import { useGround } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { findGlyph, type IconFontName, isIconFont } from './iconFonts';
import { drawingByName, status } from './icons';

export interface IconProps {
  /** A published icon font, "Custom" for the app's own font, "Zelto" for the app's own drawings. */
  type?: IconFontName | 'Zelto' | (string & Record<never, never>);
  name?: string;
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
  // In a smaller box a phone would make the letter as low as the box, and draw nothing of what lies outside.
  const whole = { minHeight: size };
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
