/*
 * Gathers the picture families from their modules, both as named exports and as members of one
 * `images` object. The members are getters, so an import is read only when its family is asked
 * for. Where the bundler inlines requires, that read is also what loads the module; plain
 * properties would read them all while the object is built. Going through `images` with
 * `Object.entries` calls every getter and so gives up that saving.
 */
import { icons } from './icons/icons';
import { backgroundImages } from './images/backgrounds';
import { boosts } from './images/boosts';
import { challengeImages, rewardStatusImages } from './images/challenges';
import { discoverImages } from './images/discover';
import { giftCardImages } from './images/giftCards';
import { heroImages } from './images/hero';
import { articleImages, homeImages } from './images/home';
import { illustrations } from './images/illustrations';
import { inviteImages } from './images/invite';
import { logos } from './images/logos';
import { maximizeImages } from './images/maximize';
import { parties } from './images/parties';
import { royaltiesImages } from './images/royalties';
import { spendPowerImages } from './images/spendPower';
import { virtualCardImages } from './images/virtualCards';

export {
  articleImages,
  backgroundImages,
  boosts,
  challengeImages,
  discoverImages,
  giftCardImages,
  heroImages,
  homeImages,
  illustrations,
  inviteImages,
  logos,
  maximizeImages,
  parties,
  rewardStatusImages,
  royaltiesImages,
  spendPowerImages,
  virtualCardImages,
};

/** The app's pictures by family. A family is loaded when somebody asks for it. */
export const images = {
  get heroImages() {
    return heroImages;
  },
  // The same object that the icon index exports, not a copy; a test compares the two.
  get icons() {
    return icons;
  },
  get maximizeImages() {
    return maximizeImages;
  },
  get discoverImages() {
    return discoverImages;
  },
  get boosts() {
    return boosts;
  },
  get parties() {
    return parties;
  },
  get logos() {
    return logos;
  },
  get inviteImages() {
    return inviteImages;
  },
  get royaltiesImages() {
    return royaltiesImages;
  },
  get backgroundImages() {
    return backgroundImages;
  },
  get spendPowerImages() {
    return spendPowerImages;
  },
  get giftCardImages() {
    return giftCardImages;
  },
  get illustrations() {
    return illustrations;
  },
  get challengeImages() {
    return challengeImages;
  },
  // Comes from the same module as `challengeImages`, so asking for either loads both tables.
  get rewardStatusImages() {
    return rewardStatusImages;
  },
  get homeImages() {
    return homeImages;
  },
  // Shares its module with `homeImages` in the same way.
  get articleImages() {
    return articleImages;
  },
  get virtualCardImages() {
    return virtualCardImages;
  },
};
