export interface SmsComposer {
  /** Opens the phone's own message page; needs no permission. */
  open(message: { recipient: string; body: string }): Promise<void>;
}
