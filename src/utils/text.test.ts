/*
 * Pins the exact wording and formatting that names, contacts, card networks, expiries and
 * addresses get on their way to the screen or into a comparison. Functions that take one text
 * share a table, in which each function stands beside a record from input to expected output and a
 * single loop runs them all. Helpers with several arguments, lookup tables or null inputs have
 * tests of their own below. No state is kept between cases, so a new one can be added anywhere.
 */
import { bankCardProcessorEnumToName, bankCardProcessorNameToEnum } from './cardNetworks';
import { normalizeUserEmail, normalizeUserPhoneNumber } from './contactDetails';
import {
  formatPersonName,
  generateUsername,
  getNameInitials,
  getShortName,
  isPrivate,
  joinNames,
} from './names';
import {
  abbreviateMerchantName,
  errorMessage,
  pluralize,
  raiseInitials,
  removeLineStrings,
  startCase,
  toCapitalCase,
  toShortenString,
  toTitleCase,
  toUnderscore,
} from './text';
import { isAlphabetic, maskCardExpiry } from './typedText';

// The inputs are keys of an object, so a repeated one would silently replace the first, and keys
// like "12" are visited before the others. In the expiry cases "13" can't be a month and becomes
// "01/3", while "123" ends as "1/23", because the step that pads a single-digit month runs before
// the one that inserts this slash. An error text of "..." has no words to match and gives
// undefined, unlike an empty one, which gets the default sentence.
test.each([
  [toCapitalCase, { 'hELLO wORLD': 'Hello world', 'DEBIT CARD': 'Debit card', '': '' }],
  [
    toTitleCase,
    {
      'hello WORLD': 'Hello World',
      "mcdonald's": "Mcdonald's",
      'AT&T': 'At&t',
      '-abc': '-Abc',
      'hello-world': 'Hello-world',
      ÉCOLE: 'ÉCole',
    },
  ],
  [raiseInitials, { 'USAA checking': 'USAA Checking', PayPal: 'PayPal', "ada's card": "Ada's Card" }],
  [toUnderscore, { camelCaseString: 'camel_case_string', HTMLParser: 'html_parser', userID: 'user_id' }],
  [toShortenString, { abcdefghijklmnopqrstuvwxyz: 'abcdefghij...qrstuvwxyz', short: 'short' }],
  [removeLineStrings, { ' Zelto Bank \nSavings': 'Zelto Bank' }],
  [
    abbreviateMerchantName,
    { 'The Very Long Merchant Name Incorporated': 'The Very Long M...me Incorporated', Shop: 'Shop' },
  ],
  [getNameInitials, { 'Mary-Jane Smith': 'MJ', john: 'J', '3M Company': '3C', '!': '' }],
  [
    errorMessage,
    {
      'Error:Something broke': 'Something broke',
      'GraphQL error: Network failed.': 'GraphQL error Network failed',
      '': 'Something went wrong...',
      '...': undefined,
    },
  ],
  [
    maskCardExpiry,
    {
      '1': '1',
      '2': '02/',
      '0': '0',
      '00': '0',
      '01': '01/',
      '10': '10/',
      '12': '12/',
      '13': '01/3',
      '1/': '01/',
      '1/25': '01/25',
      '12/2': '12/2',
      '123': '1/23',
      '1225': '12/25',
      '1234': '12/34',
      '1a': '1',
      '/': '',
      'a/': '',
    },
  ],
] as [(text: string) => string | undefined, Record<string, string | undefined>][])('%p', (rewrite, cases) => {
  // The input is compared along with the result so that a failure shows which text caused it.
  for (const [text, result] of Object.entries(cases)) expect([text, rewrite(text)]).toEqual([text, result]);
});

test('names show as little as their owner allows', () => {
  expect(getShortName('Alice', 'smith')).toBe('Alice S');
  // A missing family name still leaves the blank after the given name.
  expect(getShortName('Alice', null)).toBe('Alice ');
  expect(getShortName('Alice', 'Smith', true, 'a network')).toBe('a network');
  expect(getShortName('', 'Smith')).toBe('A Zelto member');
  expect(isPrivate('PUBLIC', 'a', 'b')).toBe(false);
  expect(isPrivate('INVITE', 'a', 'a')).toBe(false);
  expect(isPrivate('INVITE', 'a', 'b')).toBe(true);
  // Two missing ids are equal to each other, yet must not count as the same person.
  expect(isPrivate('INVITE', undefined, undefined)).toBe(true);
  expect(isPrivate('PRIVATE', 'a', 'a')).toBe(true);
  expect(isPrivate(undefined, 'a', 'a')).toBe(true);
  expect(formatPersonName({ givenName: 'Ann', familyName: 'Lee' })).toBe('Ann Lee');
  expect(formatPersonName({ familyName: 'Lee' })).toBe('Lee');
  expect(joinNames(null, undefined)).toBe('');
  expect(generateUsername('john.Doe@example.com', '+1 213 373 4567 ')).toBe('doe4567');
});

test('contacts match however their address and number are written', () => {
  expect(normalizeUserEmail('A.Lee+shop@GoogleMail.com')).toBe('a.lee@gmail.com');
  expect(normalizeUserEmail('no address')).toBeUndefined();
  expect(normalizeUserPhoneNumber('2133734253')).toBe('+1-213-373-4253');
  // With the second argument true, the country code is left out and the area code stands in
  // brackets.
  expect(normalizeUserPhoneNumber('+1 (213) 373 4253', true)).toBe('(213) 373-4253');
  expect(normalizeUserPhoneNumber('no number')).toBeUndefined();
});

test('card networks translate both ways', () => {
  expect(bankCardProcessorEnumToName.VIDAZAVU).toBe('Zelto Balance');
  // The two tables are not exact inverses: this name has no way back, while two spellings of
  // American Express lead to one key.
  expect(bankCardProcessorNameToEnum['Zelto Balance']).toBeUndefined();
  expect(bankCardProcessorNameToEnum['American Express']).toBe('AMERICAN_EXPRESS');
  expect(bankCardProcessorNameToEnum.Amex).toBe('AMERICAN_EXPRESS');
});

// A digit or mark passes only together with the letter or blank after it, so "R2D" matches and
// "R2D2" fails at its last 2. "A b" fails because the pattern takes a blank only after a letter
// later than the first.
test('names with letters only, answered at once for long texts', () => {
  expect(['Mary Ann', 'R2D', 'A!b'].filter(isAlphabetic)).toEqual(['Mary Ann', 'R2D', 'A!b']);
  expect(['A b', "O'Neil", 'Mary-Jane', 'R2D2', ' Ann', ''].filter(isAlphabetic)).toEqual([]);
  // The apostrophe at the very end forces a mismatch after 50,000 letters, where an ambiguous
  // pattern would try countless ways to split them.
  expect(isAlphabetic(`${'a'.repeat(50_000)}'`)).toBe(false);
});

test('one boost, no boosts', () => {
  expect([pluralize('boost', 1), pluralize('boost', 0)]).toEqual(['boost', 'boosts']);
});

// Apostrophes vanish without a gap, but other punctuation becomes one blank. "apt4b" is split on
// both sides of its digit, while the "st" of "21st" is recognised as an ordinal and stays
// attached.
test.each([
  ['12 harbor st', '12 Harbor St'],
  ["o'neill-park, cañon", 'Oneill Park Canon'],
  ['21st street apt4b', '21st Street Apt 4 B'],
  ['McDonald', 'Mc Donald'],
  [null, ''],
])('"%s" in an address reads "%s"', (text, shown) => {
  expect(startCase(text)).toBe(shown);
});
