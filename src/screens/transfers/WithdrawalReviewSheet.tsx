/*
 * Sums up a withdrawal in a bottom sheet: the amount, the days until it is available, the
 * destination and the button that confirms it. It keeps no state of its own, so amount and
 * destination are whatever the caller passes at the moment, and each press goes back through a
 * callback. The exported sheet is wrapped in `whileOpen`, with `isVisible` as its condition.
 */
import { StyleSheet, View } from 'react-native';
import { PayButton } from '@/components/buttons/PayButton';
import { PageDivider } from '@/components/dividers/PageDivider';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { SheetHeader } from '@/components/modals/SheetHeader';
import { whileOpen } from '@/components/modals/whileOpen';
import { Text } from '@/components/primitives/Text';
import { WITHDRAWAL_DAYS } from '@/constants/appConstants';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { type Destination, DestinationRow } from './DestinationRow';

interface Props {
  isVisible: boolean;
  onClose: () => void;
  /** As typed. */
  amount: string;
  /**
   * Spread into the row before `title` and `onPress`, so the sheet's own two values win over any
   * that it brings.
   */
  destination: Destination;
  onChangeDestination: () => void;
  /**
   * Blocks the confirmation alone: the destination can still be changed and the sheet closed.
   */
  isDisabled: boolean;
  onConfirm: () => void;
}

const Sheet = ({
  isVisible,
  onClose,
  amount,
  destination,
  onChangeDestination,
  isDisabled,
  onConfirm,
}: Props) => (
  <BottomSheet aria-label="Withdraw" withHandle={false} isVisible={isVisible} onClose={onClose}>
    <SheetHeader title="Withdraw" onClose={onClose} />
    <View style={styles.row}>
      <Text style={typo.h7}>{formatCurrency(amount)}</Text>
      <Text style={typo.p5}>{`Available within ${WITHDRAWAL_DAYS} business days`}</Text>
    </View>
    <PageDivider />
    <DestinationRow
      {...destination}
      title={`Apply ${formatCurrency(amount)}`}
      onPress={onChangeDestination}
    />
    <View style={styles.button}>
      <PayButton theme="multi2" buttonText="Confirm withdrawal" disabled={isDisabled} onPress={onConfirm} />
    </View>
  </BottomSheet>
);

/** What is about to be withdrawn, before it is confirmed. */
export const WithdrawalReviewSheet = whileOpen(Sheet, ({ isVisible }) => isVisible);

const styles = StyleSheet.create({
  row: { gap: 2, paddingTop: size.fixed.regular },
  button: { paddingTop: size.fixed.small },
});
