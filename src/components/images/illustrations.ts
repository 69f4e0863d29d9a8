/*
 * Gathers bundled illustration pictures under fixed keys, so that a screen names a picture by key
 * and not by its file path.
 */
import type { ImageSourcePropType } from 'react-native';

/**
 * `require` gives no useful type for a picture; casting to this one lets an entry stand as an
 * `Image` source.
 */
type Picture = ImageSourcePropType;

/**
 * The bundler resolves these paths while it builds, so each must stay a plain string literal. Keys
 * and file names differ: `Coin` is coin-5.png, `CoinStack` is coin-7.png.
 */
export const illustrations = {
  BalloonDog: require('../../../assets/images/quarla/illustrations/balloon-dog.png') as Picture,
  Cherries: require('../../../assets/images/quarla/illustrations/cherries-3.png') as Picture,
  Coin: require('../../../assets/images/quarla/illustrations/coin-5.png') as Picture,
  CoinStack: require('../../../assets/images/quarla/illustrations/coin-7.png') as Picture,
  DiscoBall: require('../../../assets/images/quarla/illustrations/discoball.png') as Picture,
  GiftCard: require('../../../assets/images/quarla/illustrations/gc15.png') as Picture,
  IceCreamBowl: require('../../../assets/images/quarla/illustrations/Ice-creambowl-silver.png') as Picture,
  Lock: require('../../../assets/images/quarla/illustrations/lock.png') as Picture,
  Medal: require('../../../assets/images/quarla/illustrations/Medal1.png') as Picture,
  PartiesCropped: require('../../../assets/images/quarla/illustrations/zelto-parties-cropped.png') as Picture,
  Rosette: require('../../../assets/images/quarla/illustrations/medal-pg1.png') as Picture,
  Target: require('../../../assets/images/quarla/illustrations/Target.png') as Picture,
};
