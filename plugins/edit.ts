/** Edits a generated native file. A template that changed stops the build instead of shipping half an app. */
export function replaceOnce(source: string, from: string, to: string, file: string): string {
  const parts = source.split(from);
  if (parts.length !== 2) {
    throw new Error(`${file}: expected ${JSON.stringify(from)} once, found it ${parts.length - 1} times.`);
  }
  return parts.join(to);
}

export function insertAfter(source: string, anchor: string, text: string, file: string): string {
  return replaceOnce(source, anchor, `${anchor}\n${text}`, file);
}
