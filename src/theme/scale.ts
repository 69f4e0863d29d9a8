import { deviceHeight, deviceWidth, IPHONE_SE_WIDTH, IPHONE_X_HEIGHT } from './size';

/** Lengths were drawn for a screen of 375 by 812; these turn them into lengths on this phone. */
export const scaleWidth = (length: number) => (length * deviceWidth) / IPHONE_SE_WIDTH;
export const scaleHeight = (length: number) => (length * deviceHeight) / IPHONE_X_HEIGHT;

/** Goes only part of the way: factor 0 keeps the length, 1 scales it fully with the width. */
export const scaleModerately = (length: number, factor = 0.5) =>
  length + (scaleWidth(length) - length) * factor;
