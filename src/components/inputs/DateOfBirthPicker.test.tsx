/*
 * Tests the birthday picker through what it reports to its two callbacks, with the real store and
 * a fixed clock. The cases cover a start without a known birthday, the local calendar day and a
 * stored birthday.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { Provider } from 'react-redux';
import { store } from '@/store/store';
import * as dates from '@/utils/dates';
import { DateOfBirthPicker } from './DateOfBirthPicker';

/**
 * Both mocks serve all the tests. The checks look at the last call only, so earlier calls do not
 * disturb them.
 */
const setValidation = jest.fn();
const setDateOfBirth = jest.fn();
const user = userEvent.setup();

beforeEach(() => {
  // With this date, somebody who turns 18 today was born on 03/31/2009. Ten in the morning by UTC
  // is the same day from UTC−10 to UTC+13.
  jest.useFakeTimers({ now: new Date('2027-03-31T10:00:00Z'), doNotFake: ['performance'] });
  // The store outlives a single test, so a birthday set in one would otherwise be the known one in
  // the next.
  store.dispatch({ type: 'RESET_USER' });
});
afterEach(() => {
  // Takes back the spy on `yearsAgo`, so the other tests use the real one.
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const show = () =>
  render(
    <Provider store={store}>
      <DateOfBirthPicker setValidation={setValidation} setDateOfBirth={setDateOfBirth} />
    </Provider>,
  );
/**
 * Finds a wheel's value by its text, even where it is hidden from screen readers.
 */
const choose = (value: string) => user.press(screen.getByText(value, { includeHiddenElements: true }));

test('without a known birthday nothing is valid until the member moves a wheel, and then the date tells why it is not', async () => {
  await show();
  // The date on show is reported at once, while the validation still gets an empty text because
  // nothing has moved.
  expect(setDateOfBirth).toHaveBeenLastCalledWith('03/31/2009');
  expect(setValidation).toHaveBeenLastCalledWith({ isValid: false, errorMsg: null });

  // Born on 03/31/2010, the member is 17 on the fixed date.
  await choose('2010');
  expect(setValidation).toHaveBeenLastCalledWith({
    isValid: false,
    errorMsg: 'The minimum age requirement is 18 or older',
  });
  // The year wheel begins at 1890, so 1899 can be chosen and gets its own message.
  await choose('1899');
  expect(setValidation).toHaveBeenLastCalledWith({
    isValid: false,
    errorMsg: 'Invalid year, cannot accept year below 1900',
  });
  await choose('1988');
  expect(setValidation).toHaveBeenLastCalledWith({ isValid: true, errorMsg: null });
  // The day was 31. February 1988 has 29 days, so the picker lowers it to 29.
  await choose('Feb');
  expect(setDateOfBirth).toHaveBeenLastCalledWith('02/29/1988');
});

test('in the evening west of Greenwich the wheels start at who turns 18 today, not tomorrow', async () => {
  // This is 20:00 on March 31 at UTC−7, but already April 1 by UTC.
  jest.setSystemTime(new Date('2027-04-01T03:00:00Z'));
  // An offset of −420 minutes is UTC−7. Counting 18 years back from there gives 03/31/2009, where
  // UTC would give 04/01/2009.
  const inLosAngeles = (count: number) => dayjs().utcOffset(-420).subtract(count, 'year');
  jest.spyOn(dates, 'yearsAgo').mockImplementation(inLosAngeles);
  await show();
  expect(setDateOfBirth).toHaveBeenLastCalledWith('03/31/2009');
});

test('the stored birthday counts as it stands, keeps its day in every time zone, and a screen reader can turn the wheels', async () => {
  // Stored as midnight by UTC. Read by local time west of Greenwich, it would become May 16.
  store.dispatch({ type: 'SET_USER', user: { userId: 'ada', dateOfBirth: '1990-05-17T00:00:00.000Z' } });
  await show();
  expect(setDateOfBirth).toHaveBeenLastCalledWith('05/17/1990');
  // A known birthday is validated without any wheel being moved.
  expect(setValidation).toHaveBeenLastCalledWith({ isValid: true, errorMsg: null });
  await fireEvent(screen.getByRole('adjustable', { name: 'Day' }), 'accessibilityAction', {
    nativeEvent: { actionName: 'decrement' },
  });
  expect(setDateOfBirth).toHaveBeenLastCalledWith('05/16/1990');
});
