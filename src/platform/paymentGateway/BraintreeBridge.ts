/*
 * Gives the native Braintree module one promise-based face on both phones. Each method chooses by
 * platform: iOS callbacks are wrapped into promises, Android's promises are passed on, and a
 * method that the platform lacks rejects. Nothing here checks that the module exists, so callers
 * must look at hasGateway first.
 */
import { requireOptionalNativeModule } from 'expo';
import { NativeModules, Platform } from 'react-native';
import type { ApplePayRequest, GooglePayRequest, PayResult } from './types';

/** iOS answers every call through one of these. */
type OnAnswer<Result> = (error: unknown, result?: Result | null) => void;

/**
 * This and AndroidGateway describe the same native module as each platform offers it. Nothing
 * checks them at run time, so a wrong name or argument shows only when it is called.
 */
interface IosGateway {
  setupWithURLScheme(clientToken: string, scheme: string, onDone: (success: unknown) => void): void;
  setup(clientToken: string, onAnswer: OnAnswer<unknown>): void;
  getDeviceData(options: object, onAnswer: OnAnswer<string>): void;
  showPayPalViewController(options: object, onAnswer: OnAnswer<string>): void;
  showVenmoViewController(onAnswer: OnAnswer<string>): void;
  showApplePayViewController(request: ApplePayRequest, onAnswer: OnAnswer<PayResult>): void;
}

interface AndroidGateway {
  setup(clientToken: string): Promise<unknown>;
  getDeviceData(): Promise<string>;
  paypalRequest(options: object): Promise<string>;
  venmoRequest(): Promise<string>;
  showGooglePayViewController(request: GooglePayRequest): Promise<PayResult>;
}

/** The gateway's makers offer SDKs for both phones and none for React Native: a build brings its own module. */
const module: unknown = NativeModules.Braintree ?? requireOptionalNativeModule('Braintree');
/**
 * Both constants hold the same object; isIos tells which of the two types fits it.
 */
const ios = module as IosGateway;
const android = module as AndroidGateway;
const isIos = Platform.OS === 'ios';

/**
 * False when neither lookup found a module. Every call through ios or android would then fail.
 */
export const hasGateway = !!module;

/** Rejects with the error as it came: a sheet that the member closes gives none. */
const answerOf = <Result>(call: (onAnswer: OnAnswer<Result>) => void) =>
  new Promise<Result>((resolve, reject) => {
    // The result decides: if there is one, an error beside it is ignored, and an empty string
    // counts as none. With neither, the promise rejects with undefined, which the sheets in
    // index.native.ts take for a closed sheet.
    call((error, result) => (result ? resolve(result) : reject(error)));
  });

/**
 * The promise never resolves, so its type fits every method here. onlyOn('ios',
 * 'setupWithURLScheme') rejects with "setupWithURLScheme is only available on ios devices".
 */
const onlyOn = (phones: string, operation: string) =>
  Promise.reject(new Error(`${operation} is only available on ${phones} devices`));

/** One promise for each call of the native module, whose two versions differ in names and manners. */
export const BraintreeBridge = {
  setupWithURLScheme(clientToken: string, scheme: string): Promise<true> {
    if (!isIos) return onlyOn('ios', 'setupWithURLScheme');
    return new Promise((resolve, reject) => {
      // answerOf does not fit, as this callback has a single argument. Only true itself is
      // success; a text such as 'refused' is truthy and must still reject.
      ios.setupWithURLScheme(clientToken, scheme, (success) =>
        success === true ? resolve(true) : reject(new Error('Invalid Token')),
      );
    });
  },
  setup: (clientToken: string): Promise<unknown> =>
    isIos ? answerOf((onAnswer) => ios.setup(clientToken, onAnswer)) : android.setup(clientToken),
  // Android's call takes no options, so they are dropped there.
  getDeviceData: (options = {}): Promise<string> =>
    isIos ? answerOf((onAnswer) => ios.getDeviceData(options, onAnswer)) : android.getDeviceData(),
  showPayPalViewController: (options = {}): Promise<string> =>
    isIos
      ? answerOf((onAnswer) => ios.showPayPalViewController(options, onAnswer))
      : android.paypalRequest(options),
  showVenmoViewController: (): Promise<string> =>
    isIos ? answerOf((onAnswer) => ios.showVenmoViewController(onAnswer)) : android.venmoRequest(),
  showApplePayViewController: (request: ApplePayRequest): Promise<PayResult> =>
    isIos
      ? answerOf((onAnswer) => ios.showApplePayViewController(request, onAnswer))
      : onlyOn('ios', 'showApplePayViewController'),
  showGooglePayViewController: (request: GooglePayRequest): Promise<PayResult> =>
    isIos ? onlyOn('android', 'showGooglePayViewController') : android.showGooglePayViewController(request),
};
