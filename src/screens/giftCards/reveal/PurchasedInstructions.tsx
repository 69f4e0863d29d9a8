/*
 * Draws a row of tabs, one for each channel, and the instructions of the chosen one below. The
 * choice is kept as an index into the list, so a press stores the tab's place and the next render
 * looks the instruction up by it. The block below gets its data from here and holds no choice of
 * its own.
 */
import type { UsageInstruction } from '@zelto/backend-constants/giftCardAnswer';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { Divider } from '@/components/dividers/Divider';
import { PageContainer } from '@/components/page/PageContainer';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { PurchasedInstructionsBlock } from './PurchasedInstructionsBlock';

/** A tab that is cut off tells that there are more. */
const MOST_WHOLE_TABS = 3.5;

/** How the card is used, for each place where it can be. */
export function PurchasedInstructions({ instructions }: { instructions: UsageInstruction[] }) {
  // Follows the window, so the tabs get a new width when the phone is turned.
  const { width } = useWindowDimensions();
  const [selected, setSelected] = useState(0);
  // Has to stay below the hooks, because React needs the same hooks in the same order at every
  // render.
  if (instructions.length === 0) return null;

  // Up to three tabs share the width evenly. On a window 390 wide, three get 130 each, while four
  // get 390 / 3.5, about 111, and so run past the edge.
  const tabWidth = width / (instructions.length < 4 ? instructions.length : MOST_WHOLE_TABS);
  // May be undefined if a later list is shorter than the chosen index; the tabs then stand without
  // a block.
  const shown = instructions[selected];
  return (
    <>
      <Divider reset borderType={7} />
      <PageContainer verticalSpacingType="small">
        <Text accessibilityRole="header" style={typo.title4}>
          Usage Instructions
        </Text>
      </PageContainer>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} accessibilityRole="tablist">
        {instructions.map(({ channel }, index) => (
          <Touchable
            // biome-ignore lint/suspicious/noArrayIndexKey: the chosen one is known by its place, and two may share a name.
            key={`${index}-${channel}`}
            accessibilityRole="tab"
            accessibilityState={{ selected: index === selected }}
            onPress={() => setSelected(index)}
            style={[styles.tab, { width: tabWidth }, index === selected && styles.selected]}
          >
            <Text
              numberOfLines={1}
              style={[typo.cardTitle2, { color: index === selected ? black_100 : black_200 }]}
            >
              {channel}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
      {shown ? <PurchasedInstructionsBlock instruction={shown} /> : null}
    </>
  );
}

/**
 * Used in the component above all the same, since that runs after the module has been read to its
 * end.
 */
const { black_100, black_200 } = colors.quarla.functional;

/**
 * Unselected tabs have a border of the same thickness, so a choice changes its colour and moves
 * nothing.
 */
const styles = StyleSheet.create({
  tab: {
    ...layout.center,
    paddingVertical: size.fixed.extraSmall,
    paddingHorizontal: 5,
    borderBottomWidth: 3,
    borderBottomColor: colors.black_500,
  },
  selected: { borderBottomColor: black_100 },
});
