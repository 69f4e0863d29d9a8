/**
 * Letters and blanks, two letters or more in all; a word between two others needs two of its own. Checked in one
 * pass: a looser pattern can hold up the app for minutes over a long name with a digit at its end.
 */
export const isRegisteredName = (name: string) =>
  /^(?:[A-Za-z]{2,}|[A-Za-z]+(?:\s+[A-Za-z]{2,})*\s+[A-Za-z]+)$/.test(name);
