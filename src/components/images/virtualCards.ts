import type { ImageSourcePropType } from 'react-native';

type Picture = ImageSourcePropType;

export const virtualCardImages = {
  MasterCard: require('../../../assets/images/quarla/virtual-cards/master-card.png') as Picture,
};
