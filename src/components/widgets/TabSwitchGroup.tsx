import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';

export interface TabSwitchGroupProps<Value extends string | number> {
  options?: readonly { label: string; value: Value }[];
  /** -1: not given. */
  selectedIndex?: number;
  defaultIndex?: number;
  onItemPress?: (value: Value) => void;
  selectedTextColor?: string;
  selectedButtonColor?: string;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

const { black_150, black_200, black_500, white } = colors.quarla.functional;
const gap = 3;

/** A segmented switch: a knob slides under the chosen option. */
export function TabSwitchGroup<Value extends string | number>({
  options = [{ label: 'Label', value: 'VALUE' as Value }],
  selectedIndex = -1,
  defaultIndex = 0,
  onItemPress,
  selectedTextColor = black_150,
  selectedButtonColor = white,
  height = 44,
  style,
}: TabSwitchGroupProps<Value>) {
  const [knob, setKnob] = useState(selectedIndex === -1 ? defaultIndex : selectedIndex);
  const [followedIndex, setFollowedIndex] = useState(selectedIndex);
  if (selectedIndex !== followedIndex) {
    setFollowedIndex(selectedIndex);
    if (selectedIndex !== -1) setKnob(selectedIndex);
  }

  const share = 100 / options.length;
  return (
    <View accessibilityRole="tablist" style={[styles.frame, { height, borderRadius: height / 2 }, style]}>
      <View style={styles.track}>
        <Animated.View
          style={[
            styles.knob,
            { width: `${share}%`, left: `${knob * share}%`, backgroundColor: selectedButtonColor },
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
            <Text style={[typo.button3, { color: index === knob ? selectedTextColor : black_200 }]}>
              {label}
            </Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', padding: gap, backgroundColor: black_500 },
  track: { ...layout.row.init, flex: 1 },
  knob: { position: 'absolute', top: 0, bottom: 0 },
  option: { ...layout.center, flex: 1 },
});
