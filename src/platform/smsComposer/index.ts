/*
 * Records the message, then asks what should become of it: "succeed" counts as sent, "cancel" or a
 * tap beside the sheet does not, and "fail" rejects as a page that cannot open would.
 */
import { ask } from '../standIns/ask';
import { record } from '../standIns/script';
import type { SmsComposer } from './types';

export const smsComposer: SmsComposer = {
  async open({ recipient, body }) {
    record('smsComposer', 'open', { recipient, body });
    const answer = await ask({
      facility: 'smsComposer',
      title: `Message to ${recipient}`,
      text: body,
      choices: [
        { answer: 'succeed', label: 'Send' },
        { answer: 'cancel', label: 'Cancel' },
        { answer: 'fail', label: 'Let it fail', destructive: true },
      ],
      backdrop: 'cancel',
    });
    if (answer === 'fail') throw new Error('The message page could not open.');
    return { sent: answer === 'succeed' };
  },
};
