/*
 * Plays edits of a phone field through `typePhone` and `movePhone` and checks the shown text, the
 * country and the login form.
 */
import { emptyPhone, movePhone, typePhone } from './phoneNumber';

/**
 * Each edit is the whole text of the field after a change, not a single key.
 */
const type = (country: string, ...edits: string[]) => edits.reduce(typePhone, emptyPhone(country));

// `toMatchObject` compares just the listed fields. The area code 416 moves the entry from US to
// CA, and an unsupported country falls back to US.
test.each([
  ['US', ['213'], { text: '(213)', country: 'US', login: undefined }],
  ['US', ['2133734253'], { text: '(213) 373-4253', country: 'US', login: '+1-213-373-4253' }],
  ['US', ['21337342531'], { country: 'US', login: undefined }],
  ['US', ['+442071838750'], { text: '+44 20 7183 8750', country: 'GB', login: '+44-20-7183-8750' }],
  ['US', ['4165550123'], { country: 'CA', login: '+1-416-555-0123' }],
  ['GB', ['02071838750'], { text: '020 7183 8750', login: '+44-20-7183-8750' }],
  ['nowhere', [''], { text: '', country: 'US', login: undefined }],
])('a number typed in %s: %j', (country, edits, entry) => {
  expect(type(country, ...edits)).toMatchObject(entry);
});

test('each press of the delete key takes a digit, also behind a bracket', () => {
  // Deleting ")" leaves the same three digits, so the 3 is removed as well; otherwise formatting
  // would put the bracket back.
  expect(type('US', '213', '(213').text).toBe('21');
});

test('a correction inside the number stays where it is until the number is whole', () => {
  const wrong = type('US', '2143734253');
  // Neither text begins with the other, which marks an edit inside the number; as it is not valid
  // yet, it stays unformatted.
  const shorter = typePhone(wrong, '(21) 373-4253');
  expect(shorter.text).toBe('(21) 373-4253');
  expect(typePhone(shorter, '(213) 373-4253').login).toBe('+1-213-373-4253');
});

test('another country reads the typed digits anew at once', () => {
  expect(movePhone(type('US', '2133734253'), 'DE').login).toBe('+49-2133-734253');
  // The +1 belongs to the old country, so only the national digits are read again as French.
  expect(movePhone(type('US', '+12133734253'), 'FR')).toEqual({ text: '2133734253', country: 'FR' });
});
