/*
 * Draws texts as numbered steps, with an optional node of the caller's ahead of them. The numbers
 * are worked out from the positions on each render, so callers never pass them, and the last step
 * is the one without a line below it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface Props {
  items: readonly (string | { text: string })[];
  /** Drawn as the first step. It is no entry of the list, so that no change of the list can repeat it. */
  first?: ReactNode;
}

/** Steps with their numbers, joined by a line. */
export function ContentList({ items, first }: Props) {
  // The room that the extra step takes in the numbering. With first and three items, the items get
  // 2, 3 and 4, and step 4 is the last.
  const shift = first ? 1 : 0;
  // Holds for an empty list too: with first alone the last number is 0 + 1, so step 1 draws no
  // line.
  const isLast = (number: number) => number === items.length + shift;
  return (
    <View>
      {!!first && (
        <Step number={1} isLast={isLast(1)}>
          {first}
        </Step>
      )}
      {items.map((item, index) => {
        // Also the key, so a step is known by its position and not by its text, and equal texts
        // may occur twice.
        const number = index + 1 + shift;
        return (
          <Step key={number} number={number} isLast={isLast(number)}>
            <Text style={typo.cardBody1}>{typeof item === 'string' ? item : item.text}</Text>
          </Step>
        );
      })}
    </View>
  );
}

/**
 * The connector fills what the disc leaves of the column's height, so it grows with the step's
 * content.
 */
const Step = ({ number, isLast, children }: { number: number; isLast: boolean; children: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.marks}>
      <View style={styles.disc}>
        <Text style={styles.number}>{number}</Text>
      </View>
      {!isLast && <View style={styles.connector} />}
    </View>
    <View style={styles.step}>{children}</View>
  </View>
);

const { black_100, black_400, white } = colors.quarla.functional;

/**
 * The space between steps is padding inside step, not a gap between rows, so that the connector
 * can run through it down to the next disc.
 */
const styles = StyleSheet.create({
  row: { ...layout.row.init, gap: size.fixed.small },
  marks: { alignItems: 'center' },
  disc: { ...layout.center, width: 22, height: 22, borderRadius: 11, backgroundColor: black_100 },
  number: { ...typo.title7, color: white },
  connector: { flex: 1, width: 1, backgroundColor: black_400 },
  step: { flex: 1, paddingBottom: size.fixed.regular },
});
