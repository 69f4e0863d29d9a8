import { type ImageSourcePropType, StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { BottomModal } from '@/components/modals/BottomModal';
import { Text } from '@/components/primitives/Text';
import { DepositEntry, type DepositEntryProps } from '@/components/wallet/DepositEntry';
import { MoneyEntry } from '@/components/wallet/MoneyEntry';
import { useDepositAccess } from '@/hooks/wallet/useDepositAccess';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

export interface MoveMoneyModalProps extends DepositEntryProps {
  visible: boolean;
  onWithdraw: () => void;
}

/** Money into the balance, or out of it. */
export function MoveMoneyModal({ visible, onWithdraw, ...deposit }: MoveMoneyModalProps) {
  const { closeModal, isKycVerified } = deposit;
  const hasDepositAccess = useDepositAccess(isKycVerified);
  return (
    <BottomModal
      visible={visible}
      onBackgroundPress={closeModal}
      aria-label="Move money"
      style={styles.sheet}
    >
      <Text center accessibilityRole="header" style={styles.title}>
        Move money
      </Text>
      {hasDepositAccess && <DepositEntry {...deposit} />}
      <MoneyEntry
        picture={require('../../../assets/wallet/cash_wiggle1.png') as ImageSourcePropType}
        title="Withdraw from Zelto"
        subtitle="Transfer money from Zelto to one of your connected accounts"
        onPress={() => {
          closeModal();
          onWithdraw();
        }}
      />
      <Button size="large" theme="black_white" title="Cancel" onPress={closeModal} style={styles.cancel} />
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: size.fixed.extraSmall, paddingTop: size.fixed.large, paddingBottom: size.fixed.large },
  title: { ...typo.h7, marginBottom: size.fixed.extraSmall },
  cancel: { width: 103, alignSelf: 'center', marginTop: size.fixed.extraSmall },
});
