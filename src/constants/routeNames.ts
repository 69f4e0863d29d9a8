/**
 * Names of routes, kept as literal types by `as const`.
 */
export const Routes = {
  EMAIL_VERIFICATION: 'EmailVerification',
  ACCOUNT_INFO: 'AccountInfo',
  DRAWER_NAV: 'DrawerNav',
} as const;
