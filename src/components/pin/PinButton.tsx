import { StyleSheet } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';

interface PinButtonProps {
  /** A number is a digit, "<" the backspace, any other text a way out. */
  value: number | string;
  onPress?: () => void;
  backspace?: () => void;
  cancel?: () => void;
}

export function PinButton({ value, onPress, backspace, cancel }: PinButtonProps) {
  if (value === '<') {
    return (
      <Touchable accessibilityLabel="Delete" onPress={backspace} style={styles.key}>
        <Icon type="Feather" name="chevron-left" size={22} color={colors.quarla.functional.black_100} />
      </Touchable>
    );
  }
  const isDigit = typeof value === 'number';
  return (
    <Touchable
      // Screen readers have the close button; a key without a name would only puzzle them.
      aria-hidden={value === ''}
      focusable={value !== ''}
      accessibilityLabel={value === '' ? undefined : String(value)}
      onPress={isDigit ? onPress : cancel}
      style={styles.key}
    >
      <Text center style={typo.text1}>
        {value}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  key: { ...layout.center, flex: 1, height: '100%' },
});
