import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/dividers/Divider';
import { Icon } from '@/components/icons/Icon';
import { Row } from '@/components/lists/Row';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';

export interface SocialFormEntryProps {
  fieldHeader?: string;
  value?: ReactNode;
  numberOfLines?: number;
  /** Opens the value's editor. */
  onPress?: () => void;
  /** The value may no longer change. */
  locked?: boolean;
  /** Whether the icon at the right shows. The row can be pressed without it. */
  touchable?: boolean;
  /** Under the row, above the divider. */
  children?: ReactNode;
}

/** A value among the fields of a form, that is changed elsewhere or not at all. */
export function SocialFormEntry({
  fieldHeader,
  value,
  numberOfLines = 1,
  onPress,
  locked = false,
  touchable = true,
  children,
}: SocialFormEntryProps) {
  const icon = locked ? (
    <Icon type="MaterialCommunityIcons" name="lock" size={20} color={colors.black_300} />
  ) : (
    <Icon type="FontAwesome" name="angle-right" color={colors.black_300} />
  );
  return (
    <View>
      <Row onPress={onPress} isPressable={!locked} activeOpacity={1} right={touchable ? icon : null}>
        {fieldHeader ? <Text style={styles.header}>{fieldHeader}</Text> : null}
        <Text numberOfLines={numberOfLines} style={typo.p4}>
          {value}
        </Text>
      </Row>
      {children}
      <Divider usePadding paddingSize="regular" />
    </View>
  );
}

const styles = StyleSheet.create({ header: { ...typo.p6, color: colors.black_300 } });
