export interface SharedContent {
  /** Heads the phone's list of apps on Android. */
  title?: string;
  /** The subject where the member chooses e-mail. The title unless given. */
  subject?: string;
  message: string;
  /** A link that goes with the message. One that the message already holds is not repeated. */
  url?: string;
}

/**
 * Opens the phone's share sheet. False when the member dismissed it or it failed; it never rejects. Android does not
 * tell what became of its sheet, and answers true once it is open.
 */
export type Share = (content: SharedContent) => Promise<boolean>;
