import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import { Label } from '../labels/Label';
import { Text } from '../primitives/Text';
import { PartyTimeLeft } from './PartyTimeLeft';

const { black_100, red, white } = colors.quarla.functional;

/** Lies on a party's picture: white for a date, dark for what needs attention. */
export function PartyChip({
  text,
  isDark = false,
  color = isDark ? white : black_100,
  children,
}: {
  text?: string;
  isDark?: boolean;
  color?: string;
  /** In place of the text. */
  children?: ReactNode;
}) {
  return (
    <Label presentation="dynamic" size="label3" backgroundColor={isDark ? black_100 : white}>
      {children ?? <Text style={[styles.text, { color }]}>{text}</Text>}
    </Label>
  );
}

export const LiveChip = () => <PartyChip isDark color={red} text="LIVE NOW" />;

/** Counts down to the end, and up again from there. */
export const EndChipTime = ({ endDate }: { endDate: string | null }) => (
  <PartyTimeLeft endDate={endDate} textStyle={[styles.text, styles.dark]} />
);

export const chipText = { ...typo.label4, textTransform: 'uppercase' } as const;

const styles = StyleSheet.create({
  text: chipText,
  dark: { color: black_100 },
});
