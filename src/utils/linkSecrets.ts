const secretParameters = [
  'jwtToken',
  'token',
  'accessToken',
  'refreshToken',
  'authToken',
  'authorizationCode',
  'last4SSN',
];

/** The same inside the address of another link, encoded or not. */
const secretInText = /(?:(?:jwt|access|refresh|auth)Token|authorizationCode|last4SSN)(?:=|%3D)/i;

/**
 * Link parameters, given as JSON text, without what signs somebody in or proves who they are. Whatever is stored,
 * logged or sent on of a link goes through here; only the event that opens the link carries the rest.
 */
export function withoutLinkSecrets(parameters: string): string {
  try {
    return JSON.stringify(
      JSON.parse(parameters, (name, value) =>
        secretParameters.includes(name) || (typeof value === 'string' && secretInText.test(value))
          ? undefined
          : value,
      ),
    );
  } catch {
    // No JSON, so nothing can be taken out of it.
    return secretParameters.some((name) => parameters.includes(name)) ? '{}' : parameters;
  }
}
