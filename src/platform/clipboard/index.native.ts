import { getStringAsync, setStringAsync } from 'expo-clipboard';
import type { Clipboard } from './types';

/** Long enough to find the shop's field for it. Android forgets by itself. */
const SECRET_LASTS_MS = 10 * 60_000;

export const clipboard: Clipboard = {
  getText: () => getStringAsync(),
  async setText(text, { isSecret = false } = {}) {
    const end = new Date(Date.now() + SECRET_LASTS_MS);
    const secret = { android: { isSensitive: true }, ios: { localOnly: true, expiresAt: end } };
    await setStringAsync(text, isSecret ? secret : {});
  },
};
