/** Without these a build would send what belongs there to the main host, or sign in by the sandbox's names. */
const ownOfRealBackends = [
  'EXPO_PUBLIC_CARD_VAULT_HOST',
  'EXPO_PUBLIC_DOCUMENT_CHECK_HOST',
  'EXPO_PUBLIC_SIGN_IN_PORTAL_URL',
  'EXPO_PUBLIC_APP_CLIENT_CREDENTIAL',
  'EXPO_PUBLIC_CONTENT_CREDENTIAL',
  'EXPO_PUBLIC_DOCUMENT_CHECK_KEY',
];

/** This computer, or one beside it in the network: there the sandbox runs. */
const isNear = (hostname) =>
  /^(localhost|\[.*\]|[^.]+|.*\.local|(127|10|192\.168|169\.254|172\.(1[6-9]|2\d|3[01]))(\.\d+)+)$/.test(
    hostname,
  );

/** What is wrong with the hosts of these settings, a sentence each. */
exports.hostProblems = (env) => {
  const addresses = Object.entries(env).filter(
    ([name, value]) =>
      // The site's is a name alone.
      value && /^EXPO_PUBLIC_\w+_(HOST|URL)$/.test(name) && name !== 'EXPO_PUBLIC_SITE_HOST',
  );
  const broken = addresses.filter(([, value]) => value !== 'same-origin' && !/^https?:\/\/[^/]/.test(value));
  if (broken.length > 0) {
    return broken.map(([name, value]) => `${name} has to begin with http:// or https://, and is "${value}".`);
  }
  const api = env.EXPO_PUBLIC_API_HOST;
  if (!api && env.NODE_ENV === 'production') {
    return ['EXPO_PUBLIC_API_HOST is missing: a release would look for its backend on the phone itself.'];
  }
  if (!api || api === 'same-origin' || isNear(new URL(api).hostname)) return [];
  return [
    ...addresses
      .filter(([, value]) => !value.startsWith('https:'))
      .map(([name, value]) => `${name} has to begin with https://, and is "${value}".`),
    ...ownOfRealBackends
      .filter((name) => !env[name])
      .map((name) => `${name} is missing, which a backend at ${api} needs.`),
  ];
};
