import { StyleSheet } from 'react-native';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** A symbol with its number. The space around it belongs to it, and takes touches. */
export const reaction = StyleSheet.create({
  row: { ...layout.row.init, ...layout.row.vCenter, gap: 5, padding: size.fixed.small },
  count: typo.cardTitle3,
});
