/*
 * Renders a pressable row with a title and, when a source is given, its name and note beneath in a
 * secondary colour. The name joins the source's title and text and skips whichever is missing, so
 * no stray blank is left over. Everything comes in through props, and the caller's onPress decides
 * where the row leads.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Chevron } from '@/components/icons/Chevron';
import { Row } from '@/components/lists/Row';
import { AccountName } from '@/components/primitives/AccountName';
import { Text } from '@/components/primitives/Text';
import type { PaymentMethod } from '@/store/records/funding';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface Props {
  title: string;
  /**
   * Left out, the row shows its title alone, and a note is dropped too, since it is part of the
   * name's line.
   */
  source?: PaymentMethod;
  /** Behind the source's name. */
  note?: string;
  /** In place of the chevron. */
  right?: ReactNode;
  onPress: () => void;
}

/** A role among the member's funding sources, and who plays it. */
export const PreferenceRow = ({ title, source, note, right, onPress }: Props) => (
  <Row accessibilityRole="button" containerStyle={styles.row} right={right ?? <Chevron />} onPress={onPress}>
    <Text style={typo.title5}>{title}</Text>
    {source && (
      <AccountName
        name={[source.title, source.text].filter(Boolean).join(' ')}
        after={note && ` ${note}`}
        style={styles.source}
      />
    )}
  </Row>
);

const styles = StyleSheet.create({
  row: { minHeight: 64, gap: size.fixed.small, paddingVertical: size.fixed.small },
  source: { ...typo.subtitle4, color: colors.secondaryText, marginTop: 3 },
});
