import { Image } from 'react-native';
import { giftCardImages } from '../images/giftCards';

/** The mark of an amount that earns more for a limited time. The text beside it speaks for it. */
export const FlashDealIcon = ({ size }: { size: number }) => (
  <Image aria-hidden source={giftCardImages.FlashDeal} style={{ width: size, height: size }} />
);
