import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { ButtonSize, type CircleButtonSize } from '@/components/buttons/CircleButton';
import { layout } from '@/theme/layout';
import { ForwardCircle } from './ForwardCircle';
import { Row } from './Row';

export interface AvatarListItemProps {
  onPress?: () => void;
  /** Drawn without properties: a merchant's logo, a drawing. */
  logo?: ComponentType;
  icon?: string;
  socialAvatar?: ReactNode;
  leftElement?: ReactNode;
  rightElement?: ReactNode;
  /** Size of the forward circle of a row that can be pressed. */
  iconSize?: CircleButtonSize;
  styleOverride?: {
    /** Laid over the row and over its avatar slot. */
    wrapper?: StyleProp<ViewStyle>;
    border?: StyleProp<ViewStyle>;
    /** Counts only without `border`. */
    container?: StyleProp<ViewStyle>;
    /** The forward circle. */
    button?: StyleProp<ViewStyle>;
  };
}

/** A row that starts with a picture. */
export function AvatarListItem({
  onPress,
  logo: Logo,
  icon,
  socialAvatar,
  leftElement,
  rightElement,
  iconSize = ButtonSize.sm,
  styleOverride: { wrapper, border, container, button } = {},
}: AvatarListItemProps) {
  const hasOwnPicture = Boolean(icon || Logo || socialAvatar);
  return (
    <Row
      onPress={onPress}
      containerStyle={[styles.row, wrapper, border ?? container]}
      columnStyle={styles.column}
      left={
        <View style={[styles.avatar, wrapper]}>
          {Logo ? <Logo /> : null}
          {icon || !hasOwnPicture ? <Avatar uri={icon} size={30} useAsset /> : null}
          {socialAvatar}
        </View>
      }
      right={
        <View style={styles.end}>
          {rightElement}
          {onPress ? (
            <View style={styles.circle}>
              <ForwardCircle size={iconSize} style={button} />
            </View>
          ) : null}
        </View>
      }
    >
      {leftElement}
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { borderRadius: 15 },
  column: { ...layout.row.init, flexWrap: 'wrap', maxWidth: '76%' },
  avatar: { marginRight: 10 },
  end: { ...layout.row.init, ...layout.row.vCenter, marginLeft: 'auto' },
  circle: { marginLeft: 10, marginRight: 16 },
});
