import { useEffect, useState } from 'react';
import { PixelRatio, StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { logError } from '@/api/logger';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { Text } from '../primitives/Text';
import type { BarcodeKind, BarcodeSymbol } from './barcodeSymbol';

export interface BarcodeProps {
  kind: BarcodeKind;
  value: string;
  /** At most this wide and high. */
  width?: number;
  height?: number;
  /** The thinnest bar of a linear code, which then takes its width from it. */
  barWidth?: number;
  /** What a screen reader calls it, and what the page says when it cannot be drawn. */
  label?: string;
  failure?: string;
}

/** Thinner bars run together in front of a scanner. */
const THINNEST_BAR = 0.66;

/** A module as a whole number of the screen's own dots: others would make bars of unequal width, which do not scan. */
function wholeDots(wanted: number, room: number): number {
  const dots = PixelRatio.get();
  // A code that is cut off is worth nothing, so a very long one gets thinner bars all the same.
  return Math.max(1, Math.min(Math.round(wanted * dots), Math.floor(room * dots))) / dots;
}

/** What draws it is large, and is loaded with the first one. */
const draw = async (kind: BarcodeProps['kind'], value: string) =>
  (await import('./barcodeSymbol')).barcodeSymbol(kind, value);

/** A code that the cashier's scanner reads. */
export function Barcode({
  kind,
  value,
  width,
  height = 100,
  barWidth,
  label = 'Barcode',
  failure = 'We can’t draw this barcode. Please use the number.',
}: BarcodeProps) {
  const window = useWindowDimensions();
  const [symbol, setSymbol] = useState<BarcodeSymbol | 'failed'>();

  useEffect(() => {
    let isCurrent = true;
    draw(kind, value)
      .catch((error) => {
        // Its own words could repeat the code.
        logError(`A ${kind} could not be drawn: ${error instanceof Error ? error.name : 'unknown'}`);
        return 'failed' as const;
      })
      .then((next) => isCurrent && setSymbol(next));
    return () => {
      isCurrent = false;
    };
  }, [kind, value]);

  if (!symbol) return <View style={{ height }} />;
  if (symbol === 'failed') {
    return (
      <Text center style={[typo.p4, styles.failure]}>
        {failure}
      </Text>
    );
  }

  const across = Math.min(width ?? window.width, window.width) / symbol.columns;
  const module = wholeDots(barWidth === undefined ? across : Math.max(barWidth, THINNEST_BAR), across);
  const down = height / symbol.rows;
  const rowHeight = { CODE128: down, QRCODE: module, PDF417: wholeDots(down, down) }[kind];
  return (
    <View accessible role="img" aria-label={label} style={styles.paper}>
      {/* On phones the drawing would cut a size of its own down to whole points. */}
      <View style={{ width: module * symbol.columns, height: rowHeight * symbol.rows }}>
        <Svg
          width="100%"
          height="100%"
          viewBox={`0 0 ${symbol.columns} ${symbol.rows}`}
          preserveAspectRatio="none"
        >
          <Path d={symbol.path} fill={colors.black} />
        </Svg>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  paper: { ...layout.center, backgroundColor: colors.white },
  failure: { padding: size.fixed.small, color: colors.quarla.functional.black_200 },
});
