import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { homeImages } from '@/components/images/home';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface InviteCardProps {
  title: string;
  text: string;
  /** The button below. */
  children: ReactNode;
}

/** What bringing a friend is worth, beside a pair of cherries. */
export const InviteCard = ({ title, text, children }: InviteCardProps) => (
  <View style={styles.card}>
    <Image source={homeImages.Cherries} resizeMode="contain" style={styles.cherries} />
    <View style={styles.texts}>
      <Text style={typo.title3}>{title}</Text>
      <Text textColor={colors.secondaryText} style={typo.cardBody1}>
        {text}
      </Text>
      <View style={styles.button}>{children}</View>
    </View>
  </View>
);

const CHERRIES = { width: 91, right: 10 };

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    minHeight: 140,
    padding: size.fixed.regular,
    // On a narrow phone the texts would lie on the picture.
    paddingRight: CHERRIES.width + CHERRIES.right,
    borderWidth: 1,
    borderColor: colors.quarla.functional.black_400,
    borderRadius: 15,
  },
  cherries: { ...CHERRIES, position: 'absolute', top: 10, height: 107 },
  texts: { maxWidth: 205, gap: 8 },
  button: { alignItems: 'flex-start', marginTop: 4 },
});
