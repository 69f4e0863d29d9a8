import { StyleSheet, View } from 'react-native';
import { CircleButton } from '@/components/buttons/CircleButton';
import { MainButton } from '@/components/buttons/MainButton';
import { PageDivider } from '@/components/dividers/PageDivider';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { Text } from '@/components/primitives/Text';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { type Destination, DestinationRow } from './DestinationRow';

interface Props {
  isVisible: boolean;
  onClose: () => void;
  /** As typed. */
  amount: string;
  destination: Destination;
  onChangeDestination: () => void;
  isDisabled: boolean;
  onConfirm: () => void;
}

/** What is about to be withdrawn, before it is confirmed. */
export const WithdrawalReviewSheet = ({
  isVisible,
  onClose,
  amount,
  destination,
  onChangeDestination,
  isDisabled,
  onConfirm,
}: Props) => (
  <BottomSheet isVisible={isVisible} onClose={onClose}>
    <View style={styles.header}>
      <Text accessibilityRole="header" style={typo.h5}>
        Withdraw
      </Text>
      <CircleButton hasBackground accessibilityLabel="Close" onPress={onClose} />
    </View>
    <View style={styles.row}>
      <Text style={typo.h7}>{`$${amount}`}</Text>
      <Text style={typo.p5}>Available within 3 business days</Text>
    </View>
    <PageDivider />
    <DestinationRow {...destination} title={`Apply $${amount}`} onPress={onChangeDestination} />
    <View style={styles.button}>
      <MainButton theme="multi2" buttonText="Confirm withdrawal" disabled={isDisabled} onPress={onConfirm} />
    </View>
  </BottomSheet>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  row: { gap: 2, paddingTop: size.fixed.regular },
  button: { paddingTop: size.fixed.small },
});
