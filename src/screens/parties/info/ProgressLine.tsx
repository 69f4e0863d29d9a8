import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';

/** A check for what is reached, a lock for what is not. */
export const ReachedIcon = ({ isReached }: { isReached: boolean }) => (
  <Icon
    type="Feather"
    name={isReached ? 'check' : 'lock'}
    size={15}
    color={isReached ? colors.partyGold : colors.black_300}
  />
);

interface ProgressLineProps {
  isReached: boolean;
  text: string;
  /** What it is still wanted for. */
  purpose?: string;
}

export const ProgressLine = ({ isReached, text, purpose }: ProgressLineProps) => (
  <View style={styles.line}>
    <ReachedIcon isReached={isReached} />
    <Text style={styles.text}>
      {text}
      {!!purpose && <Text style={styles.quiet}>{` ${purpose}`}</Text>}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  line: { ...layout.row.init, ...layout.row.vCenter, gap: 4 },
  text: { ...typo.cardBody2, flex: 1 },
  quiet: { color: colors.secondaryText },
});
