type FormValue = string | number | boolean | null | undefined;

/** Everything but letters, digits and "-._~". */
const encoded = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`);

/** The body of a form-encoded request. A field without a value stays empty, one that is undefined stays away. */
export function formBody(fields: Record<string, FormValue>): string {
  return Object.entries(fields)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${encoded(name)}=${encoded(String(value ?? ''))}`)
    .join('&');
}
