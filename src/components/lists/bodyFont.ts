import { fontFamilies } from '@/theme/fonts';

/** For texts with a size of their own, which would otherwise fall back to the phone's font. */
export const bodyFont = { fontFamily: fontFamilies.area.regular, fontWeight: '600' } as const;
