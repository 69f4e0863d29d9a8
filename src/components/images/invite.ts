/*
 * Maps keys to the bundled pictures in the invite folder, typed as image sources.
 */
import type { ImageSourcePropType } from 'react-native';

type Picture = ImageSourcePropType;

/**
 * A path joined together at run time would not be found by the bundler.
 */
export const inviteImages = {
  CherriesCropped: require('../../../assets/images/quarla/invite/cropped-cherries.png') as Picture,
  FallingCoinHearts: require('../../../assets/images/quarla/invite/falling-coin-hearts.png') as Picture,
  HeartGlossy: require('../../../assets/images/quarla/invite/heart-glossy.png') as Picture,
  PayFriends: require('../../../assets/images/quarla/invite/pay-friends.png') as Picture,
};
