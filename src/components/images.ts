import type { ImageSourcePropType } from 'react-native';
import { drawing } from './icons/Drawing';
import { icons } from './icons/icons';

type Picture = ImageSourcePropType;

export const heroImages = { Onboarding: drawing('Onboarding'), OrangeSlice: drawing('OrangeSlice') };

export const maximizeImages = {
  CompletedSparkles: drawing('CompletedSparkles'),
  CompletedSparklesSmall: drawing('CompletedSparklesSmall'),
};

export const discoverImages = {
  AmexAngled: require('../../assets/images/quarla/discover/amex-angled.jpg') as Picture,
  ChainLink: require('../../assets/images/quarla/discover/chain-link.jpg') as Picture,
  Coupons: require('../../assets/images/quarla/discover/coupons.png') as Picture,
  Dining: require('../../assets/images/quarla/discover/dining.jpg') as Picture,
  Donate: require('../../assets/images/quarla/discover/donate.jpg') as Picture,
  DoveCoins: require('../../assets/images/quarla/discover/dove-coins.jpg') as Picture,
  Entertainment: require('../../assets/images/quarla/discover/entertainment.jpg') as Picture,
  Fashion: require('../../assets/images/quarla/discover/fashion.jpg') as Picture,
  Furniture: require('../../assets/images/quarla/discover/furniture.jpg') as Picture,
  Grocery: require('../../assets/images/quarla/discover/grocery.jpg') as Picture,
  Headphones: require('../../assets/images/quarla/discover/headphones.png') as Picture,
  Sneaker: require('../../assets/images/quarla/discover/sneaker.png') as Picture,
  ToteBag: require('../../assets/images/quarla/discover/tote-bag.png') as Picture,
  Travel: require('../../assets/images/quarla/discover/travel.jpg') as Picture,
  WalletWithCards: require('../../assets/images/quarla/discover/wallet-with-cards.png') as Picture,
  WalletWithCoupons: require('../../assets/images/quarla/discover/wallet-with-coupons.png') as Picture,
};

export const boosts = {
  Rocket: require('../../assets/images/quarla/boosts/rocket-40.png') as Picture,
  RocketSmall: require('../../assets/images/quarla/boosts/rocket-18.png') as Picture,
  RocketCropped: require('../../assets/images/quarla/boosts/cropped-rocket.png') as Picture,
};

export const parties = {
  Cake: require('../../assets/images/quarla/parties/cake-40.png') as Picture,
  CakeSmall: require('../../assets/images/quarla/parties/cake-18.png') as Picture,
  NailPolish: require('../../assets/images/quarla/parties/nailpolish.png') as Picture,
};

export const logos = {
  Amex: require('../../assets/images/quarla/logos/Amex.png') as Picture,
  Discover: require('../../assets/images/quarla/logos/Discover.png') as Picture,
  Mastercard: require('../../assets/images/quarla/logos/Mastercard.png') as Picture,
  Visa: require('../../assets/images/quarla/logos/Visa.png') as Picture,
  /** A drawing: placed as an element, not as a source. */
  Zelto: drawing('Zelto'),
  ZeltoMulti2: require('../../assets/images/quarla/logos/zelto-logo-multi-2.png') as Picture,
  ZeltoSM: require('../../assets/images/quarla/logos/Zelto-sm.png') as Picture,
  SMS: require('../../assets/images/quarla/logos/sms.png') as Picture,
  WhatsApp: require('../../assets/images/quarla/logos/WhatsApp.png') as Picture,
};

export const inviteImages = {
  CherriesCropped: require('../../assets/images/quarla/invite/cropped-cherries.png') as Picture,
  FallingCoinHearts: require('../../assets/images/quarla/invite/falling-coin-hearts.png') as Picture,
  HeartGlossy: require('../../assets/images/quarla/invite/heart-glossy.png') as Picture,
  PayFriends: require('../../assets/images/quarla/invite/pay-friends.png') as Picture,
};

export const royaltiesImages = {
  AccumulateEarnings: require('../../assets/images/quarla/royalties/accumulate-earnings.png') as Picture,
  CoinCropped: require('../../assets/images/quarla/royalties/cropped-coin-stack.png') as Picture,
  FeatureImage: require('../../assets/images/quarla/royalties/feature-image.png') as Picture,
  GatherTroops: require('../../assets/images/quarla/royalties/gather-troops.png') as Picture,
  GetCash: require('../../assets/images/quarla/royalties/get-cash.png') as Picture,
  LevelUp: require('../../assets/images/quarla/royalties/level-up.png') as Picture,
};

export const backgroundImages = {
  AuroraStarfield: require('../../assets/images/quarla/backgrounds/aurora-starfield.png') as Picture,
  CakeBackground: require('../../assets/images/quarla/backgrounds/cake-background.png') as Picture,
  CloudsBackground: require('../../assets/images/quarla/backgrounds/clouds-background.png') as Picture,
  CloudsBackground2: require('../../assets/images/quarla/backgrounds/clouds-background-2.png') as Picture,
  Crown: require('../../assets/images/quarla/backgrounds/crown.png') as Picture,
  DessertCloud: require('../../assets/images/quarla/backgrounds/desert-with-clouds.png') as Picture,
  FallingCoinsCropped: require('../../assets/images/quarla/backgrounds/falling-coins-cropped.png') as Picture,
  GlobePinkClouds: require('../../assets/images/quarla/backgrounds/globe-with-pink-clouds.png') as Picture,
  Heart: require('../../assets/images/quarla/backgrounds/Heart.png') as Picture,
  HillsCloud: require('../../assets/images/quarla/backgrounds/hills-with-clouds.png') as Picture,
  HotelBell: require('../../assets/images/quarla/backgrounds/hotel-bell.png') as Picture,
  HotelBell1: require('../../assets/images/quarla/backgrounds/hotel-bell-1.png') as Picture,
  Hourglass: require('../../assets/images/quarla/backgrounds/hourglass.png') as Picture,
  MultiStackedCards: require('../../assets/images/quarla/backgrounds/multi-stacked-cards.png') as Picture,
  PinkClouds: require('../../assets/images/quarla/backgrounds/bottom-pink-cloud.png') as Picture,
  Sunglasses: require('../../assets/images/quarla/backgrounds/sunglasses.png') as Picture,
};

export const spendPowerImages = {
  Airplane: require('../../assets/images/quarla/spend-power/airplane.png') as Picture,
  Coin: require('../../assets/images/quarla/spend-power/coin.png') as Picture,
  OpenLaptop: require('../../assets/images/quarla/spend-power/open-laptop.png') as Picture,
  QuestionCoin: require('../../assets/images/quarla/spend-power/question-coin.png') as Picture,
  ZeltoPower: require('../../assets/images/quarla/spend-power/zelto-power.png') as Picture,
};

export const virtualCardImages = {
  MasterCard: require('../../assets/images/quarla/virtual-cards/master-card.png') as Picture,
};

/** The app's pictures by family. */
export const images = {
  heroImages,
  icons,
  maximizeImages,
  discoverImages,
  boosts,
  parties,
  logos,
  inviteImages,
  royaltiesImages,
  backgroundImages,
  spendPowerImages,
  virtualCardImages,
};
