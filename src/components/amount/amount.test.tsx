/*
 * Checks how typed keys become an amount, from the bare text rule up to the drawn pad. The table
 * calls amountAfterKey directly. The later tests press keys on a Numpad, once inside a small
 * screen that holds the amount as state and feeds it back through externalInput, so that a value
 * the screen turns down has to leave the pad where it was. The last test covers the quick amounts
 * and their limits.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { amountAfterKey, type NumpadKey } from './amountText';
import { NumPadQuickTabs } from './NumPadQuickTabs';
import { Numpad, type NumpadProps } from './Numpad';

/**
 * Without maxCharacters the length is free, but two decimals remain the most that the form allows.
 */
const money = { defaultInput: '0', stripLeadingZero: true };
/**
 * Zeros in front count here: "0" and another "0" give "00", and deleting the last character leaves
 * an empty text, not "0".
 */
const ssn = { defaultInput: '', stripLeadingZero: false, maxCharacters: 4 };

// An expected undefined means that the key is refused. With 7 characters allowed, "1234567" takes
// no point, since that would be the eighth, while "9999.9" still takes a 9. A limit of 0 counts as
// none.
test.each<[string, NumpadKey, object, string | undefined]>([
  ['0', '.', money, '0.'],
  ['0', '5', money, '5'],
  ['0', '0', money, '0'],
  ['0', 'delete', money, '0'],
  ['12.', '5', money, '12.5'],
  ['0.0', '5', money, '0.05'],
  ['12.', '.', money, undefined],
  ['12.34', '5', money, undefined],
  ['12.34', '.', money, undefined],
  ['12.', 'delete', money, '12'],
  ['123456', '7', { ...money, maxCharacters: 7 }, '1234567'],
  ['1234567', '.', { ...money, maxCharacters: 7 }, undefined],
  ['9999.9', '9', { ...money, maxCharacters: 7 }, '9999.99'],
  ['123456', '7', { ...money, maxCharacters: 0 }, '1234567'],
  ['0', '0', ssn, '00'],
  ['0012', '3', ssn, undefined],
  ['0', 'delete', ssn, ''],
  ['', 'delete', ssn, undefined],
])('%j and the key %s', (text, key, rules, expected) => {
  expect(amountAfterKey(text, key, rules as typeof money)).toBe(expected);
});

const key = (name: string) => screen.getByRole('button', { name });
/**
 * Waits for each press, so the pad is drawn again before the next key.
 */
const press = async (...names: string[]) => {
  for (const name of names) await fireEvent.press(key(name));
};

/** A screen that takes amounts up to its limit and keeps its own amount otherwise. */
function AmountScreen({ limit, onPress, ...pad }: { limit: number } & NumpadProps) {
  const [amount, setAmount] = useState('5');
  return (
    <Numpad
      {...pad}
      externalInput={{ input: amount }}
      onPress={(value, isDelete) => {
        // Reports before the limit is checked, so the mock also sees the values that the screen
        // then turns down.
        onPress(value, isDelete);
        if (Number(value) <= limit) setAmount(value);
      }}
    />
  );
}

test('the pad goes on from the amount that the screen accepted', async () => {
  const onPress = jest.fn();
  await render(<AmountScreen limit={100} onPress={onPress} />);
  // From "5" the first key gives "50", which is kept. "500" is over 100 and dropped, so the 1 is
  // added to "50" and gives "501", and delete leads from "50" back to "5".
  await press('0', '0', '1', 'Delete');
  expect(onPress.mock.calls).toEqual([
    ['50', false],
    ['500', false],
    ['501', false],
    ['5', true],
  ]);
});

test('two keys count even when the second comes before the first is drawn', async () => {
  const onPress = jest.fn();
  await render(<AmountScreen limit={100} onPress={onPress} />);
  // Not through `fireEvent`, which draws after each event.
  await act(async () => {
    // Both handlers run inside one act with no drawing between them. A pad that went on from the
    // drawn "5" would end at "52" instead of "5.2".
    for (const name of ['Decimal point', '2']) key(name).props.onClick({});
  });
  expect(onPress).toHaveBeenLastCalledWith('5.2', false);
});

test('a disabled pad reports nothing, and without decimals there is no point key', async () => {
  const onPress = jest.fn();
  await render(<Numpad disabled noDecimalPlace onPress={onPress} />);
  await press('7', 'Delete');
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.queryByRole('button', { name: 'Decimal point' })).toBeNull();
});

test('quick amounts outside the limits cannot be chosen', async () => {
  const onPress = jest.fn();
  await render(<NumPadQuickTabs limits={[50, 500]} onPress={onPress} />);
  // Both limits are themselves allowed: 50 and 500 go through, 25 and 1,000 do not. The callback
  // gets plain digits without the dollar sign.
  for (const amount of ['$25', '$50', '$100', '$500', '$1,000'])
    await fireEvent.press(screen.getByText(amount));
  expect(onPress.mock.calls).toEqual([['50'], ['100'], ['500']]);
});
