/*
 * Shows a line that opens a drawer with the disclosures about earnings. The drawer is driven
 * through its ref: a tap on the line calls `show`, and the button inside calls `hide`. Whether it
 * is open is not kept here, so nothing in this code has to be kept in step with it. The goal form
 * and the graph page both place this component.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { ZeltoDrawerModal, type ZeltoDrawerModalHandle } from '@/components/modals/ZeltoDrawerModal';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { ShadowIcon } from '@/components/widgets/ShadowIcon';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { setGoalLayout } from './setGoalLayout';

/** What has to be said wherever the app speaks of earnings to come. */
const disclosures = [
  'Statements about earnings and income by the company, its advertisers and its sponsors are estimates only. There is no guarantee that your network will grow or that you will earn any income. You accept that results differ from one person to another.',
  'Your results depend on your capacity, experience, expertise and desire. Success is not guaranteed. Testimonials and examples are exceptional results and do not represent the average purchaser.',
  'Past earnings may not be repeated, and future results are not guaranteed. Unforeseen business and internet risks may reduce your results. The company is not responsible for your actions.',
  'Your use of the company’s information, products and services rests on your own due diligence. The company, its advertisers and its sponsors are not liable for the success or failure of your business.',
];

/**
 * The fragment adds no view of its own, so the gap of the surrounding layout, such as the goal
 * form's footer, applies to the line directly.
 */
export function SetGoalDisclousures() {
  // Null until the drawer is mounted and again after it is gone; the optional calls then do
  // nothing instead of throwing.
  const drawer = useRef<ZeltoDrawerModalHandle>(null);
  return (
    <>
      <Touchable onPress={() => drawer.current?.show()} style={styles.opener}>
        <ShadowIcon />
        <Text textColor={colors.black_300} style={typo.cardBody3}>
          Important disclosures
        </Text>
      </Touchable>
      <ZeltoDrawerModal
        ref={drawer}
        aria-label="Important disclosures"
        height="90%"
        swipeArea={10}
        contentComponent={<SetGoalDisclousureText close={() => drawer.current?.hide()} />}
      />
    </>
  );
}

/**
 * Gets a function instead of the ref, so it depends on nothing of the drawer but a way to close
 * it. The button sits below the scroll view and stays in reach however long the text is. Pressing
 * it closes the drawer and records nothing. The paragraphs serve as their own keys, so no two may
 * be the same.
 */
function SetGoalDisclousureText({ close }: { close: () => void }) {
  return (
    <View style={styles.text}>
      <ScrollView contentContainerStyle={styles.paragraphs}>
        <Text center accessibilityRole="header" style={typo.title2}>
          Important disclosures
        </Text>
        {disclosures.map((paragraph) => (
          <Text key={paragraph} style={typo.cardBody1}>
            {paragraph}
          </Text>
        ))}
      </ScrollView>
      <Button title="I Understand" onPress={close} />
    </View>
  );
}

/**
 * `flex: 1` lets the column take the height that the drawer gives it, which leaves the scroll view
 * the room above the button.
 */
const styles = StyleSheet.create({
  opener: { ...layout.row.init, ...layout.center, gap: 8, paddingVertical: size.fixed.extraSmall },
  text: {
    flex: 1,
    gap: size.fixed.small,
    paddingTop: size.fixed.large,
    paddingBottom: size.fixed.small,
    paddingHorizontal: setGoalLayout.contentHorizontalPadding,
  },
  paragraphs: { gap: size.fixed.small },
});
