import { createReducer, replacer } from '../createReducer';

/** One check of an identity document, from its first screen until it is sent. Memory only: it holds pictures of it. */
export interface DocumentVerificationState {
  /** The capture service's session object. */
  vouchedSession: object | null;
  jobId: string | null;
  documentType: string | null;
  idImage: string | null;
  selfieImage: string | null;
  isSupportedId: boolean | null;
  documentRetryCount: number;
  selfieRetryCount: number;
  /** The check runs through the bank-linking service. */
  isKYC: boolean;
  /** The check was started from the identity-information screen. */
  isKYCFlow: boolean | null;
}

const initialState = (): DocumentVerificationState => ({
  vouchedSession: null,
  jobId: null,
  documentType: null,
  idImage: null,
  selfieImage: null,
  isSupportedId: null,
  documentRetryCount: 0,
  selfieRetryCount: 0,
  isKYC: false,
  isKYCFlow: null,
});

const replace = replacer<DocumentVerificationState>();

export default createReducer(initialState, {
  SET_DOCUMENT_VERIFICATION_JOB_ID: replace('jobId'),
  SET_DOCUMENT_TYPE: replace('documentType'),
  SET_ID_IMAGES: replace('idImage'),
  SET_SELFIE_IMAGES: replace('selfieImage'),
  SET_IS_SUPPORTED_ID_STATUS: replace('isSupportedId'),
  SET_DOCUMENT_RETRY_COUNT: replace('documentRetryCount'),
  SET_SELFIE_RETRY_COUNT: replace('selfieRetryCount'),
  SET_VOUCHED_SESSION: replace('vouchedSession'),
  SET_IS_KYC: replace('isKYC'),
  SET_IS_KYC_FLOW: replace('isKYCFlow'),
  RESET_DOCUMENT_VERIFICATION: initialState,
});
