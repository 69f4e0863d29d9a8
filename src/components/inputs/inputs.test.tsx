/*
 * Renders the inputs of this folder and checks what they show and what they report to mocked
 * callbacks. Events are fired at fields found by accessibility label or visible text, and each is
 * awaited so that state has settled before the next check. Two small hosts play the part of a
 * screen: one filters the code it is given, the other runs a real form with validation. The search
 * tests move a fake clock by hand, and the paste test fills the clipboard before it presses.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { Pressable, Text } from 'react-native';
import { clipboard } from '@/platform/clipboard';
import { CodeInput } from './CodeInput';
import { fieldErrorMessage } from './fieldErrors';
import { PasteValue } from './PasteValue';
import { RowInput } from './RowInput';
import { SearchInput } from './SearchInput';
import { SocialFormEntry } from './SocialFormEntry';
import { SocialFormInput } from './SocialFormInput';
import { VolumeInput } from './VolumeInput';
import '../../../sandbox/patience';

/**
 * Hands over the whole new text, not one more key: to go from "b" to "bo" a test passes "bo".
 */
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

/** A screen that drops what is not a digit, and empties the boxes after a wrong code. */
function DigitsOnly({ onFilled }: { onFilled: (code: string) => void }) {
  // Holds digits only, so the value that comes back to CodeInput can differ from what it reported:
  // "12x4" returns as "124".
  const [code, setCode] = useState('');
  return (
    <>
      <CodeInput value={code} onChangeText={(text) => setCode(text.replace(/\D/g, ''))} onFilled={onFilled} />
      <Pressable onPress={() => setCode('')}>
        <Text>Wrong code</Text>
      </Pressable>
    </>
  );
}

function UsernameForm({ save }: { save: (values: { username: string }) => void }) {
  // "jo" has two characters against a minimum of five, so the first save fails without any typing.
  const { control, formState, handleSubmit } = useForm({ defaultValues: { username: 'jo' } });
  // Passes on the values alone; `handleSubmit` would also give its callback the event.
  const submit = handleSubmit((values) => save(values));
  return (
    <>
      <SocialFormInput
        control={control}
        errors={formState.errors}
        name="username"
        fieldHeader="Username"
        validation={{ rules: { required: true, minLength: 5 } }}
      />
      <Pressable onPress={() => submit()}>
        <Text>Save</Text>
      </Pressable>
    </>
  );
}

describe('CodeInput', () => {
  // The label names the number of boxes, four when `codeLength` is left out.
  const field = 'Code of 4 digits';

  test('shows and reports the code that the screen accepted, not the one that was typed', async () => {
    const onFilled = jest.fn();
    await render(<DigitsOnly onFilled={onFilled} />);
    await type(field, '12x4');
    expect(screen.queryByText('x')).toBeNull();
    // Four characters were typed but three accepted, so one box is still empty and the code is not
    // complete.
    expect(onFilled).not.toHaveBeenCalled();
    // Submitting reports a code that is still short, which lets the test read what the input
    // holds.
    await fireEvent(screen.getByLabelText(field), 'submitEditing');
    expect(onFilled).toHaveBeenLastCalledWith('124');

    // The value is emptied from outside. The submit that follows must report an empty text, which
    // shows that no old copy of "124" was kept.
    await fireEvent.press(screen.getByText('Wrong code'));
    expect(screen.queryByText('1')).toBeNull();
    await fireEvent(screen.getByLabelText(field), 'submitEditing');
    expect(onFilled).toHaveBeenLastCalledWith('');
  });

  test('takes a whole code that was pasted as the message writes it', async () => {
    const onFilled = jest.fn();
    await render(<CodeInput codeLength={6} onFilled={onFilled} />);
    // The paste below is cut at the field's own `maxLength`. A limit of 6 would leave " 274 7" and
    // lose the last two digits; the field must let at least 8 characters through for the whole
    // code to arrive.
    const boxes = screen.getByLabelText('Code of 6 digits');
    // What phones leave of a paste.
    await fireEvent.changeText(boxes, ' 274 726\n'.slice(0, boxes.props.maxLength));
    await fireEvent(boxes, 'submitEditing');
    expect(onFilled).toHaveBeenCalledWith('274726');
  });

  test('keeps the code itself when the screen does not', async () => {
    const onFilled = jest.fn();
    await render(<CodeInput showPlaceholder placeholderValue="-" onFilled={onFilled} />);
    await type(field, '98');
    // By default the text queries pass over elements hidden from accessibility; this makes them
    // match too.
    const isDrawn = { includeHiddenElements: true };
    expect(screen.getByText('8', isDrawn)).toBeOnTheScreen();
    // Two of the four boxes hold 9 and 8, so two placeholders are left.
    expect(screen.getAllByText('-', isDrawn)).toHaveLength(2);
    await fireEvent(screen.getByLabelText(field), 'submitEditing');
    expect(onFilled).toHaveBeenCalledWith('98');
  });
});

// Each row gives the error's type, the field's validation and the expected text. The minLength row
// wraps its 5 in a record, the second maxLength row shows that a caller's message wins, and
// "pattern" has no text of its own, so it falls back to the sentence with the field's name.
test.each([
  ['required', {}, 'Field cannot be empty'],
  ['maxLength', { rules: { maxLength: 25 } }, 'Must be 25 characters or fewer'],
  ['minLength', { rules: { minLength: { value: 5, message: '' } } }, 'Must be 5 characters or more'],
  ['maxLength', { rules: { maxLength: 25 }, messages: { maxLength: 'Too long' } }, 'Too long'],
  ['pattern', {}, 'username is not valid.'],
  [undefined, {}, ''],
])('an error of type %s says what to do', (error, validation, expected) => {
  expect(fieldErrorMessage('username', error, validation)).toBe(expected);
});

test('a form shows an error under its field until the field is right', async () => {
  const save = jest.fn();
  await render(<UsernameForm save={save} />);
  await fireEvent.press(screen.getByText('Save'));
  // Validation is asynchronous, so the message has to be waited for.
  expect(await screen.findByText('Must be 5 characters or more')).toBeOnTheScreen();

  // Six characters satisfy the minimum of five: the message goes and the new values reach `save`.
  await type('Username', 'joanna');
  await fireEvent.press(screen.getByText('Save'));
  expect(screen.queryByText('Must be 5 characters or more')).toBeNull();
  expect(save).toHaveBeenCalledWith({ username: 'joanna' });
});

// Both entries share one mock, so a total of one call after two presses shows that the locked
// entry added none.
test('a locked entry ignores presses; one without an icon still opens its editor', async () => {
  const onPress = jest.fn();
  await render(
    <>
      <SocialFormEntry value="Locked" locked onPress={onPress} />
      <SocialFormEntry value="Plain" touchable={false} onPress={onPress} />
    </>,
  );
  await userEvent.press(screen.getByText('Locked'));
  expect(onPress).not.toHaveBeenCalled();
  await userEvent.press(screen.getByText('Plain'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

describe('SearchInput', () => {
  // The clock is faked before the component renders, so its timers start on the fake one. Real
  // timers come back afterwards for the tests that wait.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  // The async form lets promises run between timers, and `act` applies the state updates they
  // cause.
  const pause = (milliseconds: number) => act(async () => jest.advanceTimersByTimeAsync(milliseconds));

  test('searches at the start and when the typing pauses', async () => {
    const onSubmit = jest.fn();
    await render(<SearchInput placeholder="Find" onSubmit={onSubmit} />);
    await pause(1000);
    await type('Find', 'b');
    // One millisecond short of the 300 that count as a pause. The next key starts the wait again,
    // so "b" is not searched for, and "bo" only once its own 300 have passed.
    await pause(299);
    await type('Find', 'bo');
    await pause(299);
    expect(onSubmit.mock.calls).toEqual([['']]);
    await pause(1);
    expect(onSubmit.mock.calls).toEqual([[''], ['bo']]);

    // The text leaves "bo" and returns to it within one pause. The search last made was already
    // for "bo", so the count stays at two.
    await type('Find', 'boo');
    await type('Find', 'bo');
    await pause(1000);
    expect(onSubmit).toHaveBeenCalledTimes(2);
  });

  test('searches only on request when it is lazy', async () => {
    const onSubmit = jest.fn();
    await render(<SearchInput lazy placeholder="Find" onSubmit={onSubmit} />);
    await type('Find', 'books');
    await pause(1000);
    expect(onSubmit).not.toHaveBeenCalled();
    await fireEvent(screen.getByLabelText('Find'), 'submitEditing');
    await fireEvent.press(screen.getByRole('button', { name: 'Search' }));
    // The keyboard's submit and the button each report, even when the text is the same as before.
    expect(onSubmit.mock.calls).toEqual([['books'], ['books']]);
  });
});

test('the paste button fills an empty field from the clipboard', async () => {
  const onChange = jest.fn();
  await render(<PasteValue title="Code" onChange={onChange} />);
  const paste = () => userEvent.press(screen.getByText('paste'));
  // With nothing on the clipboard, a press must not report an empty value.
  await clipboard.setText('');
  await paste();
  expect(onChange).not.toHaveBeenCalled();

  await clipboard.setText('name16547');
  await paste();
  expect(screen.getByLabelText('Code')).toHaveProp('value', 'name16547');
  expect(onChange.mock.calls).toEqual([['name16547']]);

  // The field is filled now, so this press changes nothing and the count stays at one.
  await paste();
  expect(onChange).toHaveBeenCalledTimes(1);
  // Once emptied, the field accepts a paste again. Only the last call is checked, because the
  // emptying may be reported too.
  await type('Code', '');
  await paste();
  expect(onChange).toHaveBeenLastCalledWith('name16547');
});

test('a row field can be emptied, unless the screen forbids it', async () => {
  const onChangeText = jest.fn();
  const { rerender } = await render(<RowInput title="Card" value="4242" onChangeText={onChangeText} />);
  await userEvent.press(screen.getByRole('button', { name: 'Clear Card' }));
  // The mock does not feed the value back, so this checks the report, not the display.
  expect(onChangeText).toHaveBeenCalledWith('');
  await rerender(<RowInput title="Card" value="4242" shouldRenderClear={false} />);
  expect(screen.queryByRole('button', { name: 'Clear Card' })).toBeNull();
  await rerender(<RowInput title="Card" value="" />);
  // With an empty value there is nothing to clear, so the button is absent even where it is
  // allowed.
  expect(screen.queryByRole('button', { name: 'Clear Card' })).toBeNull();
});

test.each([
  ['a range', { value: 2, minValue: 2, maxValue: 7 }, [2, 3, 4, 5, 6, 7]],
  ['a list, from its start when the value is not in it', { value: 7, steps: [5, 10, 20] }, [5, 10, 20]],
])('a stepper walks through %s and stops at its ends', async (_name, props, expected) => {
  // Collects each reported value. The starting place is expected in the list as well: 2 for the
  // range, and 5 for the list, where 7 is not a step.
  const values: number[] = [];
  await render(<VolumeInput {...props} setValue={(value) => values.push(value)} />);
  // Eight presses are more than either row has steps; the surplus ones must report nothing. The
  // `value` prop stays the same throughout, so the stepper has to keep its own place.
  for (let press = 0; press < 8; press++) await userEvent.press(screen.getByRole('button', { name: 'More' }));
  expect(values).toEqual(expected);
  for (let press = 0; press < 8; press++) await userEvent.press(screen.getByRole('button', { name: 'Less' }));
  expect(values.at(-1)).toBe(expected[0]);
});
