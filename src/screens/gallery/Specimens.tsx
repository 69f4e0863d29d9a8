/*
 * Gives the gallery's sections their common frame: titled groups, captioned specimens, and one set
 * of children drawn on both a light and a dark ground. OnBothGrounds wraps each copy in a Ground,
 * and Paper, standing inside it, takes its page and text colours from there.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '@/theme/colors';
import { Ground, type GroundName, useGround } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const { black_100, black_200 } = colors.quarla.functional;

/** A titled group of specimens: stacked, side by side with `row`, or from edge to edge with `isWide`. */
export function Group({
  title,
  note,
  row = false,
  isWide = false,
  children,
}: {
  title: string;
  note?: string;
  row?: boolean;
  /**
   * Goes with either arrangement: it only pulls the sides out by size.fixed.regular, the same
   * width that the gallery's ScrollView puts in as padding.
   */
  isWide?: boolean;
  children: ReactNode;
}) {
  return (
    <View style={styles.group}>
      <View>
        <Text accessibilityRole="header" aria-level={2} style={styles.title}>
          {title}
        </Text>
        {note ? <Text style={styles.caption}>{note}</Text> : null}
      </View>
      <View style={[row ? styles.row : styles.stack, isWide && styles.wide]}>{children}</View>
    </View>
  );
}

/** One component in one state, with the state's name under it. */
export function Specimen({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={styles.specimen}>
      {children}
      <Text style={styles.caption}>{label}</Text>
    </View>
  );
}

/** The same specimens as they look on a white page and on a dark one. */
export function OnBothGrounds({ children }: { children: ReactNode }) {
  // The children are mounted twice, so each copy has a state of its own.
  return (['light', 'dark'] as const).map((name) => (
    <Ground key={name} name={name}>
      <Paper name={name}>{children}</Paper>
    </Ground>
  ));
}

function Paper({ name, children }: { name: GroundName; children: ReactNode }) {
  // Has to be called below Ground, which is why Paper is a component and not part of
  // OnBothGrounds.
  const { page, text } = useGround();
  return (
    <View style={[styles.paper, { backgroundColor: page }]}>
      <Text style={[styles.title, { color: text }]}>
        {name === 'dark' ? 'On dark pages' : 'On white pages'}
      </Text>
      {children}
    </View>
  );
}

/**
 * In `paper` the negative margin and the padding are equal: the colour reaches the edges while the
 * contents stay in line with the groups around it.
 */
const styles = StyleSheet.create({
  group: { gap: size.fixed.small, marginBottom: size.fixed.large },
  title: { ...typo.h8, color: black_100 },
  stack: { gap: size.fixed.small },
  row: { ...layout.row.init, flexWrap: 'wrap', alignItems: 'flex-end', gap: size.fixed.small },
  wide: { marginHorizontal: -size.fixed.regular },
  paper: {
    gap: size.fixed.small,
    marginHorizontal: -size.fixed.regular,
    padding: size.fixed.regular,
    paddingBottom: size.fixed.large,
  },
  specimen: { gap: size.fixed.extraSmall / 2 },
  caption: { ...typo.caption2, color: black_200 },
});
