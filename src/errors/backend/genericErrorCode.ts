export const GenericErrorCode = {
  INTERNAL: 'G-0001',
  REQUEST_TIMED_OUT: 'G-0009',
  KEY_OF_ANOTHER_REQUEST: 'G-0010',
} as const;
