/*
 * Maps keys to the party pictures. The two cakes are separate files, not one picture drawn at two
 * sizes.
 */
import type { ImageSourcePropType } from 'react-native';

type Picture = ImageSourcePropType;

export const parties = {
  Cake: require('../../../assets/images/quarla/parties/cake-40.png') as Picture,
  CakeSmall: require('../../../assets/images/quarla/parties/cake-18.png') as Picture,
  NailPolish: require('../../../assets/images/quarla/parties/nailpolish.png') as Picture,
};
