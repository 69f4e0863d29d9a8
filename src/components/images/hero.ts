/*
 * Makes the hero images as drawings: components to render, not image sources.
 */
import { drawing } from '../icons/Drawing';

export const heroImages = { Onboarding: drawing('Onboarding'), OrangeSlice: drawing('OrangeSlice') };
