import { isAvailableAsync, sendSMSAsync } from 'expo-sms';
import type { SmsComposer } from './types';

export const smsComposer: SmsComposer = {
  async open({ recipient, body }) {
    if (!(await isAvailableAsync())) throw new Error('This phone cannot write text messages.');
    const { result } = await sendSMSAsync([recipient], body);
    return { sent: result !== 'cancelled' };
  },
};
