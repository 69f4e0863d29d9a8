/*
 * Closes a challenge page with a dividing rule and the terms in small, centred print.
 */
import { StyleSheet } from 'react-native';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

export function ChallengeTermsAndConditions({ termsAndConditions }: { termsAndConditions?: string | null }) {
  // The rule and the padding don't depend on the text, so they keep their place when the terms are
  // null.
  return (
    <>
      <RuleDivider size="lg" style={styles.rule} />
      <Text center style={styles.terms}>
        {termsAndConditions}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  rule: { marginTop: size.fixed.regular },
  terms: { ...typo.cardBody4, padding: size.fixed.regular, color: colors.quarla.functional.black_200 },
});
