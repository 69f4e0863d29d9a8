import { StyleSheet } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

export const DiscoverTitle = ({ text }: { text: string }) => (
  <Text accessibilityRole="header" style={styles.title}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  title: { ...typo.h8, marginHorizontal: size.fixed.small },
});
