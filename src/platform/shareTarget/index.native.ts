/*
 * Puts the link on a line below the message, then opens the message page or the phone's e-mail
 * page. Without the latter it opens a mailto address, and success then means only that this has
 * opened.
 */
import { composeAsync, isAvailableAsync, MailComposerStatus } from 'expo-mail-composer';
import { smsComposer } from '@/platform/smsComposer';
import { system } from '@/platform/system';
import { keepRunningDuring } from '../updates/holds';
import type { ShareTarget } from './types';

export const shareTarget: ShareTarget = {
  async open({ target, subject, message, url, recipient }) {
    const body = url ? `${message}\n${url}` : message;
    if (target === 'sms') return { success: (await smsComposer.open({ recipient, body })).sent };
    if (!(await isAvailableAsync())) {
      // The page for e-mails is that of Apple's own app. Whoever uses another one writes there.
      const [to, about, text] = [recipient, subject, body].map(encodeURIComponent);
      await system.openUrl(`mailto:${to?.replace('%40', '@')}?subject=${about}&body=${text}`);
      return { success: true };
    }
    const { status } = await keepRunningDuring(() =>
      composeAsync({ recipients: [recipient], subject, body }),
    );
    return { success: status === MailComposerStatus.SENT || status === MailComposerStatus.UNDETERMINED };
  },
};
