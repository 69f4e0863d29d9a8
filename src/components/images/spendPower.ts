/*
 * Maps keys to the bundled pictures in the spend-power folder, typed as image sources.
 */
import type { ImageSourcePropType } from 'react-native';

type Picture = ImageSourcePropType;

/**
 * `Coin` here loads coin.png, a different file from the `Coin` of `illustrations` or of
 * `walletImages`.
 */
export const spendPowerImages = {
  Airplane: require('../../../assets/images/quarla/spend-power/airplane.png') as Picture,
  Coin: require('../../../assets/images/quarla/spend-power/coin.png') as Picture,
  OpenLaptop: require('../../../assets/images/quarla/spend-power/open-laptop.png') as Picture,
  QuestionCoin: require('../../../assets/images/quarla/spend-power/question-coin.png') as Picture,
  ZeltoPower: require('../../../assets/images/quarla/spend-power/zelto-power.png') as Picture,
};
