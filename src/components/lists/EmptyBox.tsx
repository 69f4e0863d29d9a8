import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { useGround } from '@/theme/ground';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { Text } from '../primitives/Text';

export interface EmptyBoxProps {
  title: string;
  text?: string;
  /** A picture above the title. */
  picture?: ReactNode;
  /** What the member can do about it: a button. */
  children?: ReactNode;
}

/** Stands in a list that has nothing to show yet, and says what will come. */
export function EmptyBox({ title, text, picture, children }: EmptyBoxProps) {
  const ground = useGround();
  return (
    <View style={[styles.box, { borderColor: RIMS[ground.name] }]}>
      {picture}
      <Text center textColor={ground.accent} style={typo.h8}>
        {title}
      </Text>
      <Text center textColor={ground.secondaryText} style={typo.cardBody2}>
        {text}
      </Text>
      {children}
    </View>
  );
}

const { black_150, black_400 } = colors.quarla.functional;
const RIMS = { light: black_400, dark: black_150 };

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: size.fixed.extraSmall,
    paddingVertical: size.fixed.large,
    paddingHorizontal: size.fixed.regular,
    borderWidth: 1,
    borderRadius: 15,
  },
});
