/*
 * Fills a sheet with the colour of its ground and tells the parts inside which ground they stand
 * on. The name goes both to Ground and to the fill, so the two agree.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { Ground, type GroundName } from '@/theme/ground';
import { size } from '@/theme/size';
import { useInsets } from '../modals/insets';

/** What most party sheets stand on: one colour from edge to edge, whatever window shows them. */
export function PartyPanel({ ground = 'dark', children }: { ground?: GroundName; children?: ReactNode }) {
  // The bottom padding is the larger of inset and usual space, not their sum, so a small inset
  // changes nothing.
  const { bottom } = useInsets();
  return (
    <Ground name={ground}>
      <View
        style={[
          styles.panel,
          { backgroundColor: FILLS[ground], paddingBottom: Math.max(size.fixed.medium, bottom) },
        ]}
      >
        {children}
      </View>
    </Ground>
  );
}

const { black_100, white } = colors.quarla.functional;
/**
 * Looked up by ground name, so each name needs its fill here.
 */
const FILLS = { dark: black_100, light: white };

const styles = StyleSheet.create({
  panel: {
    gap: size.fixed.small,
    padding: size.fixed.medium,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
});
