/*
 * Draws a row of equally wide options with a knob behind the chosen one. The knob's place is local
 * state: it starts from the caller's index, moves at once on a press and moves again when the
 * caller passes a different index other than -1. A press is reported through onItemPress, and the
 * caller need not hand an index back for the knob to move.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { useGround } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';

export interface TabSwitchGroupProps<Value extends string | number> {
  /**
   * Each value serves as the React key of its option, so values must be unique within the list.
   */
  options?: readonly { label: string; value: Value }[];
  /** -1: not given. */
  selectedIndex?: number;
  /**
   * Read on the first render only, and only if selectedIndex is -1 then.
   */
  defaultIndex?: number;
  onItemPress?: (value: Value) => void;
  selectedTextColor?: string;
  selectedButtonColor?: string;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

const { black_150, black_200 } = colors.quarla.functional;
const chosenText = { light: black_150, dark: colors.white };
const gap = 3;

/** A segmented switch: a knob slides under the chosen option. */
export function TabSwitchGroup<Value extends string | number>({
  options = [{ label: 'Label', value: 'VALUE' as Value }],
  selectedIndex = -1,
  defaultIndex = 0,
  onItemPress,
  selectedTextColor,
  selectedButtonColor,
  height = 44,
  style,
}: TabSwitchGroupProps<Value>) {
  const ground = useGround();
  const restingText = ground.name === 'dark' ? ground.secondaryText : black_200;
  const [knob, setKnob] = useState(selectedIndex === -1 ? defaultIndex : selectedIndex);
  const [followedIndex, setFollowedIndex] = useState(selectedIndex);
  // Setting state during render makes React render again before it shows the result, so the knob
  // is not first drawn at the old index. The comparison is with the last index given, not with the
  // knob: it ends the repetition, and a press survives re-renders with an unchanged index. A
  // change to -1 leaves the knob where it stands.
  if (selectedIndex !== followedIndex) {
    setFollowedIndex(selectedIndex);
    if (selectedIndex !== -1) setKnob(selectedIndex);
  }

  // Percent of the track that one option takes: four options give 25, so knob 2 stands at left
  // 50%.
  const share = 100 / options.length;
  return (
    <View
      accessibilityRole="tablist"
      style={[styles.frame, { height, borderRadius: height / 2, backgroundColor: ground.panel }, style]}
    >
      <View style={styles.track}>
        <Animated.View
          style={[
            styles.knob,
            {
              width: `${share}%`,
              left: `${knob * share}%`,
              backgroundColor: selectedButtonColor ?? ground.raised,
            },
            { borderRadius: height / 2, transitionProperty: 'left', transitionDuration: 200 },
          ]}
        />
        {options.map(({ label, value }, index) => (
          <Touchable
            key={value}
            accessibilityRole="tab"
            accessibilityState={{ selected: index === knob }}
            activeOpacity={1}
            onPress={() => {
              setKnob(index);
              onItemPress?.(value);
            }}
            style={styles.option}
          >
            <Text
              textColor={index === knob ? (selectedTextColor ?? chosenText[ground.name]) : restingText}
              style={typo.button3}
            >
              {label}
            </Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', padding: gap },
  track: { ...layout.row.init, flex: 1 },
  knob: { position: 'absolute', top: 0, bottom: 0 },
  option: { ...layout.center, flex: 1 },
});
