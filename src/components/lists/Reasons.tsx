import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

export interface Reason {
  icon: 'CircularLockSmile' | 'Smiley' | 'DoorWings';
  title: string;
  description: string;
}

/** Why it is safe and worth it to link a bank. */
export const BankReasons = ({ reasons }: { reasons: Reason[] }) => (
  <View style={styles.list}>
    {reasons.map(({ icon, title, description }) => (
      <View key={title} style={styles.row}>
        <Icon type="Zelto" name={icon} size={32} />
        <View style={styles.texts}>
          <Text style={typo.title4}>{title}</Text>
          <Text style={styles.description}>{description}</Text>
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: size.fixed.regular },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: size.fixed.small },
  texts: { flex: 1, gap: 2 },
  description: { ...typo.cardBody1, color: colors.secondaryText },
});
