/*
 * Runs `hostProblems` on sets of build settings and compares the names of the settings it
 * complains about with those expected. Each row holds a title, the settings and the names; an
 * empty list means that the build may go on.
 */
import { hostProblems } from '../../../plugins/hosts.cjs';

const whole = {
  EXPO_PUBLIC_API_HOST: 'https://api.zelto.test',
  EXPO_PUBLIC_CARD_VAULT_HOST: 'https://vault.zelto.test',
  EXPO_PUBLIC_DOCUMENT_CHECK_HOST: 'https://ids.zelto.test',
  EXPO_PUBLIC_SIGN_IN_PORTAL_URL: 'https://zelto.test/portal',
  EXPO_PUBLIC_APP_CLIENT_CREDENTIAL: 'app:app',
  EXPO_PUBLIC_CONTENT_CREDENTIAL: 'app:app',
  EXPO_PUBLIC_DOCUMENT_CHECK_KEY: 'key',
};

test.each<[string, Record<string, string>, string[]]>([
  ['nothing is set', {}, []],
  ['a release has no host', { NODE_ENV: 'production' }, ['EXPO_PUBLIC_API_HOST']],
  ['the sandbox is on another computer', { EXPO_PUBLIC_API_HOST: 'http://192.168.1.7:4600' }, []],
  ['a real backend has all', { ...whole, EXPO_PUBLIC_SITE_HOST: 'zelto.test' }, []],
  ['the scheme is missing', { EXPO_PUBLIC_API_HOST: 'localhost:4600' }, ['EXPO_PUBLIC_API_HOST']],
  [
    'a real backend has no vault, and its stories come unprotected',
    { ...whole, EXPO_PUBLIC_CARD_VAULT_HOST: '', EXPO_PUBLIC_STORIES_URL: 'http://zelto.test/stories' },
    ['EXPO_PUBLIC_STORIES_URL', 'EXPO_PUBLIC_CARD_VAULT_HOST'],
  ],
])('a build stops where hosts are missing or open to others: %s', (_, settings, named) => {
  // Each problem's first word is the setting's name, so the rest may be reworded freely. The order
  // counts too: the stories' address comes before the vault.
  expect(hostProblems(settings).map((problem) => problem.split(' ')[0])).toEqual(named);
});
