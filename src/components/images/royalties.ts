/*
 * Maps keys to the bundled pictures in the royalties folder, typed as image sources.
 */
import type { ImageSourcePropType } from 'react-native';

type Picture = ImageSourcePropType;

/**
 * `Cherries` is a file of its own, not the one under the same key in `illustrations`.
 * `CoinCropped` loads cropped-coin-stack.png, so search by path when replacing a file.
 */
export const royaltiesImages = {
  AccumulateEarnings: require('../../../assets/images/quarla/royalties/accumulate-earnings.png') as Picture,
  Cherries: require('../../../assets/images/quarla/royalties/cherries.png') as Picture,
  CoinCropped: require('../../../assets/images/quarla/royalties/cropped-coin-stack.png') as Picture,
  FeatureImage: require('../../../assets/images/quarla/royalties/feature-image.png') as Picture,
  GatherTroops: require('../../../assets/images/quarla/royalties/gather-troops.png') as Picture,
  GetCash: require('../../../assets/images/quarla/royalties/get-cash.png') as Picture,
  LevelUp: require('../../../assets/images/quarla/royalties/level-up.png') as Picture,
};
