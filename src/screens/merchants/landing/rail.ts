import { StyleSheet } from 'react-native';
import { size } from '@/theme/size';

/** Rows that scroll sideways begin where the page's texts do, and run to the edge of the screen. */
export const rail = StyleSheet.create({
  content: { paddingHorizontal: size.fixed.small },
  spaced: { gap: size.fixed.extraSmall, paddingHorizontal: size.fixed.small },
});
