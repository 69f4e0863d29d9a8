import { LinearGradient } from 'expo-linear-gradient';
import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { Platform, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';
import { sliderAccess } from './sliderAccess';

interface Props {
  label: string;
  values: readonly string[];
  /** The position of the value in the middle. */
  selected: number;
  onSelect: (position: number) => void;
}

const ROW_HEIGHT = 40;
/** Above and below the selected value. */
const NEIGHBOURS = 2;

/** What the keys for a page go on by. */
const PAGE = 10;

/** Values on a wheel: turned with a finger, or tapped. */
export function Wheel({ label, values, selected, onSelect }: Props) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  // While a finger turns the wheel, the wheel leads and must not be turned back.
  const position = useRef(-1);

  // At once: on its way, an animation would report every value that it passes as chosen.
  const turnTo = (target: number) => {
    position.current = target;
    list.current?.scrollTo({ y: target * ROW_HEIGHT, animated: false });
  };
  // Before the next value that passes is reported: the wheel would jump back to this one.
  useLayoutEffect(() => {
    if (position.current !== selected) turnTo(selected);
  }, [selected]);

  const select = (target: number) => {
    if (target >= 0 && target < values.length) onSelect(target);
  };

  return (
    <View
      {...sliderAccess(selected, select, {
        // The later values stand further down.
        ArrowUp: selected - 1,
        ArrowLeft: selected - 1,
        ArrowDown: selected + 1,
        ArrowRight: selected + 1,
        PageUp: Math.max(0, selected - PAGE),
        PageDown: Math.min(values.length - 1, selected + PAGE),
        Home: 0,
        End: values.length - 1,
      })}
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={values.length - 1}
      aria-valuenow={selected}
      aria-valuetext={values[selected]}
      style={styles.wheel}
    >
      <View style={styles.band} />
      <ScrollView
        ref={list}
        {...silent}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW_HEIGHT}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onLayout={() => turnTo(selected)}
        onScroll={({ nativeEvent }) => {
          const reached = Math.round(nativeEvent.contentOffset.y / ROW_HEIGHT);
          if (reached === position.current || !values[reached]) return;
          position.current = reached;
          onSelect(reached);
        }}
        style={snapping}
        contentContainerStyle={styles.values}
      >
        {values.map((value, index) => (
          <Text key={value} center onPress={() => select(index)} style={styles.value}>
            {value}
          </Text>
        ))}
      </ScrollView>
      <LinearGradient colors={fade} pointerEvents="none" style={[styles.fade, { top: 0 }]} />
      <LinearGradient colors={[fade[1], fade[0]]} pointerEvents="none" style={[styles.fade, { bottom: 0 }]} />
    </View>
  );
}

/** The slider speaks for its list, whose values Android and browsers would read one by one as well. */
const silent: object = Platform.select({
  web: { 'aria-hidden': true, tabIndex: -1 },
  default: { accessibilityElementsHidden: true, importantForAccessibility: 'no-hide-descendants' },
});

const fade = [colors.white, colors.quarla.functional.white_transparent] as const;

// Browsers do not know `snapToInterval`.
const snapping = Platform.select({ web: { scrollSnapType: 'y mandatory' } as ViewStyle });
const snapPoint = Platform.select({ web: { scrollSnapAlign: 'center' } as ViewStyle });

const styles = StyleSheet.create({
  wheel: { flex: 1, height: ROW_HEIGHT * (2 * NEIGHBOURS + 1) },
  band: {
    ...layout.absolute,
    top: ROW_HEIGHT * NEIGHBOURS,
    bottom: ROW_HEIGHT * NEIGHBOURS,
    backgroundColor: colors.quarla.functional.black_500,
  },
  values: { paddingVertical: ROW_HEIGHT * NEIGHBOURS },
  value: { ...typo.subtitle1, height: ROW_HEIGHT, lineHeight: ROW_HEIGHT, ...snapPoint },
  fade: { position: 'absolute', left: 0, right: 0, height: ROW_HEIGHT * NEIGHBOURS },
});
