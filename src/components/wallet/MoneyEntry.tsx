/*
 * Lays out one picture-and-text row of a money sheet by handing the title, subtitle and press
 * handler on to `MenuButtonItem` and adding the picture on the left.
 */
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { MenuButtonItem } from '@/components/lists/MenuButtonItem';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface MoneyEntryProps {
  picture: ImageSourcePropType;
  title: string;
  subtitle: string;
  onPress: () => void;
}

/** One way to move money, in a sheet. */
export const MoneyEntry = ({ picture, ...row }: MoneyEntryProps) => (
  <MenuButtonItem
    {...row}
    leftElement={<Image source={picture} style={styles.picture} />}
    subtitleProps={{ numberOfLines: 2 }}
    subtitleStyle={styles.subtitle}
    style={styles.row}
  />
);

/**
 * The picture is as high as the row, 80, and the row has no vertical padding, so it fills the row
 * from top to bottom. Change the two heights together.
 */
const styles = StyleSheet.create({
  row: {
    height: 80,
    paddingVertical: 0,
    paddingRight: size.fixed.small,
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: colors.quarla.functional.black_500,
  },
  picture: { width: 63, height: 80, borderRadius: 15, marginRight: size.fixed.small },
  subtitle: typo.cardBody4,
});
