import { logError } from '@/api/logger';
import { openExternal } from '@/api/openExternal';
import { settings } from '@/constants/settings';
import { deviceInfo } from '@/platform/deviceInfo';
import { smsComposer } from '@/platform/smsComposer';
import { system } from '@/platform/system';

const greeting = 'Hi Zelto, I need support.';

/** A tablet may have no app for it, and its owner another device. iPhones say the same of a call that was cancelled. */
const tellAddress = (address: string) =>
  system.dialog('Nothing has opened?', `You can reach us at ${address}.`);

async function openOrTellAddress(link: string, address: string): Promise<void> {
  if (!(await openExternal(link))) tellAddress(address);
}

export const callZelto = () =>
  openOrTellAddress(`tel:${settings.supportPhoneNumber}`, settings.supportPhoneNumber);

/** The name is the member's own text: unencoded it could add recipients to the mail. */
export const emailZelto = (userName: string | null | undefined) =>
  openOrTellAddress(
    `mailto:${settings.supportEmail}?subject=App%20Support%20Request%20From%20${encodeURIComponent(userName || 'VISITOR')}`,
    settings.supportEmail,
  );

export async function textZelto(): Promise<void> {
  try {
    await smsComposer.open({ recipient: settings.supportSmsNumber, body: greeting });
  } catch (error) {
    logError(error, { fileName: 'SupportOptions', functionName: 'textZelto' });
    tellAddress(settings.supportSmsNumber);
  }
}

export async function whatsappZelto(): Promise<void> {
  // On Android the number goes with a second plus.
  const extraPlus = deviceInfo.os === 'ios' ? '' : '+';
  const phone = `${extraPlus}${settings.supportWhatsAppNumber}`;
  const isOpen = await openExternal(`whatsapp://send?text=${encodeURIComponent(greeting)}&phone=${phone}`);
  if (!isOpen) system.dialog(undefined, 'Make sure WhatsApp installed on your device');
}
