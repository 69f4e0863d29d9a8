/*
 * Shows one followed merchant as a row with its logo, name, the state of its party and a
 * "Following" button. WatchedMerchantRow turns a stored merchant into the plain props of
 * WatchedMerchantCard, with the party's times already put into words. The card itself knows
 * nothing of dates; its only state is whether the follow dialog is open.
 */
import { StyleSheet, View } from 'react-native';
import { Thumbnail } from '@/components/avatars/Thumbnail';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Text } from '@/components/primitives/Text';
import { useByClock } from '@/hooks/app/useByClock';
import { useModal } from '@/hooks/generic/useModal';
import { WatchMerchantModal } from '@/screens/parties/cards/WatchMerchantModal';
import type { WatchedMerchant } from '@/store/records/merchants';
import { useGround } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { HandleWatchPartyTimes } from './watchPartyTimes';

/** A followed merchant, as it stands in lists. */
export function WatchedMerchantRow({ merchant }: { merchant: WatchedMerchant }) {
  // The line about the party is worked out through useByClock because it depends on the present
  // moment as well as on the record.
  return (
    <WatchedMerchantCard
      merchantId={merchant.merchantId}
      merchantName={merchant.name}
      merchantLogoURL={merchant.logoUrl}
      partyTime={useByClock(() => HandleWatchPartyTimes(merchant.partyTime))}
    />
  );
}

export interface WatchedMerchantCardProps {
  merchantId: string;
  merchantName?: string;
  /**
   * May be null as well as absent; it is handed on unchanged to both the thumbnail and the dialog.
   */
  merchantLogoURL?: string | null;
  /** What the merchant's party is doing. */
  partyTime: string;
}

export function WatchedMerchantCard({
  merchantId,
  merchantName,
  merchantLogoURL,
  partyTime,
}: WatchedMerchantCardProps) {
  const { secondaryText } = useGround();
  // Pressing "Following" unfollows nobody by itself. It only opens the dialog, which is told by
  // its watching flag that the merchant is followed already.
  const [isAsking, ask, close] = useModal();
  return (
    <View style={styles.row}>
      <Thumbnail uri={merchantLogoURL} size={50} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={typo.cardTitle1}>
          {merchantName}
        </Text>
        <Text textColor={secondaryText} style={typo.cardBody3}>
          {partyTime}
        </Text>
      </View>
      <RoundedButton
        size="button3"
        presentation="light-no-border"
        buttonText="Following"
        accessibilityLabel={`Following: ${merchantName}`}
        onPress={ask}
      />
      <WatchMerchantModal
        watching
        visible={isAsking}
        close={close}
        merchantId={merchantId}
        merchantName={merchantName}
        merchantLogo={merchantLogoURL}
      />
    </View>
  );
}

/**
 * The texts take all the width that logo and button leave, so a long name is cut to one line and
 * does not push the button out.
 */
const styles = StyleSheet.create({
  row: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall, paddingVertical: 8 },
  texts: { flex: 1, gap: 2 },
});
