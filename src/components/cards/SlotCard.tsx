import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { Slot } from '@/components/lists/Slot';
import { Text } from '@/components/primitives/Text';

export interface SlotCardProps extends Omit<ViewProps, 'style'> {
  header?: ReactNode;
  headerStyle?: StyleProp<ViewStyle>;
  bodyStyle?: StyleProp<ViewStyle>;
  footer?: ReactNode;
  footerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A header over a body over a footer: the content card under all others. */
export function SlotCard({
  header,
  headerStyle,
  bodyStyle,
  footer,
  footerStyle,
  style,
  children,
  ...rest
}: SlotCardProps) {
  return (
    <View style={style} {...rest}>
      <Slot style={headerStyle}>{header}</Slot>
      <Slot style={bodyStyle}>{children}</Slot>
      <Slot style={footerStyle}>{footer}</Slot>
    </View>
  );
}

interface CardTextProps {
  children?: string;
  isOneLine?: boolean;
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A centred text of a card, in a box of its own. */
export function CardText({ children, isOneLine = false, style, containerStyle }: CardTextProps) {
  return (
    <Slot style={[styles.centred, containerStyle]}>
      {children && (
        <Text center numberOfLines={isOneLine ? 1 : undefined} style={style}>
          {children}
        </Text>
      )}
    </Slot>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center' } });
