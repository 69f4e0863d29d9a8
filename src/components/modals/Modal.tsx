import type { ReactNode } from 'react';
import type { ModalProps as PlatformModalProps } from 'react-native';
import { backdrops } from '@/theme/shades';
import { FadingModal } from './FadingModal';

export interface ModalProps extends Omit<PlatformModalProps, 'style'> {
  onBackgroundPress?: () => void;
  children?: ReactNode;
}

/** A window over the darkened screen, with its content at the bottom. */
export function Modal({ onBackgroundPress, ...rest }: ModalProps) {
  return (
    <FadingModal
      {...rest}
      onTap={onBackgroundPress}
      style={{ justifyContent: 'flex-end' }}
      pressedStyle={{ backgroundColor: backdrops.modalPressed }}
    />
  );
}
