/*
 * Turns the name of a provider into what the app knows of the person. The native sign-in comes
 * first, because its credential is what the identity provider needs to name a user; the two
 * answers are then merged into one SocialCredential. The credential itself is returned beside it,
 * so that the caller can link it afterwards. Nothing is stored here.
 */
import { logError, logErrorMessage } from '@/api/logger';
import { ClientErrorCode, RozazEzuzodError } from '@/errors';
import { identityProvider } from '@/platform/identityProvider';
import type { IdentityCredential, IdentityUser } from '@/platform/identityProvider/types';
import { isMember } from '@/utils/records';
import { textOf } from '@/utils/text';
import {
  getAppleCredentials,
  getFacebookCredentials,
  getGoogleCredentials,
  type ProviderAnswer,
} from './providerCredentials';

/** What the app knows of somebody's account with Apple, Facebook or Google. */
export interface SocialCredential {
  /**
   * The provider's own token, taken from its credential, not one that the identity provider
   * issued.
   */
  authToken: string;
  emailAddress?: string;
  firstName?: string;
  lastName?: string;
  accountAvatarUrl?: string;
  appleId?: string;
  authorizationCode?: string;
  facebookId?: string;
  googleId?: string;
}

/**
 * The keys serve twice: as the SocialProvider type, and at run time as the names that
 * getCredentialsFromProvider accepts.
 */
const providers = {
  apple: getAppleCredentials,
  facebook: getFacebookCredentials,
  google: getGoogleCredentials,
};

export type SocialProvider = keyof typeof providers;

/** Each provider tells the name and the account's id in a place of its own. */
function detailsOf(
  { credential, fullName, authorizationCode, googleId }: ProviderAnswer,
  user: IdentityUser,
) {
  const { profile, uid } = user;
  // A kind without a case here would give undefined, and spreading that adds neither a name nor an
  // id.
  switch (credential.kind) {
    case 'apple':
      return {
        firstName: fullName?.givenName,
        lastName: fullName?.familyName,
        appleId: uid,
        authorizationCode,
      };
    case 'facebook':
      return {
        // An iPhone's token tells the same under other names.
        firstName: textOf(profile.first_name ?? profile.given_name),
        lastName: textOf(profile.last_name ?? profile.family_name),
        facebookId: textOf(profile.id ?? profile.sub),
      };
    case 'google':
      return { firstName: textOf(profile.given_name), lastName: textOf(profile.family_name), googleId };
  }
}

/**
 * Removes the keys whose value is undefined; null and empty strings stay. For example, {
 * firstName: undefined, googleId: 'g1' } becomes { googleId: 'g1' }.
 */
const withoutGaps = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as Fields;

const providerFailure = () => new RozazEzuzodError(ClientErrorCode.Auth.SOCIAL_AUTHENTICATION_PROVIDER_ERROR);

async function identify(credential: IdentityCredential): Promise<IdentityUser> {
  try {
    return await identityProvider.signIn(credential);
  } catch (error) {
    // The cause is kept in the log only, since the error thrown next does not carry it.
    logError(error, { fileName: 'useAuth', functionName: 'signInWithCredential' });
    throw providerFailure();
  }
}

/** Asks the provider who the person is. Rejects with an error that is meant for their eyes. */
export async function getCredentialsFromProvider(provider: string) {
  // The parameter is a plain string, so the name is checked at run time. An inherited name such as
  // 'toString' must not pass, or a method of Object would be called as a provider. It ends as
  // undefined, just like an Apple answer without a token.
  const answer = isMember(providers, provider) ? await providers[provider]() : undefined;
  if (!answer) {
    logErrorMessage({
      fileName: 'useAuth',
      functionName: 'getCredentialsFromProvider',
      loggerMsg: 'social auth dismissed',
    });
    throw providerFailure();
  }
  const user = await identify(answer.credential);
  const socialCredential: SocialCredential = withoutGaps({
    authToken: answer.credential.token,
    emailAddress: textOf(user.profile.email),
    accountAvatarUrl: user.photoURL,
    ...detailsOf(answer, user),
  });
  return { socialCredential, firebaseLinkCredential: answer.credential };
}
