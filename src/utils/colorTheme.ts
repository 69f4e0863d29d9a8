import { str as crc32 } from 'crc-32';
import { type GradientSpec, gradients } from '@/theme/gradients';
import { copyOf } from './records';

/** A theme for a merchant or member, always the same for one id. The caller may change the copy's colours. */
export function getColorThemeFromID(id: string | null | undefined): GradientSpec | undefined {
  if (!id) return undefined;
  const { simple } = gradients.vertical;
  return copyOf([simple[1], simple[2], simple[3], simple[4]][crc32(id) & 3]);
}

/** "#" and six hexadecimal digits: the only form in which merchants' colours are taken over. */
export const validateHexValue = (color: string | null | undefined) => /^#[0-9A-Fa-f]{6}$/.test(color ?? '');
