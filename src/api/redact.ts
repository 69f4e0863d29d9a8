const secretFields = new Set([
  'token',
  'jwttoken',
  'accesstoken',
  'refreshtoken',
  'authtoken',
  'pinauthtoken',
  'authorizationcode',
  'password',
  'pin',
  'pincode',
  'ssn',
  'cvv',
  'cardnumber',
  'btpaymentnonce',
  'btbilling',
  'btdevicedata',
]);

/** Takes session tokens out of a running text, such as the address of a link that failed to open. */
export function redactText(text: string): string {
  return text
    .replace(/\beyJ[\w-]+\.[\w-]+\.[\w-]*/g, '[token]')
    .replace(/(token(?:=|%3D))[^&\s"']+/gi, '$1[token]');
}

/** JSON for logs and tracing headers: a secret field is left out at any depth and in any case. */
export function redactedJson(value: unknown): string | undefined {
  return JSON.stringify(value, (key, field) => {
    if (secretFields.has(key.toLowerCase())) return undefined;
    return typeof field === 'string' ? redactText(field) : field;
  });
}

/** An error gives its name and message, a record its fields. */
export function errorText(error: unknown): string {
  if (typeof error === 'object' && error !== null && !(error instanceof Error)) {
    return redactedJson(error) ?? String(error);
  }
  return redactText(String(error));
}

/** A failure as JSON. By itself an error object would turn into "{}". */
export function failureJson(failure: unknown): string | undefined {
  return redactedJson(failure instanceof Error ? { ...failure, message: failure.message } : failure);
}
