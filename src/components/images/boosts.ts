/*
 * Holds the rocket pictures for boosts, in two sizes and a cropped form, as sources for an image
 * view.
 */
import type { ImageSourcePropType } from 'react-native';

type Picture = ImageSourcePropType;

export const boosts = {
  Rocket: require('../../../assets/images/quarla/boosts/rocket-40.png') as Picture,
  RocketSmall: require('../../../assets/images/quarla/boosts/rocket-18.png') as Picture,
  RocketCropped: require('../../../assets/images/quarla/boosts/cropped-rocket.png') as Picture,
};
