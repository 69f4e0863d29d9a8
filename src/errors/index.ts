export { BackendErrorCode } from './backendErrorCode';
export { ClientErrorCode } from './clientErrorCode';
export {
  ClientError,
  type ClientErrorOptions,
  FetchError,
  NotPaidAgain,
  placeOf,
  RefusedError,
  RozazEzuzodError,
  UNCONFIRMED,
  UnconfirmedError,
} from './errorClasses';
export { getErrorPayloadByCode } from './getErrorPayloadByCode';
export type { ErrorRecord, NotificationButton, NotificationDetails } from './types';
