/** Between the status bar and the bar of a purchase page. */
export const TOP_PADDING = 10;

/** Lets a page that is only a little higher than its window scroll far enough for its amount to become small. */
export const ADDITIONAL_BOTTOM_SPACE = 200;
