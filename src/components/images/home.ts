/*
 * Holds two tables of image sources: one for the features that the home page leads to, one for its
 * articles. Both are in one module, so asking for either loads both; what is loaded then is a
 * table of references, and a bitmap is decoded only when an image view shows it. The feature table
 * takes its files from several folders under keys of its own, such as `EarnRewards` for
 * `earn-rewards-1.png`. The article table keeps to one folder, and its keys follow the files.
 */
import type { ImageSourcePropType } from 'react-native';

/**
 * Given to every entry by a cast, so the tables keep their exact keys and a misspelt one fails the
 * type check. A name that is known only at run time has no such guard and gives undefined when the
 * table lacks it. An article's key is its file name without the ending, with hyphens turned into
 * capitals: `device-gradient-background.jpg` becomes `deviceGradientBackground`, and
 * `bonusHero.png` stays `bonusHero`. Renaming a file therefore means changing the key as well as
 * the path, or the rule no longer holds.
 */
type Picture = ImageSourcePropType;

/** What the home page shows of the features that it leads to. */
export const homeImages = {
  Boost: require('../../../assets/images/quarla/small-logos/boost.png') as Picture,
  Cards: require('../../../assets/images/quarla/small-logos/cards.png') as Picture,
  Cherries: require('../../../assets/images/quarla/small-logos/cherries.png') as Picture,
  EarnRewards: require('../../../assets/images/quarla/royalties/earn-rewards-1.png') as Picture,
  PinkCloud: require('../../../assets/images/quarla/small-logos/pink-cloud.png') as Picture,
  ReferFriend: require('../../../assets/images/quarla/hero-icons/refer-friend.png') as Picture,
  Slingshot: require('../../../assets/images/quarla/small-logos/slingshot.png') as Picture,
  Wallet: require('../../../assets/images/quarla/small-logos/wallet.png') as Picture,
};

/** Of the articles, by the names of their files. */
export const articleImages = {
  accountSettings:
    require('../../../assets/images/quarla/illustrations/home-articles/accountSettings.png') as Picture,
  airplaneHero:
    require('../../../assets/images/quarla/illustrations/home-articles/airplaneHero.png') as Picture,
  assortedItems:
    require('../../../assets/images/quarla/illustrations/home-articles/assorted-items.jpg') as Picture,
  billboardExpensive:
    require('../../../assets/images/quarla/illustrations/home-articles/billboard-expensive.jpg') as Picture,
  biometricsHero:
    require('../../../assets/images/quarla/illustrations/home-articles/biometricsHero.png') as Picture,
  bonusHero: require('../../../assets/images/quarla/illustrations/home-articles/bonusHero.png') as Picture,
  boostVideoHero:
    require('../../../assets/images/quarla/illustrations/home-articles/boostVideoHero.png') as Picture,
  coinSplash: require('../../../assets/images/quarla/illustrations/home-articles/coinSplash.png') as Picture,
  coinstack2: require('../../../assets/images/quarla/illustrations/home-articles/coinstack2.png') as Picture,
  coinstack3: require('../../../assets/images/quarla/illustrations/home-articles/coinstack3.png') as Picture,
  coinstack4: require('../../../assets/images/quarla/illustrations/home-articles/coinstack4.png') as Picture,
  defaultVisibility:
    require('../../../assets/images/quarla/illustrations/home-articles/defaultVisibility.png') as Picture,
  depositsInsured:
    require('../../../assets/images/quarla/illustrations/home-articles/depositsInsured.png') as Picture,
  deviceCashCropped:
    require('../../../assets/images/quarla/illustrations/home-articles/device-cash-cropped.png') as Picture,
  deviceGradientBackground:
    require('../../../assets/images/quarla/illustrations/home-articles/device-gradient-background.jpg') as Picture,
  encryptionHero:
    require('../../../assets/images/quarla/illustrations/home-articles/encryptionHero.png') as Picture,
  facesBackground:
    require('../../../assets/images/quarla/illustrations/home-articles/facesBackground.png') as Picture,
  giftCardVideoHero:
    require('../../../assets/images/quarla/illustrations/home-articles/giftCardVideoHero.png') as Picture,
  heartGlobeHero:
    require('../../../assets/images/quarla/illustrations/home-articles/heartGlobeHero.png') as Picture,
  heartLock: require('../../../assets/images/quarla/illustrations/home-articles/heartLock.png') as Picture,
  heartLock2: require('../../../assets/images/quarla/illustrations/home-articles/heartLock2.png') as Picture,
  holdingPhoneCircle:
    require('../../../assets/images/quarla/illustrations/home-articles/holding-phone-circle.png') as Picture,
  infiniteCashCropped:
    require('../../../assets/images/quarla/illustrations/home-articles/infinite-cash-cropped.png') as Picture,
  inviteHero: require('../../../assets/images/quarla/illustrations/home-articles/inviteHero.png') as Picture,
  laptopInScene:
    require('../../../assets/images/quarla/illustrations/home-articles/laptop-in-scene.jpg') as Picture,
  linkOnceHero:
    require('../../../assets/images/quarla/illustrations/home-articles/linkOnceHero.png') as Picture,
  maximizeSplash:
    require('../../../assets/images/quarla/illustrations/home-articles/maximizeSplash.png') as Picture,
  moneySplash:
    require('../../../assets/images/quarla/illustrations/home-articles/moneySplash.png') as Picture,
  networkHero:
    require('../../../assets/images/quarla/illustrations/home-articles/networkHero.png') as Picture,
  noBillCropped:
    require('../../../assets/images/quarla/illustrations/home-articles/no-bill-cropped.png') as Picture,
  oneTimeCardHero:
    require('../../../assets/images/quarla/illustrations/home-articles/oneTimeCardHero.png') as Picture,
  partyVideoHero:
    require('../../../assets/images/quarla/illustrations/home-articles/partyVideoHero.png') as Picture,
  perTransaction:
    require('../../../assets/images/quarla/illustrations/home-articles/perTransaction.png') as Picture,
  pointlessHero:
    require('../../../assets/images/quarla/illustrations/home-articles/pointlessHero.png') as Picture,
  privacyHero:
    require('../../../assets/images/quarla/illustrations/home-articles/privacyHero.png') as Picture,
  quarlaLadderHero:
    require('../../../assets/images/quarla/illustrations/home-articles/quarlaLadderHero.png') as Picture,
  residualIncome:
    require('../../../assets/images/quarla/illustrations/home-articles/residual-income.jpg') as Picture,
  saleskitBooklets:
    require('../../../assets/images/quarla/illustrations/home-articles/saleskit-booklets.jpg') as Picture,
  securityFooter:
    require('../../../assets/images/quarla/illustrations/home-articles/securityFooter.png') as Picture,
  securitySplash:
    require('../../../assets/images/quarla/illustrations/home-articles/securitySplash.png') as Picture,
  sociable: require('../../../assets/images/quarla/illustrations/home-articles/sociable.png') as Picture,
  stackingPromo:
    require('../../../assets/images/quarla/illustrations/home-articles/stackingPromo.png') as Picture,
  tileCherry: require('../../../assets/images/quarla/illustrations/home-articles/tileCherry.png') as Picture,
  tileMilkshake:
    require('../../../assets/images/quarla/illustrations/home-articles/tileMilkshake.png') as Picture,
  tileRibbon: require('../../../assets/images/quarla/illustrations/home-articles/tileRibbon.png') as Picture,
  tripwireFreeHero:
    require('../../../assets/images/quarla/illustrations/home-articles/tripwireFreeHero.png') as Picture,
  watchThisButton:
    require('../../../assets/images/quarla/illustrations/home-articles/watchThisButton.png') as Picture,
  whatsappTools:
    require('../../../assets/images/quarla/illustrations/home-articles/whatsapp-tools.jpg') as Picture,
  zeltoDove2: require('../../../assets/images/quarla/illustrations/home-articles/zeltoDove2.png') as Picture,
};
