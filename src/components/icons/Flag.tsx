import * as flags from 'country-flag-icons/string/3x2';
import type { CountryCode } from 'libphonenumber-js';
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { colors } from '@/theme/colors';

interface Props {
  country: CountryCode;
  width?: number;
}

/** A country's flag, drawn: not every phone has flags among its characters. */
export function Flag({ country, width = 27 }: Props) {
  const height = (width * 2) / 3;
  return (
    <View style={[styles.flag, { width, height }]}>
      {/* biome-ignore lint/performance/noDynamicNamespaceImportAccess: the picker shows them all */}
      <SvgXml xml={flags[country]} width={width} height={height} />
    </View>
  );
}

const styles = StyleSheet.create({
  // The edge keeps white flags apart from a white page.
  flag: {
    overflow: 'hidden',
    borderRadius: 3,
    boxShadow: `0 0 0 1px ${colors.quarla.functional.black_500}`,
  },
});
