import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { discoverImages } from '@/components/images/discover';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface WeeklySpecialsProps {
  backgroundImage?: ImageSourcePropType;
  icon?: ReactNode;
  subtitle?: string;
  description?: string;
  cta?: string;
}

/** A picture with what it offers on its lower edge. Whoever shows it takes the presses. */
export const WeeklySpecials = ({
  backgroundImage = discoverImages.Headphones,
  icon,
  subtitle,
  description,
  cta,
}: WeeklySpecialsProps) => (
  <View style={styles.card}>
    <Image source={backgroundImage} style={styles.picture} />
    <View style={styles.row}>
      {icon}
      <View style={styles.texts}>
        <Text numberOfLines={1} style={typo.title5}>
          {subtitle}
        </Text>
        <Text numberOfLines={2} style={styles.description}>
          {description}
        </Text>
      </View>
      {!!cta && <RoundedButton size="button3" presentation="subtle" buttonText={cta} />}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: 300,
    height: 200,
    justifyContent: 'flex-end',
    padding: 8,
    borderRadius: 15,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', top: 0, left: 0, width: 300, height: 200 },
  row: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: 8,
    padding: 8,
    borderRadius: size.fixed.extraSmall,
    backgroundColor: colors.white,
  },
  texts: { flex: 1 },
  description: { ...typo.cardBody4, color: colors.secondaryText },
});
