import { StyleSheet, View } from 'react-native';
import { useAskAgain } from '@/hooks/generic/useAskAgain';
import { useGround } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { RoundedButton } from '../buttons/RoundedButton';
import { Text } from '../primitives/Text';

/** In place of what did not come. It tries again by itself when the network returns. */
export function NotLoaded({ onRetry }: { onRetry?: () => void }) {
  useAskAgain(!!onRetry, () => onRetry?.());
  const { secondaryText } = useGround();
  return (
    <View role="alert" style={styles.state}>
      <Text center textColor={secondaryText} style={typo.p2}>
        We could not load this. Please check your connection.
      </Text>
      <RoundedButton presentation="light" size="button3" buttonText="Try again" onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  state: { ...layout.center, gap: size.fixed.small, padding: size.fixed.large },
});
