/** The phone tells the member when an app reads the clipboard, so read it only on a press. */
export interface Clipboard {
  getText(): Promise<string>;
  /** A secret stays on this phone, out of its previews, and runs out. */
  setText(text: string, options?: { isSecret?: boolean }): Promise<void>;
}
