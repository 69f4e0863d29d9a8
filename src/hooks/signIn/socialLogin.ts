import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { logError } from '@/api/logger';
import { parseError } from '@/api/parseError';
import { AlertType, ZeltoNotificationLevel } from '@/constants/appEnums';
import { identityProvider } from '@/platform/identityProvider';
import type { IdentityCredential } from '@/platform/identityProvider/types';
import { afterAuth } from '../session/afterAuth';
import { authRequest } from '../session/authRequest';
import { onSignInFailure, phoneFacts } from '../session/signIn';
import { getCredentialsFromProvider, type SocialCredential, type SocialProvider } from './socialCredential';

const loggerDetails = { fileName: 'useAuth', functionName: 'socialLogin' };

async function askProvider(provider: SocialProvider) {
  try {
    return await getCredentialsFromProvider(provider);
  } catch (error) {
    parseError(error, {
      loggerDetails: {
        ...loggerDetails,
        loggerMsg: `Error getting social auth credentials from ${provider}.`,
      },
      notificationOptions: { type: AlertType.ALERT, level: ZeltoNotificationLevel.DANGER, duration: 5000 },
    });
    return undefined;
  }
}

export const linkProviderCredential = (credential: IdentityCredential) => identityProvider.link(credential);

async function enter(socialCredential: SocialCredential) {
  const { authToken, emailAddress, facebookId, googleId, appleId, authorizationCode } = socialCredential;
  const payload = await authRequest('/user/login/social-oauth', {
    omitLogging: true,
    body: {
      credentials: { authToken, emailAddress, facebookId, googleId, appleId, authorizationCode },
      ...(await phoneFacts('socialLogin')),
    },
  });
  riskifiedLogRequest(RISKIFIED_ACTION.LOGIN);
  // Apple tells a name once only: what our server does not know takes it away from nobody.
  const told = Object.entries(payload.socialAuth ?? {}).filter(([, value]) => value !== null && value !== '');
  await afterAuth({ payload, registrationData: { ...socialCredential, ...Object.fromEntries(told) } });
}

/**
 * Signs in with an account of Apple, Facebook or Google. A provider that fails or is cancelled has been reported
 * and counts as done; a failure of our own server is reported and passed on.
 */
export async function socialLogin(provider: SocialProvider): Promise<void> {
  const answer = await askProvider(provider);
  if (!answer) return;
  await linkProviderCredential(answer.firebaseLinkCredential).catch((error) =>
    logError(error, loggerDetails),
  );
  try {
    await enter(answer.socialCredential);
  } catch (error) {
    onSignInFailure(error, 'socialLogin');
    throw error;
  } finally {
    // It has said who they are. It would keep their name and address on the phone, whoever signs out of the app.
    identityProvider.signOut().catch((error) => logError(error, loggerDetails));
  }
}
