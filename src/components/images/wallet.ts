/*
 * Maps keys to the bundled pictures in the wallet folder, typed as image sources.
 */
import type { ImageSourcePropType } from 'react-native';

/**
 * The cast is taken on trust by the compiler: it says what `require` returns, but does not check
 * the picture itself.
 */
type Picture = ImageSourcePropType;

/**
 * File names here mix cases and separators, as in Cash-Wiggle.png and challenge_img.png. Keep the
 * exact spelling, since a build on a case-sensitive disk does not find a path whose case differs.
 * `Coin` loads coin-3.png.
 */
export const walletImages = {
  BlueGemStone: require('../../../assets/images/quarla/wallet/blue-gemstone.png') as Picture,
  CardStackLogo: require('../../../assets/images/quarla/wallet/card-stack-logo.png') as Picture,
  CashWiggle: require('../../../assets/images/quarla/wallet/Cash-Wiggle.png') as Picture,
  Challenge: require('../../../assets/images/quarla/wallet/challenge_img.png') as Picture,
  Coin: require('../../../assets/images/quarla/wallet/coin-3.png') as Picture,
  Crown: require('../../../assets/images/quarla/wallet/crown.png') as Picture,
  IceCream: require('../../../assets/images/quarla/wallet/IceCream.png') as Picture,
  MaximizeImg: require('../../../assets/images/quarla/wallet/maximize_img.png') as Picture,
  Megaphone: require('../../../assets/images/quarla/wallet/megaphone.png') as Picture,
  MessageImg: require('../../../assets/images/quarla/wallet/message_img.png') as Picture,
  PaperAirplane: require('../../../assets/images/quarla/wallet/PaperAirplane.png') as Picture,
  PigCoin: require('../../../assets/images/quarla/wallet/PigCoin.png') as Picture,
  Rocket: require('../../../assets/images/quarla/wallet/rocket.png') as Picture,
  Slingshot: require('../../../assets/images/quarla/wallet/Slingshot.png') as Picture,
};
