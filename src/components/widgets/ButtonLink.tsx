import { StyleSheet } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { Touchable, type TouchableProps } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';

export interface ButtonLinkProps extends TouchableProps {
  title: string;
}

export function ButtonLink({ title, ...rest }: ButtonLinkProps) {
  return (
    <Touchable style={styles.link} {...rest}>
      <Text style={styles.title}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', borderBottomWidth: 2, borderBottomColor: colors.primary.color1 },
  title: { ...typo.button3, color: colors.primary.color1, height: 20 },
});
