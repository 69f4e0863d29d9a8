import type { ImageSourcePropType } from 'react-native';

type Picture = ImageSourcePropType;

export const virtualCardImages = {
  Vault: require('../../../assets/images/quarla/virtual-cards/vault.png') as Picture,
  MasterCard: require('../../../assets/images/quarla/virtual-cards/master-card.png') as Picture,
};
