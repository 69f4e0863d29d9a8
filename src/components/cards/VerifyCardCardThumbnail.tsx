import { Image, StyleSheet, View } from 'react-native';
import { getCardIcon, thumbnails } from '@/hooks/funding/paymentPictures';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { Text } from '../primitives/Text';

interface Props {
  /** The card's network, spelled as the backend spells it, or "PAYPAL". */
  cardProcesser?: string | null;
  lastFourDigits?: string | null;
}

/** A card in a line: the picture of its network and its last digits. */
export function VerifyCardCardThumbnail({ cardProcesser, lastFourDigits }: Props) {
  return (
    <View style={styles.row}>
      <Image
        aria-hidden
        source={cardProcesser === 'PAYPAL' ? thumbnails.paypal : getCardIcon(cardProcesser)}
        style={styles.picture}
      />
      {!!lastFourDigits && <Text style={typo.p2Bold}>{`**** ${lastFourDigits}`}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall },
  picture: { width: 35, height: 23 },
});
