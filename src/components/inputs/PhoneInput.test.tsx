/*
 * Renders the phone field on a live `usePhoneNumber` state and walks through a change of country,
 * then checks the search behind the country list by itself. `Form` prints `phone.login`, so a
 * number that is not valid can be seen on the screen as "not valid".
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { usePhoneNumber } from '@/hooks/generic/usePhoneNumber';
import { findCountries } from './countries';
import { PhoneInput } from './PhoneInput';

const screenFacts = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, left: 0, right: 0, bottom: 34 },
};

function Form() {
  const phone = usePhoneNumber();
  return (
    <SafeAreaProvider initialMetrics={screenFacts}>
      <PhoneInput phone={phone} />
      <Text>{phone.login ?? 'not valid'}</Text>
    </SafeAreaProvider>
  );
}

test('the chosen country decides at once whether the typed number is valid', async () => {
  const user = userEvent.setup();
  await render(<Form />);
  // Not a valid number for the United States, yet the same ten digits become +44-20-7183-8750
  // below without being typed again.
  await user.type(screen.getByLabelText('Phone number'), '2071838750');
  expect(screen.getByText('not valid')).toBeOnTheScreen();

  await user.press(screen.getByLabelText('Country: United States'));
  await user.type(screen.getByLabelText('Search countries'), 'king');
  await user.press(screen.getByLabelText('United Kingdom, +44'));
  expect(screen.getByText('+44-20-7183-8750')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Search countries')).toBeNull();
});

// "ch" has to find Switzerland by its code CH, but not Czechia, which has these letters in the
// middle of its name.
test.each([
  ['aland', ['Åland Islands']],
  ['+420', ['Czechia']],
  ['ch', ['Chad', 'Chile', 'China', 'Christmas Island', 'Switzerland']],
  ['atlantis', []],
])('a search for "%s"', (query, names) => {
  expect(findCountries(query).map(({ name }) => name)).toEqual(names);
});
