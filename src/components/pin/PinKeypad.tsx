/*
 * Lays out twelve equal keys in four rows and passes their presses on as digit, erase or cancel.
 * It keeps no digits itself; PinButton decides from the value which of the three handlers a key
 * uses.
 */
import { StyleSheet, View } from 'react-native';
import { layout } from '@/theme/layout';
import { NoPageHeadings } from '../primitives/headings';
import { PinButton } from './PinButton';

/**
 * Digits must stay numbers: PinButton would treat the text '5' as a way out and call cancel, as it
 * does for the empty key.
 */
const rows = [
  [1, 2, 3],
  [4, 5, 6],
  [7, 8, 9],
  ['', 0, '<'],
];

interface PinKeypadProps {
  onDigit: (digit: string) => void;
  onErase: () => void;
  onCancel: () => void;
}

export function PinKeypad({ onDigit, onErase, onCancel }: PinKeypadProps) {
  return (
    <NoPageHeadings>
      <View style={styles.keypad}>
        {rows.map((row) => (
          <View key={row.join('')} style={styles.row}>
            {row.map((value) => (
              <PinButton
                key={value}
                value={value}
                onPress={() => onDigit(String(value))}
                backspace={onErase}
                cancel={onCancel}
              />
            ))}
          </View>
        ))}
      </View>
    </NoPageHeadings>
  );
}

const HIGHEST = 290;

const styles = StyleSheet.create({
  // Takes the room that is left, down to keys that a thumb still hits.
  keypad: { flexGrow: 1, flexShrink: 1, flexBasis: 200, maxHeight: HIGHEST, width: '100%' },
  row: { ...layout.row.init, flex: 1 },
});
