/*
 * Holds two tables of image sources: one for the set-up challenge, one for reward status. They
 * share a module, so using either loads both. The challenge table draws on several folders, among
 * them the general illustrations, while the reward pictures have a folder of their own outside
 * `images`. A picture may stand only once in all the bitmap families together, which a test
 * checks, so a file that is already listed here cannot be added to another family under a second
 * name.
 */
import type { ImageSourcePropType } from 'react-native';

/**
 * The cast settles the type only. That the file exists is found out when the bundler or a test
 * resolves the `require`.
 */
type Picture = ImageSourcePropType;

/** The steps of the set-up challenge. */
export const challengeImages = {
  BuildCredit: require('../../../assets/images/quarla/challenges/five-dollar/build-credit.png') as Picture,
  CherryHearts: require('../../../assets/images/quarla/illustrations/cherry-hearts-2.png') as Picture,
  CloudBottomLeft: require('../../../assets/images/quarla/illustrations/pinkcloud1-2.png') as Picture,
  CloudBottomLeftSmall: require('../../../assets/images/quarla/illustrations/pinkcloud1-3.png') as Picture,
  CloudBottomRight: require('../../../assets/images/quarla/illustrations/pinkcloud1-4.png') as Picture,
  CloudTopLeft: require('../../../assets/images/quarla/illustrations/pinkcloud1-1.png') as Picture,
  CloudTopRight: require('../../../assets/images/quarla/illustrations/pinkcloud2-1.png') as Picture,
  CoinBenefit: require('../../../assets/images/quarla/challenges/five-dollar/coin-benefit.png') as Picture,
  Coins: require('../../../assets/images/quarla/illustrations/coin-4-2.png') as Picture,
  Dove: require('../../../assets/images/quarla/challenges/five-dollar/dove_qs_1.png') as Picture,
  GiftCard: require('../../../assets/images/quarla/challenges/five-dollar/gift-card.png') as Picture,
  Globe: require('../../../assets/images/quarla/challenges/five-dollar/globe.png') as Picture,
  HotelBell: require('../../../assets/images/quarla/illustrations/hotel-bell-2.png') as Picture,
  LeaderBonus: require('../../../assets/images/challenges/leader_bonus.png') as Picture,
  LockHeart: require('../../../assets/images/quarla/challenges/five-dollar/lock-heart.png') as Picture,
  Slingshot: require('../../../assets/images/quarla/challenges/five-dollar/slingshot.png') as Picture,
  Space: require('../../../assets/images/quarla/challenges/five-dollar/space-bg.png') as Picture,
  TiedCard: require('../../../assets/images/quarla/challenges/five-dollar/tied-card.png') as Picture,
  Wallet: require('../../../assets/images/quarla/challenges/five-dollar/wallet-2.png') as Picture,
};

/**
 * Coins and piles come in gold, platinum and silver, with matching names: `CoinGold` goes with
 * `PileGold`. Whoever adds a level needs both pictures to keep the pairs whole. Keys here are free
 * of the file names too: `Cheque` stands for `checks-2.png`, so a file can be replaced by one with
 * another name without touching the places that show it.
 */
export const rewardStatusImages = {
  AMA: require('../../../assets/reward_status/ama.png') as Picture,
  BetaFeature: require('../../../assets/reward_status/beta-feature.png') as Picture,
  Boosts: require('../../../assets/reward_status/boosts.png') as Picture,
  CashBonus: require('../../../assets/reward_status/cash-bonus.png') as Picture,
  Cheque: require('../../../assets/reward_status/checks-2.png') as Picture,
  CoinGold: require('../../../assets/reward_status/coin-gold.png') as Picture,
  CoinPlatinum: require('../../../assets/reward_status/coin-platinum.png') as Picture,
  CoinSilver: require('../../../assets/reward_status/coin-silver.png') as Picture,
  ExclusiveRates: require('../../../assets/reward_status/exclusive-rates.png') as Picture,
  ExpandedFeatures: require('../../../assets/reward_status/expanded-features.png') as Picture,
  GiveawayEntry: require('../../../assets/reward_status/giveaway-entry.png') as Picture,
  Parties: require('../../../assets/reward_status/parties.png') as Picture,
  PileGold: require('../../../assets/reward_status/pile-gold.png') as Picture,
  PilePlatinum: require('../../../assets/reward_status/pile-platinum.png') as Picture,
  PileSilver: require('../../../assets/reward_status/pile-silver.png') as Picture,
  RewardHero: require('../../../assets/reward_status/reward-hero.png') as Picture,
  Royalties: require('../../../assets/reward_status/royalties.png') as Picture,
  Sidekick: require('../../../assets/reward_status/sidekick.png') as Picture,
  UberCredit: require('../../../assets/reward_status/uber-credit.png') as Picture,
};
