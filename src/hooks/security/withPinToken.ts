import { hideAlert } from '@/api/alerts';
import { answerBehind, isAgreedRefusal, isPinNeeded, isRefusal } from '@/api/isRefusal';
import { ClientError } from '@/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { randomId } from '@/platform/randomId';
import { store } from '@/store/store';
import { forgetHeldTokens, heldPinToken, sessionToken } from './heldToken';

/** The member has left the pad. */
export class NoPinEntered extends ClientError {
  constructor() {
    super('No PIN was entered.');
  }
}

/** Shows the PIN pad, or the pages for a first PIN. Null when no PIN has come of it. */
function askForPin(): Promise<string | null> {
  if (!store.getState().user.user.hasPinCode) {
    void NavigationService.navigate('CreatePin');
    return Promise.resolve(null);
  }
  return new Promise((resolve) => {
    void NavigationService.navigate('CheckPin', {
      proofFor: randomId(),
      onCancelGoBack: true,
      onSuccess: (token) => resolve(token ?? null),
      onLeave: () => resolve(null),
    });
  });
}

/**
 * Sends what the server takes only with a PIN token: moving money. This is the one way to such a token; the copies in the
 * store do not grow old, so nobody reads them. Only `revealGiftCard` does, whose page closes when the server refuses.
 *
 *     await withPinToken((token) => send({ ...input, token }), tokenOfTheGate);
 *
 * Without a token, the one that still counts is taken, else the member types the PIN. When the server wants a newer proof,
 * the PIN pad opens and the request goes out once more. Rejects when the member leaves the pad.
 */
export async function withPinToken<Answer>(
  send: (token: string) => Promise<Answer>,
  token: string | null | undefined = heldPinToken() ?? sessionToken(),
): Promise<Answer> {
  try {
    if (token) return await send(token);
  } catch (error) {
    // A refusal that does not say what it is about may mean the token: the next try brings another one.
    const refusal = answerBehind(error);
    if (isRefusal(refusal) && !isAgreedRefusal(refusal)) forgetHeldTokens();
    if (!isPinNeeded(error)) throw error;
    // The pad itself says what is wanted.
    hideAlert();
  }
  const typed = await askForPin();
  if (!typed) throw new NoPinEntered();
  return send(typed);
}
