/**
 * G-0001 is the backend's; the app's own is CLIENT:G-0001.
 */
export const GenericErrorCode = {
  INTERNAL: 'G-0001',
  REQUEST_TIMED_OUT: 'G-0009',
} as const;
