/** The phone tells the member when an app reads the clipboard, so read it only on a press. */
export interface Clipboard {
  getText(): Promise<string>;
  setText(text: string): Promise<void>;
}
