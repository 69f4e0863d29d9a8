import { StyleSheet, View } from 'react-native';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { RoundedButton } from '../../buttons/RoundedButton';
import { Text } from '../../primitives/Text';

export interface PartySpendLimitReachedModalProps {
  /** Goes on buying, at the merchant's normal rate. */
  onContinue?: () => void;
  onClose: () => void;
  /** The best normal rate, in per cent, as far as it is known. */
  maxUserRewardValue?: number | null;
}

/** For who has bought as much in a party as one member may. */
export const PartySpendLimitReachedModal = ({
  onContinue,
  onClose,
  maxUserRewardValue,
}: PartySpendLimitReachedModalProps) => (
  <View style={styles.content}>
    <Text center accessibilityRole="header" style={typo.h6}>
      You got the most out of this party
    </Text>
    <Text center style={typo.cardBody1}>
      {`Your spending limit for the party has been reached. Keep spending now at the normal rate and earn ${maxUserRewardValue ? `up to ${maxUserRewardValue}% ` : ''}cashback. You’ll see your earnings from purchases made at the party when it ends.`}
    </Text>
    <RoundedButton
      isFullWidth
      size="button2"
      presentation="gradient-horizontal"
      buttonText={maxUserRewardValue ? `Continue and earn up to ${maxUserRewardValue}%` : 'Continue'}
      onPress={onContinue}
    />
    <RoundedButton isFullWidth size="button2" presentation="subtle" buttonText="Dismiss" onPress={onClose} />
  </View>
);

const styles = StyleSheet.create({ content: { gap: size.fixed.small } });
