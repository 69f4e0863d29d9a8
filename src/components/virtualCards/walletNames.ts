import { deviceInfo } from '@/platform/deviceInfo';
import { virtualCardIcons } from '../icons/icons';
import { virtualCardImages } from '../images/virtualCards';

/** The phone's wallet, how one pays with it, and how both look. */
export const walletOf = (os = deviceInfo.os) =>
  os === 'ios'
    ? {
        name: 'Apple Wallet',
        payment: 'Apple Pay',
        /** As the texts of the page that adds a card call it. */
        place: 'Apple Wallet',
        Logo: virtualCardIcons.ApplePay,
        BorderedLogo: virtualCardIcons.ApplePayBorder,
        hand: virtualCardImages.CardIOS,
        croppedHand: virtualCardImages.CardIOSCropped,
      }
    : {
        name: 'Google Pay',
        payment: 'Google Pay',
        place: 'Google Wallet',
        Logo: virtualCardIcons.GPay,
        BorderedLogo: virtualCardIcons.GPayBorder,
        hand: virtualCardImages.CardAndroid,
        croppedHand: virtualCardImages.CardAndroidCropped,
      };

/** While no offer tells a rate, in per cent. */
export const USUAL_RATE = 1.5;
