/*
 * Turns a list of amounts into a sideways row of buttons and reports the chosen one to the parent.
 * Amounts outside the limits stay visible but disabled, so the row keeps its shape when the limits
 * change. A fade lies over each end of the row.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { FlatList, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { formatCurrency } from '@/utils/money';

export interface NumPadQuickTabsProps {
  /**
   * Gets the bare number as text, such as '1000', without the prefix or the formatting of the
   * button's title.
   */
  onPress: (amount: string) => void;
  /**
   * Each amount is also its key in the list, so none may occur twice.
   */
  denominations?: number[];
  prefix?: string;
  /** The lowest and the highest amount that may be chosen, both included. */
  limits?: [lowest: number, highest: number];
  tabContainerStyle?: StyleProp<ViewStyle>;
  tabTextStyle?: StyleProp<TextStyle>;
  listContentStyle?: StyleProp<ViewStyle>;
}

const usualAmounts = [25, 50, 100, 250, 500, 1000];
/**
 * Without limits, no amount from 0 upwards is disabled.
 */
const noLimits: [number, number] = [0, Number.POSITIVE_INFINITY];

/** Amounts to choose with one tap, in a row that scrolls sideways. */
export function NumPadQuickTabs({
  onPress,
  denominations = usualAmounts,
  prefix,
  limits: [lowest, highest] = noLimits,
  tabContainerStyle,
  tabTextStyle,
  listContentStyle,
}: NumPadQuickTabsProps) {
  // With limits of 50 and 500, the usual amounts 25 and 1000 are disabled while 50 and 500 can be
  // pressed. Filtering the title's parts keeps a missing prefix from leaving a space before the
  // amount.
  return (
    <View>
      <FlatList
        horizontal
        data={denominations}
        keyExtractor={String}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.list, listContentStyle]}
        renderItem={({ item: amount }) => (
          <Button
            outline
            widthAuto
            theme="primary2"
            title={[prefix, formatCurrency(amount, 0)].filter(Boolean).join(' ')}
            disabled={amount < lowest || amount > highest}
            onPress={() => onPress(String(amount))}
            containerStyle={tabContainerStyle}
            textStyle={tabTextStyle}
          />
        )}
      />
      <EdgeFade side="left" />
      <EdgeFade side="right" />
    </View>
  );
}

function EdgeFade({ side }: { side: 'left' | 'right' }) {
  const { white, white_transparent } = colors.quarla.functional;
  // The fade lies over the buttons, so it must let touches through to them. Its colours run from
  // left to right, hence the swapped order: the white end is at the outer edge on both sides.
  return (
    <LinearGradient
      pointerEvents="none"
      style={[styles.fade, { [side]: 0 }]}
      colors={side === 'left' ? [white, white_transparent] : [white_transparent, white]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
    />
  );
}

/**
 * The fade is as wide as the list's own padding, so with that padding the first button is clear of
 * it until the row is scrolled.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: size.fixed.regular, gap: size.fixed.extraSmall },
  fade: { position: 'absolute', top: 0, bottom: 0, width: size.fixed.regular },
});
