import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { size } from '@/theme/size';
import { PlaceholderGraidnet } from '../gradients/PlaceholderGraidnet';
import { Text } from '../primitives/Text';

const loading = {
  accessible: true,
  role: 'progressbar',
  'aria-busy': true,
  'aria-label': 'Loading',
} as const;

interface FigureProps {
  /** Missing while it is not known. */
  text: string | undefined;
  style: TextStyle;
  /** About as wide as the text will be. */
  width?: DimensionValue;
}

/** A number, an amount or a short text, with a grey bar in its place until it is known. The line keeps its height. */
export function Figure({ text, style, width = 60 }: FigureProps) {
  if (text !== undefined) return <Text style={style}>{text}</Text>;
  const { fontSize = 15, lineHeight } = style;
  return (
    <View {...loading} style={[styles.line, { width, height: lineHeight ?? fontSize * 1.2 }]}>
      <PlaceholderGraidnet style={{ height: fontSize * 0.8, borderRadius: fontSize * 0.4 }} />
    </View>
  );
}

/** A picture with a few lines beside it. */
export const RowNotKnown = () => (
  <View style={styles.row}>
    <PlaceholderGraidnet style={styles.circle} />
    <View style={styles.lines}>
      {(['100%', '50%', '25%'] as const).map((width) => (
        <PlaceholderGraidnet key={width} style={[styles.bar, { width }]} />
      ))}
    </View>
  </View>
);

/** In place of rows. Give it as many as there will be at least, so that little moves when they come. */
export const ListNotKnown = ({ rows = 5, title = false }: { rows?: number; title?: boolean }) => (
  <View {...loading}>
    {title && <PlaceholderGraidnet style={[styles.bar, styles.title]} />}
    {Array.from({ length: rows }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they are all the same
      <RowNotKnown key={index} />
    ))}
  </View>
);

interface PictureProps {
  width?: DimensionValue;
  height: number;
  radius?: number;
}

/** In place of a picture, a card or any other block. */
export const PictureNotKnown = ({ width = '100%', height, radius = 15 }: PictureProps) => (
  <View {...loading}>
    <PlaceholderGraidnet style={{ width, height, borderRadius: radius }} />
  </View>
);

/** In place of the cards of a row that scrolls sideways. `style` is what lies around and between them. */
export const RailNotKnown = ({ style, ...card }: PictureProps & { style?: StyleProp<ViewStyle> }) => (
  <View {...loading} style={[styles.rail, style]}>
    {['first', 'second', 'third'].map((place) => (
      <PictureNotKnown key={place} {...card} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  rail: { flexDirection: 'row', overflow: 'hidden' },
  line: { justifyContent: 'center' },
  row: {
    flexDirection: 'row',
    gap: size.fixed.small,
    paddingHorizontal: size.fixed.regular,
    paddingVertical: size.fixed.extraSmall,
  },
  circle: { width: 50, height: 50, borderRadius: 25 },
  lines: { flex: 1, gap: 7 },
  bar: { height: 12, borderRadius: 6 },
  title: { width: 90, marginHorizontal: size.fixed.regular, marginTop: size.fixed.regular },
});
