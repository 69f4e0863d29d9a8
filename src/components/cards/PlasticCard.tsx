/*
 * Draws a small pressable tile for one bank card, from its record and one value of the store, the
 * id of the backup payment method. That id and the record's `problem` give the marks in the top
 * corner, and the processor picks logo and gradient. Three boxes lie inside each other: the outer
 * one casts the shadow, the next is the gradient, and the panel covers all of that but a thin rim.
 */
import { StyleSheet, View } from 'react-native';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { Icon } from '@/components/icons/Icon';
import { images } from '@/components/images';
import { Label } from '@/components/labels/Label';
import { Loader } from '@/components/panels/Loader';
import { Image, type ImageProps } from '@/components/primitives/Image';
import { platformShadow } from '@/components/primitives/platformShadow';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useKnownSources } from '@/store/known';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';
import { getPaymentMethodsSubtitle } from '@/utils/paymentMethodHelpers';
import { raiseInitials } from '@/utils/text';

export interface PlasticCardRecord {
  /**
   * Compared with the backup method's id. A record without an id is not marked as the backup.
   */
  id?: string | null;
  lastDigits?: string | null;
  /** "VISA", "MASTERCARD", "AMERICAN_EXPRESS" or "DISCOVER"; another one has no logo. */
  cardProcesser?: string | null;
  /**
   * Used for the name only when there is no nickname.
   */
  cardType?: string | null;
  /**
   * An empty one counts as missing, and the name is then made from `cardType`.
   */
  nickname?: string | null;
  isLoading?: boolean;
  /** Why it pays for nothing: "Expired". */
  problem?: string;
}

/**
 * The record's fields are the props themselves, and the type parameter carries the caller's own
 * record type through. `onPress` therefore gets back any further fields it had, with their types.
 */
export type PlasticCardProps<Card extends PlasticCardRecord> = Card & {
  /** Receives all the properties of the card. */
  onPress?: (card: PlasticCardProps<Card>) => void;
};

/**
 * Keys are matched exactly, so "visa" finds nothing. The type claims a value for every string, but
 * an unknown one gives undefined, so the result has to be checked before it is drawn.
 */
const logos: Record<string, ImageProps['source']> = {
  VISA: images.logos.Visa,
  MASTERCARD: images.logos.Mastercard,
  AMERICAN_EXPRESS: images.logos.Amex,
  DISCOVER: images.logos.Discover,
};

const { black_100, black_200, black_500, pure_black } = colors.quarla.functional;

/** One linked bank card, drawn like the plastic one. */
export function PlasticCard<Card extends PlasticCardRecord>(card: PlasticCardProps<Card>) {
  // The whole `card` object keeps its name next to the fields taken from it, because the press
  // handler needs it in one piece.
  const { id, lastDigits, cardProcesser, cardType, nickname, isLoading = false, problem, onPress } = card;
  // Both `preferredPaymentMethods` and `backupPaymentMethod` have to be objects in the store, even
  // when no backup is chosen, as the path is read without a check. Only the id at its end may be
  // missing.
  const backupId = useKnownSources(
    ({ preferredPaymentMethods }) => preferredPaymentMethods.backupPaymentMethod.id,
  );
  // Without a backup method both ids may be missing, which does not make this card the backup.
  const isBackup = !!id && id === backupId;
  // An ordinary card gives [false, undefined], and both are skipped when drawn. The text of a mark
  // is also its key, so the two must differ.
  const marks = [isBackup && 'Backup', problem];
  const logo = cardProcesser ? logos[cardProcesser] : undefined;

  // The handler is wrapped to receive the card and not the press event, and stays undefined when
  // there is none. The logo's box of 24 by 24 remains without a logo, which keeps the marks at the
  // right edge. Missing last digits leave four dots, read out as "number unknown".
  return (
    <Touchable onPress={onPress && (() => onPress(card))} style={styles.shadow}>
      <GradientBackground
        theme={cardProcesser === 'MASTERCARD' ? 'dual6' : 'multi2'}
        direction="vertical"
        style={styles.rim}
      >
        <View style={styles.panel}>
          <View style={styles.top}>
            <View style={styles.logo}>{logo ? <Image source={logo} style={styles.logo} /> : null}</View>
            <View style={styles.marks}>
              {marks.map(
                (mark) =>
                  mark && (
                    <Label key={mark} size="label5" presentation="secondary">
                      <Text style={styles.mark}>{mark}</Text>
                    </Label>
                  ),
              )}
            </View>
          </View>
          <View style={styles.bottom}>
            <View style={styles.column}>
              <Text numberOfLines={1} style={styles.name}>
                {raiseInitials(nickname || getPaymentMethodsSubtitle({ type: 'bankCards', cardType }))}
              </Text>
              <Text
                style={styles.number}
                accessibilityLabel={lastDigits ? `ending in ${lastDigits}` : 'number unknown'}
              >
                {`••••${lastDigits ?? ''}`}
              </Text>
            </View>
            <Icon type="Zelto" name="ChevronRight" size={14} color={black_100} />
          </View>
          <Loader loading={isLoading} color={black_100} />
        </View>
      </GradientBackground>
    </Touchable>
  );
}

/**
 * The panel's margin of 2 lets the gradient show as a rim. Of the width of 144 that leaves 140,
 * and the padding of 16 on both sides leaves 108 for the content. `flexGrow` on rim and panel
 * makes them fill the tile when it is stretched higher, so the rim still closes at the bottom.
 */
const styles = StyleSheet.create({
  shadow: {
    ...platformShadow({ color: `${pure_black}1A`, y: 4, radius: 5, elevation: 3 }),
    width: 144,
    borderRadius: 15,
  },
  rim: { width: 144, flexGrow: 1, borderRadius: 15, justifyContent: 'space-between' },
  panel: {
    flexGrow: 1,
    justifyContent: 'space-between',
    margin: 2,
    padding: 16,
    borderRadius: 15,
    backgroundColor: black_500,
  },
  top: { ...layout.row.init, justifyContent: 'space-between', marginBottom: 24 },
  logo: { width: 24, height: 24 },
  marks: { alignItems: 'flex-end', gap: 4 },
  mark: { ...typo.label5, color: black_200, textTransform: 'uppercase' },
  bottom: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between' },
  column: { flexShrink: 1 },
  name: { ...typo.h9, color: black_100, marginBottom: 2 },
  number: { ...typo.cardBody4, color: black_200 },
});
