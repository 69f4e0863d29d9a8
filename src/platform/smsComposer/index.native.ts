/*
 * Opens the phone's message page for one recipient. Every result but "cancelled" counts as sent,
 * even one that is unknown.
 */
import { isAvailableAsync, sendSMSAsync } from 'expo-sms';
import { keepRunningDuring } from '../updates/holds';
import type { SmsComposer } from './types';

export const smsComposer: SmsComposer = {
  async open({ recipient, body }) {
    if (!(await isAvailableAsync())) throw new Error('This phone cannot write text messages.');
    const { result } = await keepRunningDuring(() => sendSMSAsync([recipient], body));
    return { sent: result !== 'cancelled' };
  },
};
