/**
 * Backend codes for arguments, grouped under `BackendErrorCode.Arguments` and matched as whole
 * strings.
 */
export const ArgumentsErrorCode = {
  INVALID: 'ARG-0001',
  MISSING: 'ARG-0002',
} as const;
