import { composeAsync, isAvailableAsync, MailComposerStatus } from 'expo-mail-composer';
import { smsComposer } from '@/platform/smsComposer';
import { keepRunningDuring } from '../updates/holds';
import type { ShareTarget } from './types';

export const shareTarget: ShareTarget = {
  async open({ target, subject, message, url, recipient }) {
    const body = url ? `${message}\n${url}` : message;
    if (target === 'sms') return { success: (await smsComposer.open({ recipient, body })).sent };
    if (!(await isAvailableAsync())) throw new Error('This phone cannot write e-mails.');
    const { status } = await keepRunningDuring(() =>
      composeAsync({ recipients: [recipient], subject, body }),
    );
    return { success: status === MailComposerStatus.SENT || status === MailComposerStatus.UNDETERMINED };
  },
};
