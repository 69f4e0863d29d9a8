import { colors } from '@/theme/colors';
import { size } from '@/theme/size';

export const pageStyle = { flex: 1, backgroundColor: colors.white } as const;

export const barStyle = { paddingVertical: size.fixed.extraSmall } as const;
