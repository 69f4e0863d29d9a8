import { useNavigation } from '@/hooks/app/navigationHooks';
import { icons } from '../icons/icons';
import { CircleButton, type CircleButtonProps } from './CircleButton';

/** Leads to the page before, once for a double tap too; or does what `onPress` says. */
export function BackButton({ onPress, ...button }: Omit<CircleButtonProps, 'children' | 'hasBackground'>) {
  const navigation = useNavigation();
  return (
    <CircleButton
      hasBackground
      accessibilityLabel="Back"
      onPress={onPress ?? (() => navigation.isFocused() && navigation.goBack())}
      {...button}
    >
      <icons.navigation.ArrowLeft width="100%" height="100%" />
    </CircleButton>
  );
}
