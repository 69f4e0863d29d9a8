import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGround } from '@/theme/ground';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { CircleButton } from '../buttons/CircleButton';
import { Text } from '../primitives/Text';

interface SheetHeaderProps {
  title: string;
  onClose: () => void;
  /** Round buttons before the one that closes. */
  children?: ReactNode;
}

/** Heads a sheet on which something is decided. Its button takes the place of the grab bar. */
export function SheetHeader({ title, onClose, children }: SheetHeaderProps) {
  const { panel, text } = useGround();
  return (
    <View style={styles.row}>
      <Text accessibilityRole="header" numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      {children}
      <CircleButton backgroundColor={panel} color={text} onPress={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.extraSmall },
  title: { ...typo.h7, flex: 1 },
});
