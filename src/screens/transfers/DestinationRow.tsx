/*
 * Draws one pressable list row that names the account a withdrawal goes to, with its picture, a
 * caption and an arrow. It keeps no state: picture, name and press handler come from the caller.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { ListItemAdvance, type ListItemAdvanceProps } from '@/components/lists/ListItemAdvance';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

export interface Destination {
  /**
   * Borrows the type of the list row's thumbnail, so it can be passed on unchanged.
   */
  picture: ListItemAdvanceProps['leftThumbnail'];
  accountName: string;
}

/**
 * A title changes only what is seen. The spoken label is built from accountName, so with the title
 * "Change" and the account "Checking" a screen reader still gets "Withdraw to Checking".
 */
interface Props extends Destination {
  /** In place of the account's name. */
  title?: string;
  onPress: () => void;
}

const { black_100 } = colors.quarla.functional;

/** Where the money goes. A press leads to the other places. */
export const DestinationRow = ({ picture, accountName, title = accountName, onPress }: Props) => (
  <ListItemAdvance
    leftThumbnail={picture}
    leftThumbnailStyle={styles.picture}
    superTitle="Withdraw to"
    superTitleStyle={styles.caption}
    title={title}
    titleStyle={styles.title}
    titleEllipsizeMode="tail"
    rightElement={<Icon type="Zelto" name="ChevronRight" size={14} color={black_100} />}
    containerStyle={styles.row}
    accessibilityLabel={`Withdraw to ${accountName}`}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  row: { paddingVertical: size.fixed.small },
  picture: { width: 43, height: 43, borderRadius: 8 },
  caption: { ...typo.p5, color: colors.secondaryText },
  title: { paddingBottom: 0 },
});
