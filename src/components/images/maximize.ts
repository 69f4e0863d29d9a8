/*
 * Builds two sparkle drawings once, when the module is first loaded.
 */
import { drawing } from '../icons/Drawing';

export const maximizeImages = {
  CompletedSparkles: drawing('CompletedSparkles'),
  CompletedSparklesSmall: drawing('CompletedSparklesSmall'),
};
