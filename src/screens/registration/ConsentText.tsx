/*
 * Lays out the agreement as one scrolling text: the signature notice, the registration notice,
 * then the program terms one after another.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { programTerms, registrationNotice, signatureNotice } from './agreementTexts';

/** All that a new member agrees to. */
export function ConsentText() {
  // The terms are nested `Text` elements that flow on inline, so line breaks have to be written
  // into the strings. Headings double as React keys and must therefore differ from one another.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Text center accessibilityRole="header" style={typo.h6}>
        Electronic Agreement
      </Text>
      <Text style={styles.text}>
        {signatureNotice}
        {'\n\n'}
        <Text style={styles.heading}>Registration</Text>
        {`\n${registrationNotice}\n\n`}
        {programTerms.map(([heading, terms]) => (
          <Text key={heading} style={styles.text}>
            <Text style={styles.heading}>{heading}</Text>
            {` ${terms} `}
          </Text>
        ))}
      </Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: size.fixed.regular, padding: size.fixed.regular },
  text: { ...typo.p5, color: colors.quarla.functional.black_150 },
  heading: typo.p5Bold,
});
