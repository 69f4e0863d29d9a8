import type { ReactNode } from 'react';
import { type ColorValue, Text } from 'react-native';
import { findGlyph } from '../icons/iconFonts';

const DOT = 'primitive-dot';

/** A title after a dot whose colour tells how things stand. It flows with the text around it. */
export function prependIconToTitle(title: ReactNode, color: ColorValue): ReactNode {
  const dot = findGlyph('Octicons', DOT);
  return (
    <Text>
      {dot && <dot.Glyph aria-hidden name={dot.glyph} size={15} color={color} />} {title}
    </Text>
  );
}
