/*
 * Adds a withdrawal entry to the shared `MoneySheet`. Apart from `onWithdraw`, the props pass
 * through to that sheet unchanged, the deposit handler among them.
 */
import type { ImageSourcePropType } from 'react-native';
import { MoneyEntry } from '@/components/wallet/MoneyEntry';
import { MoneySheet, type MoneySheetProps } from '@/components/wallet/MoneySheet';

export interface MoveMoneyModalProps extends MoneySheetProps {
  onWithdraw: () => void;
}

/** Money into the balance, or out of it. */
export const MoveMoneyModal = ({ onWithdraw, ...sheet }: MoveMoneyModalProps) => (
  <MoneySheet title="Move money" {...sheet}>
    <MoneyEntry
      picture={require('../../../assets/wallet/cash_wiggle1.png') as ImageSourcePropType}
      title="Withdraw from Zelto"
      subtitle="Transfer money from Zelto to one of your connected accounts"
      onPress={() => {
        // The sheet is told to close before the withdrawal starts, so both calls belong to one
        // press.
        sheet.closeModal();
        onWithdraw();
      }}
    />
  </MoneySheet>
);
