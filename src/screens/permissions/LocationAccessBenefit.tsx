import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface LocationAccessBenefitProps {
  title: string;
  subtitle: string;
  iconType: string;
  iconName: string;
  style?: StyleProp<ViewStyle>;
}

export function LocationAccessBenefit({
  title,
  subtitle,
  iconType,
  iconName,
  style,
}: LocationAccessBenefitProps) {
  return (
    <View style={style}>
      <View style={styles.head}>
        <Icon type={iconType} name={iconName} size={23} color={colors.black} />
        <Text style={styles.title}>{title}</Text>
      </View>
      <Text style={styles.subtitle}>{subtitle}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall },
  title: { ...typo.title4, flexShrink: 1 },
  subtitle: { ...typo.cardBody1, marginTop: 5, color: colors.secondaryText },
});
