export interface Invitation {
  target: 'email' | 'sms';
  subject: string;
  title: string;
  message: string;
  /** Apart from the text, where the phone's message page takes it so. */
  url?: string;
  recipient: string;
}

export interface ShareTarget {
  /**
   * Opens the page of one app with a message to somebody, and tells whether it was sent. Android knows that of neither
   * e-mails nor text messages, and an iPhone not of e-mails that another app than Apple's writes: there every message counts as
   * sent. Rejects when the page cannot open.
   */
  open(invitation: Invitation): Promise<{ success: boolean }>;
}
