import { smsComposer } from '@/platform/smsComposer';
import { ask } from '../standIns/ask';
import { record } from '../standIns/script';
import type { ShareTarget } from './types';

export const shareTarget: ShareTarget = {
  async open({ target, subject, message, url, recipient }) {
    const body = url ? `${message}\n${url}` : message;
    if (target === 'sms') return { success: (await smsComposer.open({ recipient, body })).sent };
    // Text messages have returned by now, so only e-mails are recorded under this name.
    record('shareTarget', 'open', { recipient, subject, body });
    const answer = await ask({
      facility: 'shareTarget',
      title: `E-mail to ${recipient}`,
      text: `${subject}\n\n${body}`,
      choices: [
        { answer: 'succeed', label: 'Send' },
        { answer: 'cancel', label: 'Cancel' },
        { answer: 'fail', label: 'Let it fail', destructive: true },
      ],
      backdrop: 'cancel',
    });
    if (answer === 'fail') throw new Error('The e-mail page could not open.');
    return { success: answer === 'succeed' };
  },
};
