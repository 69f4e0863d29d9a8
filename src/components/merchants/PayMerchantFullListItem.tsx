/*
 * Draws one merchant as a pressable row showing its earn rates, a spinner while the rates are on
 * their way, or an Offline label. The rates are read from the Redux store by merchant id,
 * useEarnRS turns them into display values, and EarnLines prints those. The selecting flag belongs
 * to the caller, so a press on one row can hold back the other rows that are given the same flag.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useEarnRS } from '@/hooks/merchants/useEarn';
import { useMerchant } from '@/hooks/merchants/useMerchant';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { Thumbnail } from '../avatars/Thumbnail';
import { ButtonSize } from '../buttons/CircleButton';
import { Label } from '../labels/Label';
import { AvatarListItem } from '../lists/AvatarListItem';
import { Loader } from '../panels/Loader';
import { Text } from '../primitives/Text';

export interface PayMerchantFullListItemProps {
  merchant: { merchantId: string; name?: string; logoUrl?: string | null };
  /** A press somewhere on this page is opening a merchant. */
  selecting: boolean;
  /**
   * Keep this function stable between renders, or memo cannot spare the rows a redraw.
   */
  setSelecting: (selecting: boolean) => void;
  /** The merchant's rates are on their way. */
  fetchingRates?: boolean;
  isChallengeMerchant?: boolean;
}

/** A merchant as a row of a list. */
export const PayMerchantFullListItem = memo(function PayMerchantFullListItem({
  merchant,
  selecting,
  setSelecting,
  fetchingRates = false,
  isChallengeMerchant = false,
}: PayMerchantFullListItemProps) {
  const rates = useSelector(
    ({ merchants }: RootState) => merchants.merchantsAndOffersRS[merchant.merchantId],
  );
  const earn = useEarnRS(rates);
  const { selectMerchant } = useMerchant();
  // Absent rates must not read as offline while they are still being fetched, so maintenance
  // counts only once fetching is over.
  const isOffline = !fetchingRates && earn.isMaintenance;
  // While rates are being fetched the row takes presses whatever selecting says; afterwards it
  // must be online with no selection running.
  const isPressable = fetchingRates || !(isOffline || selecting);

  async function open() {
    // Set before the await, so that rows sharing the flag lose their handler while selectMerchant
    // works. After a truthy result it stays true, and resetting it is left to the caller.
    setSelecting(true);
    const isOpening = await selectMerchant(merchant, true, isChallengeMerchant);
    // They would rather stay with another purchase.
    if (!isOpening) setSelecting(false);
  }

  return (
    <AvatarListItem
      onPress={isPressable ? open : undefined}
      iconSize={isChallengeMerchant ? ButtonSize.md : ButtonSize.sm}
      socialAvatar={<Thumbnail uri={merchant.logoUrl} size={45} style={isOffline && styles.dimmed} />}
      leftElement={
        <View style={styles.texts}>
          <Text
            numberOfLines={1}
            ellipsizeMode="tail"
            style={isChallengeMerchant ? styles.challengeName : styles.name}
          >
            {`${isChallengeMerchant ? 'Go to ' : ''}${merchant.name ?? ''}`}
          </Text>
          {fetchingRates ? (
            <Loader size={20} applyDefaultStyle={false} style={styles.waiting} />
          ) : (
            !isOffline && <EarnLines earn={earn} isPale={isChallengeMerchant} />
          )}
        </View>
      }
      rightElement={
        isOffline && <Label text="Offline" size="label5" presentation="secondary" style={styles.offline} />
      }
      styleOverride={{ container: styles.row, button: styles.arrow }}
    />
  );
});

function EarnLines({ earn, isPale }: { earn: ReturnType<typeof useEarnRS>; isPale: boolean }) {
  const { isVoucher, hasVoucher, earnValue, maxBaseRewardValue, isSpecialOffer, maxUserRewardValue } = earn;
  // With isVoucher and hasVoucher both true, an earnValue of 10 is shown even if
  // maxBaseRewardValue is 6.5, giving "Earn up to 10%". If either flag is false, the text says
  // 6.5%.
  const rate = isVoucher && hasVoucher ? earnValue : maxBaseRewardValue;
  return (
    <>
      <Text style={[typo.cardTitle2, isPale && styles.muted]}>{`Earn up to ${rate}%`}</Text>
      {isSpecialOffer && (
        <Text style={[typo.cardTitle3, styles.muted]}>{`was up to ${maxUserRewardValue}%`}</Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 75,
    marginBottom: size.fixed.extraSmall,
    paddingVertical: size.fixed.extraSmall,
    paddingLeft: size.fixed.small,
    backgroundColor: colors.quarla.functional.black_500,
  },
  arrow: { backgroundColor: colors.white },
  offline: { marginRight: size.fixed.small },
  dimmed: { opacity: 0.24 },
  texts: { flexShrink: 1 },
  name: typo.p4,
  challengeName: { ...typo.title6, lineHeight: 30 },
  waiting: { alignSelf: 'flex-start' },
  muted: { color: colors.quarla.functional.black_150 },
});
