/*
 * Runs the native sign-in of Apple, Facebook or Google and brings the answers into one shape,
 * ProviderAnswer. What a provider throws is replaced by a ClientError with a title and a message
 * for the member. The Facebook and Google flows end an earlier session before they ask, so the
 * order of calls inside them matters.
 */
import { settings } from '@/constants/settings';
import { ClientError } from '@/errors';
import { appleSignIn } from '@/platform/appleSignIn';
import { facebookLogin } from '@/platform/facebookLogin';
import { googleSignIn } from '@/platform/googleSignIn';
import type { IdentityCredential } from '@/platform/identityProvider/types';

export interface ProviderAnswer {
  /**
   * Its second value is the nonce for Apple and Facebook, and the access token for Google.
   */
  credential: IdentityCredential;
  /** What only this provider tells, and only now. */
  fullName?: { givenName?: string; familyName?: string };
  authorizationCode?: string;
  googleId?: string;
}

const failure = (message: string, title: string) =>
  new ClientError(message, { user_friendly: true, notification_details: { title } });

/**
 * The cast checks nothing at run time. An error without a code is simply unequal, and so counts as
 * a failure rather than a cancellation.
 */
const wasCancelled = (error: unknown, code: string) => (error as { code?: unknown }).code === code;

/** Undefined when Apple's answer identifies nobody. */
export async function getAppleCredentials(): Promise<ProviderAnswer | undefined> {
  try {
    const { identityToken, nonce, fullName, authorizationCode } = await appleSignIn.signIn([
      'email',
      'fullName',
    ]);
    // Not thrown, so the Apple wording below is not used: getCredentialsFromProvider turns
    // undefined into its general provider error.
    if (!identityToken) return undefined;
    return {
      credential: { kind: 'apple', token: identityToken, second: nonce },
      fullName,
      authorizationCode,
    };
  } catch (error) {
    throw wasCancelled(error, 'ERR_REQUEST_CANCELED')
      ? failure(
          'Sign-in with Apple was cancelled',
          "Apple Social login couldn't be completed since it was cancelled.",
        )
      : failure(
          'There was an error getting credentials from Apple.',
          "Apple Social login couldn't be completed due to an issue on our end. Please try again later.",
        );
  }
}

export async function getFacebookCredentials(): Promise<ProviderAnswer> {
  try {
    facebookLogin.logOut();
    const answer = await facebookLogin.logIn(['public_profile', 'email']);
    // Thrown only to reach the catch below, which drops this text. Cancelling and failing
    // therefore read the same to the member.
    if (!answer) throw new Error('The member cancelled.');
    return { credential: { kind: 'facebook', token: answer.token, second: answer.nonce } };
  } catch {
    throw failure('Sign-in with Facebook was cancelled', "Facebook Social login couldn't be completed.");
  }
}

/** Otherwise Google would take the account of the last time without asking. */
async function leaveGoogle() {
  if (await googleSignIn.isSignedIn()) await googleSignIn.signOut();
}

export async function getGoogleCredentials(): Promise<ProviderAnswer> {
  try {
    googleSignIn.configure({ scopes: ['profile'], webClientId: settings.googleWebClientId });
    // Stands after configure because it already calls googleSignIn, and before signIn because it
    // would otherwise end the new session. If it rejects here, the sign-in counts as failed.
    await leaveGoogle();
    const { idToken, accessToken, userId } = await googleSignIn.signIn();
    return { credential: { kind: 'google', token: idToken, second: accessToken }, googleId: userId };
  } catch (error) {
    // Whatever this says, the member must learn why the sign-in failed.
    await leaveGoogle().catch(() => {});
    throw wasCancelled(error, '-1')
      ? failure(
          'Sign-in with Google was cancelled',
          "Google Social login couldn't be completed since it was cancelled.",
        )
      : failure(
          'There was an error getting credentials from Google.',
          "Google Social login couldn't be completed due to an issue on our end. Please try again later.",
        );
  }
}
