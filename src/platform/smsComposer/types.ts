export interface SmsComposer {
  /**
   * Opens the phone's own message page; needs no permission. Android does not tell what became of the message, which then
   * counts as sent.
   */
  open(message: { recipient: string; body: string }): Promise<{ sent: boolean }>;
}
