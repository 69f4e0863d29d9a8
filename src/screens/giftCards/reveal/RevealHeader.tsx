/*
 * Draws the top of a revealed card: logo, shortened name, type, a help button and one to close.
 * Help is handed to the parent through support, whereas closing goes back in the navigation
 * directly.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { type PictureSource, Thumbnail } from '@/components/avatars/Thumbnail';
import { ButtonClose } from '@/components/buttons/ButtonClose';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Jumbotron } from '@/components/panels/Jumbotron';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/**
 * Counts the letters kept, without the dots that follow.
 */
const LONGEST_NAME = 15;

interface Props {
  name: string;
  type: string;
  /**
   * May be left out; Thumbnail then gets undefined as its source.
   */
  logo?: PictureSource;
  support: () => void;
}

export function RevealHeader({ name, type, logo, support }: Props) {
  const navigation = useNavigation();
  // A name of exactly 15 stays whole. "Corner Bookstore" has 16 and becomes "Corner Bookstor...",
  // so the dots can make the text longer than the name was. Screen readers still get the full name
  // from the label below.
  const shortName = name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}...` : name;
  return (
    <Jumbotron theme="white" style={styles.panel} contentContainerStyle={styles.row}>
      <Thumbnail uri={logo} size={40} />
      <View style={styles.texts}>
        <Text accessibilityRole="header" aria-label={name} numberOfLines={1} style={typo.cardTitle1}>
          {shortName}
        </Text>
        <Text numberOfLines={1} style={styles.type}>
          {type}
        </Text>
      </View>
      <RoundedButton theme="simple3" size="button3" buttonText="Help" onPress={support} />
      <ButtonClose size={26} onPress={() => navigation.goBack()} style={styles.close} />
    </Jumbotron>
  );
}

/**
 * The texts take what width the logo and buttons leave, which keeps the buttons at the right edge.
 */
const styles = StyleSheet.create({
  panel: {
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
    borderBottomWidth: 1,
    borderBottomColor: colors.black_500,
  },
  row: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.extraSmall,
    paddingVertical: size.fixed.extraSmall,
  },
  texts: { flex: 1 },
  type: { ...typo.cardBody3, color: colors.secondaryText },
  close: { padding: 0, marginRight: -5 },
});
