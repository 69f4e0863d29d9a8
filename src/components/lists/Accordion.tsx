/*
 * Draws a titled row with a round button that folds the body in and out, closed off by a divider.
 * The open flag lives in each Accordion, so opening one leaves its neighbours as they are, and a
 * fresh mount starts closed. Only the button toggles; the title beside it is plain text.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonSize, CircleButton } from '@/components/buttons/CircleButton';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { icons } from '@/components/icons/icons';
import { Collapse } from '@/components/panels/Collapse';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/**
 * The title is also the accessibility label of the button, whose only content is an arrow, so it
 * has to make sense when read alone.
 */
export interface AccordionItem {
  title: string;
  /** A text, which may hold texts that can be pressed. */
  body: ReactNode;
}

/** A question whose answer unfolds under it. */
export function Accordion({ item: { title, body } }: { item: AccordionItem }) {
  const [isOpen, setIsOpen] = useState(false);
  const Chevron = isOpen ? icons.navigation.ChevronUp : icons.navigation.ChevronDown;
  return (
    <View>
      <View style={styles.row}>
        <Text style={[typo.title5, styles.text]}>{title}</Text>
        <CircleButton
          size={ButtonSize.md}
          hasBackground
          accessibilityLabel={title}
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
        >
          <Chevron color={colors.quarla.functional.black_100} />
        </CircleButton>
      </View>
      <Collapse collapsed={!isOpen}>
        <Text
          textColor={colors.quarla.functional.black_150}
          style={[typo.cardBody1, styles.text, styles.body]}
        >
          {body}
        </Text>
      </Collapse>
      <RuleDivider size="sm" />
    </View>
  );
}

/**
 * The shared width of 81% leaves the button its room beside the title and lets the body wrap at
 * the same width.
 */
const styles = StyleSheet.create({
  row: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    paddingVertical: size.fixed.small,
  },
  text: { width: '81%' },
  body: { paddingBottom: size.fixed.small },
});
