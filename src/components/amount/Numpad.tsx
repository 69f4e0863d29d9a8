import { useEffect, useReducer, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { replayPrivate } from '@/components/replayPrivacy';
import { forgetEntry, noteEntry } from '@/hooks/app/useUnfinished';
import { useSteady } from '@/hooks/generic/useSteady';
import { colors } from '@/theme/colors';
import { scaleHeight, scaleWidth } from '@/theme/scale';
import { isExtraSmall } from '@/theme/size';
import { typo } from '@/theme/typo';
import { amountAfterKey, type NumpadKey } from './amountText';

export interface NumpadProps {
  /** Called with the whole new amount after every accepted key. */
  onPress: (value: string, isDelete: boolean) => void;
  defaultInput?: string;
  /**
   * The amount that the screen accepts. The pad always goes on from it, so a screen refuses a key by keeping its
   * amount and corrects one by showing another. Adopt the reported amount while `onPress` runs: by the next
   * drawing, an amount that is not in here has been refused.
   */
  externalInput?: { input: string };
  /** In its place, from a screen that can tell at any moment what a key changes: then no key draws the pad anew. */
  latestInput?: (key: NumpadKey) => string;
  maxCharacters?: number;
  stripLeadingZero?: boolean;
  noDecimalPlace?: boolean;
  disabled?: boolean;
  darkMode?: boolean;
}

const rows: NumpadKey[][] = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
  ['.', '0', 'delete'],
];

const spokenNames: Partial<Record<NumpadKey, string>> = { '.': 'Decimal point', delete: 'Delete' };

export function Numpad({
  onPress,
  defaultInput = '0',
  externalInput,
  latestInput,
  maxCharacters,
  stripLeadingZero = true,
  noDecimalPlace = false,
  disabled = false,
  darkMode = false,
}: NumpadProps) {
  // Not state: the pad draws no amount, and a second key may come before the first one has been drawn.
  const text = useRef(externalInput?.input ?? defaultInput);
  const [, redraw] = useReducer((drawings: number) => drawings + 1, 0);

  useEffect(() => {
    text.current = defaultInput;
  }, [defaultInput]);

  useEffect(() => {
    if (externalInput) text.current = externalInput.input;
  });

  // The same at every drawing: an answer that changes the limits does not draw the twelve keys anew.
  const press = useSteady((key: NumpadKey) => {
    const input = latestInput?.(key) ?? text.current;
    const next = amountAfterKey(input, key, { defaultInput, maxCharacters, stripLeadingZero });
    if (next === undefined) return;
    if (next === defaultInput) forgetEntry();
    else noteEntry();
    text.current = next;
    onPress(next, key === 'delete');
    // A screen that refuses the amount may not draw again; the pad does, and returns to the screen's amount.
    if (!latestInput) redraw();
  });

  const look = darkMode ? darkLook : lightLook;
  return (
    // The pad also takes the digits of a social security number, so no replay may show which keys were pressed.
    <View {...replayPrivate}>
      {rows.map((row) => (
        <View key={row.join('')} style={[styles.row, look.row]}>
          {row.map((key) =>
            key === '.' && noDecimalPlace ? (
              <View key={key} style={[styles.face, look.blank]} />
            ) : (
              <Touchable
                key={key}
                style={styles.key}
                activeOpacity={0.4}
                disabled={disabled}
                onPress={() => press(key)}
                accessibilityLabel={spokenNames[key] ?? key}
              >
                <View style={[styles.face, look.face]}>
                  {key === 'delete' ? (
                    <Icon type="AntDesign" name="left" size={22} color={look.deleteColor} />
                  ) : (
                    <Text center style={[styles.label, look.label]}>
                      {key}
                    </Text>
                  )}
                </View>
              </Touchable>
            ),
          )}
        </View>
      ))}
    </View>
  );
}

const keyHeight = scaleHeight(35);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '100%' },
  // The gap under a key belongs to the key, so that a thumb between two rows still hits one.
  key: { paddingBottom: isExtraSmall ? 6 : 13 },
  face: { width: scaleWidth(95), height: keyHeight, alignItems: 'center', justifyContent: 'center' },
  // A phone draws nothing of a line that reaches beyond its key.
  label: {
    ...typo.text1,
    fontSize: isExtraSmall ? 22 : 28,
    lineHeight: Math.min(typo.text1.lineHeight, keyHeight),
  },
});

const lightLook = {
  ...StyleSheet.create({
    row: { justifyContent: 'space-between' },
    face: { backgroundColor: colors.basic.white },
    blank: { backgroundColor: colors.basic.white },
    label: { color: colors.black_100 },
  }),
  deleteColor: colors.black_100,
};

const darkLook = {
  ...StyleSheet.create({
    row: { justifyContent: 'space-around' },
    face: { backgroundColor: colors.black_100, borderRadius: 8 },
    blank: { backgroundColor: colors.black_100 },
    label: { color: colors.white },
  }),
  deleteColor: colors.basic.white,
};
