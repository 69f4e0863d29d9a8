import { StyleSheet } from 'react-native';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';

/** The frame of account and settings pages: white, with a little room around the bar. */
export const plainPage = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  bar: { paddingVertical: size.fixed.extraSmall },
});
