/*
 * Shows one benefit of location access, with an icon beside its title and the explanation below.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon, markOf, type NamedIcon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

type LocationAccessBenefitProps = NamedIcon & Benefit;

interface Benefit {
  title: string;
  subtitle: string;
  style?: StyleProp<ViewStyle>;
}

export function LocationAccessBenefit({
  title,
  subtitle,
  iconType,
  iconName,
  style,
}: LocationAccessBenefitProps) {
  // Taking the props apart loses the tie between an icon's set and its name, hence the cast that
  // joins them again for markOf.
  return (
    <View style={style}>
      <View style={styles.head}>
        <Icon {...markOf({ iconType, iconName } as NamedIcon)} size={23} color={colors.black} />
        <Text style={styles.title}>{title}</Text>
      </View>
      <Text style={styles.subtitle}>{subtitle}</Text>
    </View>
  );
}

/**
 * The title may shrink, so a long one wraps beside the icon and does not run off the row.
 */
const styles = StyleSheet.create({
  head: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall },
  title: { ...typo.title4, flexShrink: 1 },
  subtitle: { ...typo.cardBody1, marginTop: 5, color: colors.secondaryText },
});
