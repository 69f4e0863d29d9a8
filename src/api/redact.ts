/** Words that name a secret on their own, as in "newPin", "virtualCardPIN" and "last4SSN". */
const secretWords = new Set(['pin', 'ssn', 'cvc', 'opc']);

/** Long enough to stand anywhere in a name, whatever its case and separators. */
const secretParts =
  /token|password|passcode|pincode|nonce|cvv|opaque|secret|billing|devicedata|authcode|authorizationcode|^(?:id|selfie)image|(?:card|cc|account|routing)number/;

/** By its meaning: the next service spells the same secret in another way. */
function isSecret(name: string): boolean {
  const words = name.replace(/([a-z])([A-Z])|([A-Z])([A-Z][a-z])/g, '$1$3 $2$4').toLowerCase();
  return (
    secretParts.test(words.replace(/[^a-z]/g, '')) ||
    words.split(/[^a-z]+/).some((word) => secretWords.has(word))
  );
}

/** Takes session tokens out of a running text, such as the address of a link that failed to open. */
export function redactText(text: string): string {
  return text
    .replace(/\beyJ[\w-]+\.[\w-]+\.[\w-]*/g, '[token]')
    .replace(/(token(?:=|%3D))[^&\s"']+/gi, '$1[token]');
}

/** JSON for logs and tracing headers: a secret field is left out at any depth. */
export function redactedJson(value: unknown): string | undefined {
  return JSON.stringify(value, (key, field) => {
    if (isSecret(key)) return undefined;
    return typeof field === 'string' ? redactText(field) : field;
  });
}

/** An error gives its name and message, a record its fields. */
export function errorText(error: unknown): string {
  if (typeof error === 'object' && error !== null && !(error instanceof Error)) {
    return redactedJson(error) ?? String(error);
  }
  const cause = error instanceof Error && error.cause ? ` (${errorText(error.cause)})` : '';
  return redactText(String(error)) + cause;
}

/** A failure as JSON. By itself an error object would turn into "{}". */
export function failureJson(failure: unknown): string | undefined {
  return redactedJson(failure instanceof Error ? { ...failure, message: failure.message } : failure);
}

const enumNames = /(?:type|status|method|order|category|privacy|command|medium|product)$/i;
/** Numbers that tell where somebody lives, or how to reach them. */
const personalNumbers = /^(?:lat|lng|lon)|latitude|longitude|phone|postal|zip/i;

/** Whether a value tells nothing of the member: an id, a switch, a number, or a word of the service's own. */
function isPlain(name: string, value: unknown): boolean {
  if (value == null || typeof value === 'boolean') return true;
  if (typeof value === 'number') return !personalNumbers.test(name);
  if (typeof value !== 'string') return false;
  if (/ids?$/i.test(name)) return /^[\da-f]{8}-[\da-f-]{27}$/i.test(value);
  return enumNames.test(name) && /^[A-Z][A-Z_\d]*$/.test(value);
}

/**
 * What a request asks for, for logs and tracing headers: the names of its variables, and the values only of those that tell
 * nothing of the member. So no new field can leak.
 */
export function variablesJson(variables: unknown): string | undefined {
  const named = (value: unknown, name: string): unknown => {
    if (isPlain(name, value)) return value;
    if (Array.isArray(value)) return value.map((entry) => named(entry, name));
    if (typeof value !== 'object' || value === null) return '…';
    return Object.fromEntries(Object.entries(value).map(([key, field]) => [key, named(field, key)]));
  };
  return redactedJson(named(variables, ''));
}
