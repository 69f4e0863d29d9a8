/*
 * Frames the ways to move money in a bottom sheet with a title and a Cancel button. The deposit
 * entry comes first, if `useDepositAccess` grants it, and the caller's own entries follow as
 * children. The sheet holds no state of its own: the caller owns `visible` and has to turn it off
 * in `closeModal`.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useDepositAccess } from '@/hooks/wallet/useDepositAccess';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { Button } from '../buttons/Button';
import { BottomModal } from '../modals/BottomModal';
import { Text } from '../primitives/Text';
import { DepositEntry, type DepositEntryProps } from './DepositEntry';

export interface MoneySheetProps extends DepositEntryProps {
  visible: boolean;
}

/** The ways to move money: a deposit for whom it is open, and below it what else the sheet is for. */
export function MoneySheet({
  title,
  visible,
  children,
  ...deposit
}: MoneySheetProps & { title: string; children?: ReactNode }) {
  // `closeModal` serves the background press, the Cancel button and the deposit entry alike. It is
  // read from `deposit` instead of being split off in the parameters, so that the spread below
  // still passes it on.
  const { closeModal, isKycVerified } = deposit;
  const hasDepositAccess = useDepositAccess(isKycVerified);
  return (
    <BottomModal visible={visible} onBackgroundPress={closeModal} aria-label={title} style={styles.sheet}>
      <Text center accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {hasDepositAccess && <DepositEntry {...deposit} />}
      {children}
      <Button size="large" theme="black_white" title="Cancel" onPress={closeModal} style={styles.cancel} />
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: size.fixed.extraSmall, paddingTop: size.fixed.large, paddingBottom: size.fixed.large },
  title: { ...typo.h7, marginBottom: size.fixed.extraSmall },
  cancel: { width: 103, alignSelf: 'center', marginTop: size.fixed.extraSmall },
});
