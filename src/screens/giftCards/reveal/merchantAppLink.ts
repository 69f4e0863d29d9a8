import type { ImageSourcePropType } from 'react-native';
import { settings } from '@/constants/settings';

type Picture = ImageSourcePropType;

/** An app that takes a card's code itself. */
export interface MerchantAppLink {
  title: string;
  subtitle: string;
  buttonTitle: string;
  banner?: Picture;
  deepLink?: string;
  /** Where the app is to be had. */
  iosUrl?: string;
  androidUrl?: string;
}

const banners: Record<string, Picture> = {
  Uber: require('../../../../assets/images/deepLink/uber.png') as Picture,
  'Uber Eats': require('../../../../assets/images/deepLink/uberEats.png') as Picture,
};

/** Undefined for a merchant without such an app, or a card without a code. */
export function getMerchantAppLink(
  merchantName?: string | null,
  code?: string | null,
): MerchantAppLink | undefined {
  const banner = Object.hasOwn(banners, merchantName ?? '') ? banners[merchantName ?? ''] : undefined;
  if (!code || !banner) return undefined;
  const { ridePartnerClientId, ridePartnerIosUrl, ridePartnerAndroidUrl } = settings;
  return {
    banner,
    title: 'Tap to add your gift card code to your Uber Cash balance.',
    subtitle: 'You will be directed to Uber app.',
    buttonTitle: 'Add Uber Cash balance',
    deepLink: `uber://?action=applyPromo&client_id=${ridePartnerClientId}&promo=${encodeURIComponent(code)}`,
    iosUrl: ridePartnerIosUrl,
    androidUrl: ridePartnerAndroidUrl,
  };
}
