/*
 * Shows a fixed list of questions with their answers above a button that calls the close function
 * it was given. It keeps no state of its own, so the page that owns the sheet decides whether it
 * is visible.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Divider } from '@/components/dividers/Divider';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/**
 * The order here is the order on screen. The question text is also the React key of its entry, so
 * no two entries may ask the same thing.
 */
const questions: [question: string, answer: string][] = [
  [
    'What is my backup payment for?',
    'Until the bank transfer clears, we place a temporary hold on a verified bank card. ',
  ],
  [
    'How long does it take for my payment to clear?',
    'Depending on your bank, it normally takes 3-7 business days. ',
  ],
  [
    'How many times am I charged?',
    'At the end of the process you will only be charged one time. However, for a period of time you may see two charges.',
  ],
  [
    'When will the temporary hold disappear?',
    'The hold is lifted as soon as your bank payment clears. However, depending on your bank, it may take a while for the charge to drop off your bank statement.  ',
  ],
];

/** What members ask about the card behind a bank payment. */
export function VerifyBackupPaymentMethodModal({ close }: { close: () => void }) {
  // The divider is drawn above each entry but the first, so the four entries have three dividers
  // and none at the outer edges.
  return (
    <View style={styles.sheet}>
      {questions.map(([question, answer], index) => (
        <View key={question}>
          {index > 0 && <Divider />}
          <Text accessibilityRole="header" style={typo.title4}>
            {question}
          </Text>
          <Text style={styles.answer}>{answer}</Text>
        </View>
      ))}
      <View style={styles.button}>
        <Button theme="primary3" title="Ok, Got it" onPress={close} />
      </View>
    </View>
  );
}

/**
 * The colour comes after the spread of typo.p3 so that it wins over one the text style may bring
 * along.
 */
const styles = StyleSheet.create({
  sheet: { padding: size.fixed.regular },
  answer: { ...typo.p3, marginTop: 5, color: colors.secondaryText },
  button: { marginTop: 44 },
});
