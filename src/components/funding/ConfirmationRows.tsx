/*
 * Provides the two pressable rows that the confirmation sheet puts under the funding button: one
 * for the backup method, one for a problem. The sheet shows the backup only while there is no
 * problem, so the two do not appear together. Neither keeps state or navigates; both report
 * presses to the sheet and take the colour mode from it.
 */
import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Chevron } from '@/components/icons/Chevron';
import { Label } from '@/components/labels/Label';
import { innerAction } from '@/components/lists/innerAction';
import { LiveRegion } from '@/components/primitives/LiveRegion';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import type { TransactionValidationError } from '@/hooks/funding/transactionValidations';
import type { PaymentMethod } from '@/store/records/funding';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const { black_100, black_350, black_400, infoYellow, white } = colors.quarla.functional;

interface BackupRowProps {
  /**
   * Its title and text are joined with a space, and an empty part is dropped first, so a method
   * with only a title leaves no trailing space.
   */
  method: PaymentMethod;
  darkMode: boolean;
  onPress: () => void;
}

/** What pays when the funding source does not. */
export const BackupRow = ({ method, darkMode, onPress }: BackupRowProps) => (
  <Touchable onPress={onPress} style={[styles.row, styles.backup]}>
    <View style={styles.texts}>
      <Text numberOfLines={1} style={[typo.p3, darkMode && { color: white }]}>
        {[method.title, method.text].filter(Boolean).join(' ')}
      </Text>
    </View>
    <Label size="label4" presentation="secondary" text="BACKUP" />
    <Chevron size={24} />
  </Touchable>
);

interface ProblemCardProps {
  problem: TransactionValidationError;
  darkMode: boolean;
  onPress: () => void;
  /** What the problem's further button does, if it has one. */
  onButtonPress: () => void;
}

/** What keeps the member from confirming, and the way to solve it. */
export function ProblemCard({ problem, darkMode, onPress, onButtonPress }: ProblemCardProps) {
  // The label doubles as the switch: without it there is neither an inner action nor a visible
  // button, and onButtonPress is not used.
  const { button } = problem;
  // The card's onPress follows the spread, so it holds whatever innerAction returns. The spoken
  // text joins what there is: "Limit reached" and "Try less" become "Limit reached. Try less",
  // while a message alone gets no leading dot.
  return (
    <Touchable
      {...(button && innerAction(button, onButtonPress))}
      onPress={onPress}
      style={[styles.row, styles.problem, darkMode && styles.darkProblem]}
    >
      <View style={styles.texts}>
        <LiveRegion says={[problem.title, problem.message].filter(Boolean).join('. ')} style={styles.told}>
          {!!problem.title && (
            <Text style={[typo.title5, darkMode && { color: white }]}>{problem.title}</Text>
          )}
          {!!problem.message && (
            <Text style={[typo.subtitle4, { color: darkMode ? black_350 : colors.secondaryText }]}>
              {problem.message}
            </Text>
          )}
        </LiveRegion>
        {button && (
          <View style={styles.button}>
            <RoundedButton size="button3" presentation="light" buttonText={button} onPress={onButtonPress} />
          </View>
        )}
      </View>
      <Chevron size={24} />
    </Touchable>
  );
}

/**
 * The gap of texts works only between its direct children. The live region wraps title and message
 * in a box of its own, so told has to repeat the 3. In the dark, darkProblem comes later in the
 * style array and replaces just the background; the border stays.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.extraSmall },
  texts: { flex: 1, gap: 3 },
  told: { gap: 3 },
  button: { marginTop: size.fixed.extraSmall },
  backup: { paddingHorizontal: size.fixed.small },
  problem: {
    padding: size.fixed.small,
    borderRadius: 15,
    borderWidth: 1,
    borderColor: black_400,
    backgroundColor: infoYellow,
  },
  darkProblem: { backgroundColor: black_100 },
});
