import { StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { BottomModal } from '@/components/modals/BottomModal';
import { Text } from '@/components/primitives/Text';
import { DepositEntry, type DepositEntryProps } from '@/components/wallet/DepositEntry';
import { useDepositAccess } from '@/hooks/wallet/useDepositAccess';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** Money into the balance. */
export function AddFundsModal({ visible, ...deposit }: DepositEntryProps & { visible: boolean }) {
  const { closeModal, isKycVerified } = deposit;
  const hasDepositAccess = useDepositAccess(isKycVerified);
  return (
    <BottomModal visible={visible} onBackgroundPress={closeModal} aria-label="Add funds" style={styles.sheet}>
      <Text center accessibilityRole="header" style={styles.title}>
        Add funds
      </Text>
      {hasDepositAccess && <DepositEntry {...deposit} />}
      <Button size="large" theme="black_white" title="Cancel" onPress={closeModal} style={styles.cancel} />
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: size.fixed.extraSmall, paddingTop: size.fixed.large, paddingBottom: size.fixed.large },
  title: { ...typo.h7, marginBottom: size.fixed.extraSmall },
  cancel: { width: 103, alignSelf: 'center', marginTop: size.fixed.extraSmall },
});
