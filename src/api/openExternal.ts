import { system } from '@/platform/system';
import { logError } from './logger';

const schemes = ['http', 'https', 'mailto', 'tel', 'sms', 'whatsapp', 'market', 'uber', 'zelto', 'zizavuvu'];

/**
 * The one way to hand an address to the phone. Addresses also come from the backend and from links, so only the
 * schemes that the app has a use for get through. Answers whether the phone took it.
 */
export async function openExternal(address: string): Promise<boolean> {
  try {
    const scheme = /^([a-z][a-z\d+.-]*):/i.exec(address)?.[1]?.toLowerCase();
    if (!scheme || !schemes.includes(scheme)) throw new Error(`Refused to open "${address}"`);
    await system.openUrl(address);
    return true;
  } catch (failure) {
    logError(failure, { fileName: 'openExternal', functionName: 'openExternal' });
    return false;
  }
}
