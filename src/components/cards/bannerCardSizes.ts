/** Banner heights. */
export const bannerCardSizes = { BannerCard: { banner1: 70, banner2: 55, banner3: 68 } };
