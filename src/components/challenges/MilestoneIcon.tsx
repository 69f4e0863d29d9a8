import { colors } from '@/theme/colors';
import { CircleButton } from '../buttons/CircleButton';
import { Icon, type IconMark } from '../icons/Icon';

const { black_100, black_400 } = colors.quarla.functional;

const icons: Record<string, IconMark> = {
  SET_BIRTHDAY: { type: 'Feather', name: 'gift' },
  LINK_BANK_ACCOUNT: { type: 'Zelto', name: 'ColumnBuilding' },
  KYC_COMPLETE: { type: 'Feather', name: 'user-check' },
  ADD_CARD_TO_WALLET: { type: 'Feather', name: 'credit-card' },
};

/** The mark before a milestone's title. Most have none of their own. */
export function MilestoneIcon({ type }: { type?: string }) {
  return (
    <CircleButton size="mid" backgroundColor={black_400}>
      <Icon {...(icons[type ?? ''] ?? { type: 'Feather', name: 'flag' })} size={18} color={black_100} />
    </CircleButton>
  );
}
