/*
 * Holds the gift card family's one picture as an image source.
 */
import type { ImageSourcePropType } from 'react-native';

type Picture = ImageSourcePropType;

export const giftCardImages = {
  FlashDeal: require('../../../assets/images/quarla/gift-cards/flash-deal.png') as Picture,
};
