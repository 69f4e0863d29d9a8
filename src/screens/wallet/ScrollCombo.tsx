/*
 * Draws a horizontal row of chips and keeps the selected one in view. Each chip and the row report
 * their layout into refs, and scrolling updates the row's offset there, so measuring and scrolling
 * cause no render. A press only calls `onSelect`; the row moves once the parent passes the new
 * `selected` back.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { size } from '@/theme/size';

export interface ScrollComboProps<Value extends string> {
  /**
   * Labels are the React keys and values are the keys of the measured places, so neither may
   * repeat.
   */
  list: readonly { label: string; value: Value }[];
  selected: Value;
  onSelect: (value: Value) => void;
}

interface Span {
  x: number;
  width: number;
}

const MARGIN = size.fixed.regular;

/** One of several values, as chips in a row that shows the chosen one. */
export function ScrollCombo<Value extends string>({ list, selected, onSelect }: ScrollComboProps<Value>) {
  const row = useRef<ScrollViewInstance>(null);
  const chips = useRef(new Map<Value, Span>());
  const shown = useRef<Span>({ x: 0, width: 0 });

  /** A chip under the finger stays where it is. */
  function showChosen(animated: boolean): void {
    const chip = chips.current.get(selected);
    const { x, width } = shown.current;
    // With the row at 100 and 300 wide, a chip from 120 to 200 stays put, while one from 350 to
    // 430 passes the edge at 400 and is scrolled to. An unmeasured chip or row ends it here.
    if (!chip || !width || (chip.x >= x && chip.x + chip.width <= x + width)) return;
    // The margin leaves a gap before the chip, and the clamp keeps the first chip from asking for
    // a negative offset.
    row.current?.scrollTo({ x: Math.max(0, chip.x - MARGIN), animated });
  }
  useEffect(() => showChosen(true), [selected]);

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        shown.current.x = nativeEvent.contentOffset.x;
      }}
      onLayout={({ nativeEvent }) => {
        shown.current.width = nativeEvent.layout.width;
        showChosen(false);
      }}
    >
      {list.map(({ label, value }) => (
        <View
          key={label}
          onLayout={({ nativeEvent }) => {
            chips.current.set(value, nativeEvent.layout);
            // Nobody knows whether the row or its chips hear of their places first.
            if (value === selected) showChosen(false);
          }}
        >
          <RoundedButton
            buttonText={label}
            size="button3"
            presentation={value === selected ? 'heavy' : 'light'}
            accessibilityState={{ selected: value === selected }}
            onPress={() => onSelect(value)}
          />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: size.fixed.extraSmall, paddingHorizontal: MARGIN },
});
