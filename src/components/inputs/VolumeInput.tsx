/*
 * Moves a number up and down with two buttons, either by a fixed `step` or along a given list. One
 * state, `place`, serves both ways, and `current` turns it into the number that is shown,
 * announced and reported through `setValue`. `canMove` decides whether a press counts and also
 * whether a button is disabled, so the two follow the same bounds.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useTypedAnnouncement } from '@/hooks/generic/useAnnouncement';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';

export interface VolumeInputProps {
  /** The value at the start. Later changes are not followed. */
  value?: number;
  /**
   * Holds for counting down, not for a walk through `steps`. A starting `value` below it is not
   * corrected.
   */
  minValue?: number;
  /** Absent or 0: no upper bound. */
  maxValue?: number;
  step?: number;
  /** Walks through these values instead of counting. */
  steps?: readonly number[];
  prefix?: string;
  sufix?: string;
  color?: string;
  textStyle?: StyleProp<TextStyle>;
  /** Also called with the starting value, when the control first shows. */
  setValue?: (value: number) => void;
}

const noSteps: readonly number[] = [];

/** A minus and a plus around a value. */
export function VolumeInput({
  value = 0,
  minValue = 0,
  maxValue = 0,
  step = 1,
  steps = noSteps,
  prefix = '',
  sufix = '',
  color = colors.primary.color1,
  textStyle,
  setValue,
}: VolumeInputProps) {
  // `steps` must not change between empty and filled while the control is shown, since `place`
  // keeps its number: a count of 5 would then be read as position 5.
  const isWalking = steps.length > 0;
  // The position in the list while it walks, else the value itself.
  const [place, setPlace] = useState(() => (isWalking ? Math.max(0, steps.indexOf(value)) : value));
  // With steps 10, 25 and 50, a `value` of 25 starts at position 1, and one that is not in the
  // list starts at position 0, which is 10. If the list becomes shorter than the position, 0 is
  // shown.
  const current = isWalking ? (steps[place] ?? 0) : place;

  function canMove(from: number, direction: 1 | -1) {
    // `in` asks whether the array has that index: for three steps neither 3 nor -1 exists, which
    // stops the walk at both ends.
    if (isWalking) return from + direction in steps;
    // A step that would go past a bound is refused, not shortened: at 8, with a step of 5 and a
    // maximum of 10, the value stays 8.
    return direction === 1 ? !maxValue || from + step <= maxValue : from - step >= minValue;
  }
  // The check is made again on the latest place, so two presses before the next render cannot pass
  // a bound that the button has yet to show.
  const move = (direction: 1 | -1) =>
    setPlace((from) => (canMove(from, direction) ? from + direction * (isWalking ? 1 : step) : from));

  // A refused move leaves `current` as it was and reports nothing, and neither does a new
  // `setValue` function.
  useEffect(() => {
    setValue?.(current);
  }, [current]);

  const text = `${prefix}${current}${sufix}`;
  useTypedAnnouncement(text);

  const button = (direction: 1 | -1) => (
    <StepButton
      icon={direction === 1 ? 'plus' : 'minus'}
      disabled={!canMove(place, direction)}
      onPress={() => move(direction)}
    />
  );
  return (
    <View style={styles.pill}>
      {button(-1)}
      <Text style={[typo.h5, { color }, textStyle]} accessibilityLiveRegion="polite">
        {text}
      </Text>
      {button(1)}
    </View>
  );
}

function StepButton({
  icon,
  disabled,
  onPress,
}: {
  icon: 'plus' | 'minus';
  disabled: boolean;
  onPress: () => void;
}) {
  return (
    <Touchable
      accessibilityLabel={icon === 'plus' ? 'More' : 'Less'}
      disabled={disabled}
      onPress={onPress}
      hitSlop={10}
      style={[styles.button, disabled && styles.disabled]}
    >
      <Icon type="Feather" name={icon} size={14} color={colors.gray.medium} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    height: 43,
    borderRadius: 21.5,
    backgroundColor: colors.black_500,
    paddingHorizontal: 10,
  },
  button: {
    ...layout.center,
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: colors.gray.medium,
  },
  disabled: { opacity: 0.3 },
});
