/*
 * Describes a failed social sign-in: the code is both the key of the record and a field inside it,
 * so the two must stay the same.
 */
import { AlertType, ZeltoNotificationLevel } from '@/constants/appEnums';
import type { ErrorRecord } from '../types';
import { clientRecord } from './clientRecord';

export const Auth = {
  SOCIAL_AUTHENTICATION_PROVIDER_ERROR: 'CLIENT:AUTH-0001',
} as const;

/**
 * Keyed by plain string, so the compiler does not notice a code without a record.
 */
export const AuthErrors: Record<string, ErrorRecord> = {
  [Auth.SOCIAL_AUTHENTICATION_PROVIDER_ERROR]: clientRecord(
    Auth.SOCIAL_AUTHENTICATION_PROVIDER_ERROR,
    'SocialAuthenticationProviderError',
    'Error with authentication provider.',
    {
      title: "Social login couldn't be completed.",
      level: ZeltoNotificationLevel.WARNING,
      type: AlertType.ALERT,
    },
  ),
};
