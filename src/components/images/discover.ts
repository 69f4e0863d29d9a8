/*
 * Holds the pictures for the discover family as sources for an image view, keyed by what they
 * show.
 */
import type { ImageSourcePropType } from 'react-native';

/**
 * Wide enough for whatever the platform makes of a required picture, which on a phone is an asset
 * number.
 */
type Picture = ImageSourcePropType;

/**
 * Photographs in `jpg` and pictures in `png` stand side by side, and the ending is part of the
 * path: converting a file means changing its line here, while the key, and with it every use,
 * stays as it is.
 */
export const discoverImages = {
  AmexAngled: require('../../../assets/images/quarla/discover/amex-angled.jpg') as Picture,
  ChainLink: require('../../../assets/images/quarla/discover/chain-link.jpg') as Picture,
  Coupons: require('../../../assets/images/quarla/discover/coupons.png') as Picture,
  Dining: require('../../../assets/images/quarla/discover/dining.jpg') as Picture,
  Donate: require('../../../assets/images/quarla/discover/donate.jpg') as Picture,
  DoveCoins: require('../../../assets/images/quarla/discover/dove-coins.jpg') as Picture,
  Entertainment: require('../../../assets/images/quarla/discover/entertainment.jpg') as Picture,
  Fashion: require('../../../assets/images/quarla/discover/fashion.jpg') as Picture,
  Furniture: require('../../../assets/images/quarla/discover/furniture.jpg') as Picture,
  Grocery: require('../../../assets/images/quarla/discover/grocery.jpg') as Picture,
  Headphones: require('../../../assets/images/quarla/discover/headphones.png') as Picture,
  Sneaker: require('../../../assets/images/quarla/discover/sneaker.png') as Picture,
  ToteBag: require('../../../assets/images/quarla/discover/tote-bag.png') as Picture,
  Travel: require('../../../assets/images/quarla/discover/travel.jpg') as Picture,
  WalletWithCards: require('../../../assets/images/quarla/discover/wallet-with-cards.png') as Picture,
  WalletWithCoupons: require('../../../assets/images/quarla/discover/wallet-with-coupons.png') as Picture,
};
