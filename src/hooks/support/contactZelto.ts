import { logError } from '@/api/logger';
import { openExternal } from '@/api/openExternal';
import { settings } from '@/constants/settings';
import { deviceInfo } from '@/platform/deviceInfo';
import { smsComposer } from '@/platform/smsComposer';
import { system } from '@/platform/system';

const greeting = 'Hi Zelto, I need support.';

export const callZelto = () => openExternal(`tel:${settings.supportPhoneNumber}`);

/** The name is the member's own text: unencoded it could add recipients to the mail. */
export const emailZelto = (userName: string | null | undefined) =>
  openExternal(
    `mailto:${settings.supportEmail}?subject=App%20Support%20Request%20From%20${encodeURIComponent(userName || 'VISITOR')}`,
  );

export async function textZelto(): Promise<void> {
  try {
    await smsComposer.open({ recipient: settings.supportSmsNumber, body: greeting });
  } catch (error) {
    logError(error, { fileName: 'SupportOptions', functionName: 'textZelto' });
  }
}

export async function whatsappZelto(): Promise<void> {
  // On Android the number goes with a second plus.
  const extraPlus = deviceInfo.os === 'ios' ? '' : '+';
  const phone = `${extraPlus}${settings.supportWhatsAppNumber}`;
  const isOpen = await openExternal(`whatsapp://send?text=${encodeURIComponent(greeting)}&phone=${phone}`);
  if (!isOpen) system.dialog(undefined, 'Make sure WhatsApp installed on your device');
}
