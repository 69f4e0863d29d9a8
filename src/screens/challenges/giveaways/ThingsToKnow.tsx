/*
 * Lists common questions about the giveaway, each as an accordion, followed by the question of
 * eligibility. That last answer holds a link which sets hasTerms. The flag shows the terms in a
 * web view over the same screen, and closing the web view clears it again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Accordion, type AccordionItem } from '@/components/lists/Accordion';
import { Text } from '@/components/primitives/Text';
import { ZeltoWebView } from '@/components/web/ZeltoWebView';
import { settings } from '@/constants/settings';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/**
 * Plain texts that need nothing from the component, so they are built once. The titles also serve
 * as React keys below and must stay unique, the eligibility title included.
 */
const questions: AccordionItem[] = [
  {
    title: 'How do I get more entries?',
    body: 'Each time you open the Zelto app, you’ll receive entries to the Zelto monthly giveaway, up to 3 times a day. Level up your rewards status to multiply your daily entries.',
  },
  {
    title: 'When do my daily entries reset?',
    body: 'Your daily entries counter resets every day at 12:00am EST.',
  },
  {
    title: 'When will the winner be announced?',
    body: "Our giveaways are once per month.  We'll announce the winner in the first week of each following month.",
  },
];

export function ThingsToKnow() {
  const [hasTerms, setHasTerms] = useState(false);
  const terms = (
    <Text key="terms" role="link" onPress={() => setHasTerms(true)} style={styles.link}>
      Terms & Conditions.
    </Text>
  );
  // Built during render because its link calls setHasTerms. The body is an array of text and
  // element, which is why the link carries a key of its own.
  const eligibility: AccordionItem = {
    title: 'Who is eligible to win?',
    body: [
      'You must live in the 50 US States + Puerto Rico and be over the age of 18 at the beginning of the current month. For additional details on eligibility, see the ',
      terms,
    ],
  };
  // The keys do not change when hasTerms does, so opening or closing the terms keeps the same
  // accordions mounted.
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={typo.h6}>
        Things to know
      </Text>
      {[...questions, eligibility].map((item) => (
        <Accordion key={item.title} item={item} />
      ))}
      <ZeltoWebView
        url={`${settings.siteHost}/giveawayterms/`}
        visible={hasTerms}
        close={() => setHasTerms(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: size.fixed.extraSmall, padding: size.fixed.regular, paddingVertical: size.fixed.large },
  link: { ...typo.cardBody1, color: colors.quarla.functional.black_150, textDecorationLine: 'underline' },
});
