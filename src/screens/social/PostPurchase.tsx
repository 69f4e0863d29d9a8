/*
 * Lays out texts on the left and figures on the right in a bordered box, from finished strings and
 * without state.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { useGround } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

export interface PostPurchaseProps {
  /** "Earned at" */
  overTitle?: string;
  /**
   * Null, undefined or empty leaves out the whole line, not just its words.
   */
  title?: string | null;
  /**
   * Already formatted, sign and currency included, as in "+ $3.20".
   */
  amount: string;
  amountColor?: string;
  /** Under the amount: what the member used or got with it. */
  notes?: readonly string[];
}

/** The box in a post that says what was earned, and where. */
export function PostPurchase({ overTitle, title, amount, amountColor, notes = [] }: PostPurchaseProps) {
  const { line, secondaryText, name } = useGround();
  const grey = { color: secondaryText };
  // Each note is its own key, so the notes of one post have to differ from each other.
  return (
    <View style={[styles.box, { borderColor: name === 'dark' ? line : RIM }]}>
      <View style={styles.texts}>
        <Text style={[typo.caption2, grey]}>{overTitle}</Text>
        {title ? (
          <Text numberOfLines={2} style={typo.title5}>
            {title}
          </Text>
        ) : null}
      </View>
      <View style={styles.figures}>
        <Text textColor={amountColor} style={typo.title4}>
          {amount}
        </Text>
        {notes.map((note) => (
          <Text key={note} style={[typo.caption3, grey]}>
            {note}
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * Declared below the component but read only when it renders, by which time the module has run.
 */
const RIM = colors.quarla.functional.black_400;

/**
 * Only `texts` may shrink: a long title wraps, up to two lines, before the amount loses room.
 */
const styles = StyleSheet.create({
  box: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    gap: size.fixed.small,
    padding: size.fixed.small,
    borderWidth: 1,
    borderRadius: 10,
  },
  texts: { flexShrink: 1, gap: 2 },
  figures: { alignItems: 'flex-end', gap: 2 },
});
