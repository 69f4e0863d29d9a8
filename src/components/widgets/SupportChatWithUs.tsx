/*
 * Draws a heading and one or two rows, each of which opens the support messenger. The rows differ
 * only in their words and picture; the press, the arrow and the look are fixed in `SupportRow`.
 */
import { StyleSheet, View } from 'react-native';
import { intercom } from '@/api/helpCentre';
import { CircleButton } from '@/components/buttons/CircleButton';
import { Icon } from '@/components/icons/Icon';
import { ListItemAdvance, type ListItemAdvanceProps } from '@/components/lists/ListItemAdvance';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';

/**
 * `black_100` and `black_500` also stand at the top level of `colors`; these are the nested ones.
 */
const { black_100, black_150, black_500 } = colors.quarla.functional;

/** Ways to reach support, at the end of a transaction's details. */
export function SupportChatWithUs({ hasMerchantButton = false }: { hasMerchantButton?: boolean }) {
  // The image paths are written out because the bundler finds images by reading the source; a path
  // put together at run time would not be found.
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={styles.heading}>
        Support
      </Text>
      {hasMerchantButton ? (
        <SupportRow
          title="Incorrect merchant?"
          subTitle="Tap here to flag this transaction for our support team"
          leftThumbnail={require('../../../assets/images/quarla/wallet/megaphone.png')}
        />
      ) : null}
      <SupportRow
        title="Chat with us"
        subTitle="Talk to a Zelto sidekick"
        leftThumbnail={require('../../../assets/support/question.png')}
      />
    </View>
  );
}

/**
 * The fixed props follow the spread, so the rows keep one look. The press sits on the whole list
 * item, and the round button with the arrow gets no handler of its own.
 */
function SupportRow(row: Pick<ListItemAdvanceProps, 'title' | 'subTitle' | 'leftThumbnail'>) {
  return (
    <ListItemAdvance
      {...row}
      onPress={() => intercom.showMessenger()}
      activeOpacity={0.8}
      containerStyle={styles.card}
      leftThumbnailStyle={styles.picture}
      titleStyle={typo.h8}
      subTitleStyle={styles.subTitle}
      rightElement={
        <CircleButton size="xl">
          <Icon type="Zelto" name="ChevronRight" size={19} color={black_100} />
        </CircleButton>
      }
    />
  );
}

const styles = StyleSheet.create({
  block: { padding: 20 },
  heading: { ...typo.h7, marginVertical: 5 },
  card: { marginTop: 10, padding: 12, borderRadius: 15, backgroundColor: black_500 },
  picture: { width: 40, height: 40 },
  subTitle: { ...typo.cb4, color: black_150 },
});
