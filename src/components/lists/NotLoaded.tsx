import { StyleSheet } from 'react-native';
import { useAskAgain } from '@/hooks/generic/useAskAgain';
import { useGround } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { RoundedButton } from '../buttons/RoundedButton';
import { LiveRegion } from '../primitives/LiveRegion';
import { Text } from '../primitives/Text';

/** In place of what did not come. It tries again by itself when the network returns. */
export function NotLoaded({ onRetry }: { onRetry?: () => void }) {
  useAskAgain(!!onRetry, () => onRetry?.());
  return <TryAgain text="We could not load this. Please check your connection." onRetry={onRetry} />;
}

/** What is the matter with something that the page asked for, and the way to ask at once. */
export function TryAgain({ text, onRetry }: { text: string; onRetry?: () => void }) {
  const { secondaryText } = useGround();
  return (
    <LiveRegion says={text} role="alert" style={styles.state}>
      <Text center textColor={secondaryText} style={typo.p2}>
        {text}
      </Text>
      <RoundedButton presentation="light" size="button3" buttonText="Try again" onPress={onRetry} />
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  state: { ...layout.center, gap: size.fixed.small, padding: size.fixed.large },
});
