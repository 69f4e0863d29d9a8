import { getStringAsync, setStringAsync } from 'expo-clipboard';
import { AppState, Platform } from 'react-native';
import type { Clipboard } from './types';

/** Long enough to find the shop's field for it. */
const SECRET_LASTS_MS = 10 * 60_000;

/** An iPhone forgets a secret when it is told to, Android by itself from version 13 on. */
const isForgotten = () => Platform.OS === 'ios' || Number(Platform.Version) >= 33;

let copied: { text: string; endsAt: number } | undefined;

async function forgetSecret(): Promise<void> {
  const secret = copied;
  if (!secret || Date.now() < secret.endsAt) return;
  const held = await getStringAsync();
  // To an app that is not in front Android's clipboard is empty. The next return tells.
  if (!held || copied !== secret) return;
  copied = undefined;
  if (held === secret.text) await setStringAsync('');
}

const forgetQuietly = () => void forgetSecret().catch(() => {});

let isWatching = false;

function forgetLater(text: string) {
  copied = { text, endsAt: Date.now() + SECRET_LASTS_MS };
  setTimeout(forgetQuietly, SECRET_LASTS_MS);
  // The clock of an app in the background stands still.
  if (!isWatching) AppState.addEventListener('focus', forgetQuietly);
  isWatching = true;
}

export const clipboard: Clipboard = {
  getText: () => getStringAsync(),
  async setText(text, { isSecret = false } = {}) {
    const end = new Date(Date.now() + SECRET_LASTS_MS);
    const secret = { android: { isSensitive: true }, ios: { localOnly: true, expiresAt: end } };
    await setStringAsync(text, isSecret ? secret : {});
    if (isSecret && !isForgotten()) forgetLater(text);
  },
};
