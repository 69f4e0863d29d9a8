import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';
import { size } from '@/theme/size';
import { useInsets } from '../modals/insets';

/** What most party sheets stand on: dark from edge to edge, whatever window shows them. */
export function PartyPanel({ children }: { children?: ReactNode }) {
  const { bottom } = useInsets();
  return (
    <Ground name="dark">
      <View style={[styles.panel, { paddingBottom: Math.max(size.fixed.medium, bottom) }]}>{children}</View>
    </Ground>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: size.fixed.small,
    padding: size.fixed.medium,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.quarla.functional.black_100,
  },
});
