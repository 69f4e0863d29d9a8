import { StyleSheet } from 'react-native';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';

/** The frame of the account pages. */
export const accountPage = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  bar: { paddingVertical: size.fixed.extraSmall },
});
