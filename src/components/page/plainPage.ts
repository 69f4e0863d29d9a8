import { StyleSheet } from 'react-native';
import { colors } from '@/theme/colors';

/** The frame of account and settings pages: white. */
export const plainPage = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
});
