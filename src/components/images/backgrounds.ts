/*
 * Holds the background pictures as image sources, under names that the code can use without
 * knowing the files.
 */
import type { ImageSourcePropType } from 'react-native';

/**
 * `require` has no useful type for a picture; the cast gives each entry the type that an image
 * view's `source` takes.
 */
type Picture = ImageSourcePropType;

/**
 * Each path is written out in full because the bundler finds assets by reading literal `require`
 * calls; a path put together at run time would not be found. A key need not follow its file, as
 * `PinkClouds` shows with `bottom-pink-cloud.png`. The case of a file name counts on some systems,
 * so `Heart.png` keeps its capital.
 */
export const backgroundImages = {
  AuroraStarfield: require('../../../assets/images/quarla/backgrounds/aurora-starfield.png') as Picture,
  CakeBackground: require('../../../assets/images/quarla/backgrounds/cake-background.png') as Picture,
  CloudsBackground: require('../../../assets/images/quarla/backgrounds/clouds-background.png') as Picture,
  CloudsBackground2: require('../../../assets/images/quarla/backgrounds/clouds-background-2.png') as Picture,
  Crown: require('../../../assets/images/quarla/backgrounds/crown.png') as Picture,
  DessertCloud: require('../../../assets/images/quarla/backgrounds/desert-with-clouds.png') as Picture,
  FallingCoinsCropped:
    require('../../../assets/images/quarla/backgrounds/falling-coins-cropped.png') as Picture,
  GlobePinkClouds: require('../../../assets/images/quarla/backgrounds/globe-with-pink-clouds.png') as Picture,
  Heart: require('../../../assets/images/quarla/backgrounds/Heart.png') as Picture,
  HillsCloud: require('../../../assets/images/quarla/backgrounds/hills-with-clouds.png') as Picture,
  HotelBell: require('../../../assets/images/quarla/backgrounds/hotel-bell.png') as Picture,
  HotelBell1: require('../../../assets/images/quarla/backgrounds/hotel-bell-1.png') as Picture,
  Hourglass: require('../../../assets/images/quarla/backgrounds/hourglass.png') as Picture,
  MultiStackedCards: require('../../../assets/images/quarla/backgrounds/multi-stacked-cards.png') as Picture,
  PinkClouds: require('../../../assets/images/quarla/backgrounds/bottom-pink-cloud.png') as Picture,
  Sunglasses: require('../../../assets/images/quarla/backgrounds/sunglasses.png') as Picture,
};
