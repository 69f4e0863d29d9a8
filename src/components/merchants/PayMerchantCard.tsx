import { memo } from 'react';
import { Image as Picture, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useEarnRS } from '@/hooks/merchants/useEarn';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';
import { Thumbnail } from '../avatars/Thumbnail';
import { BorderGradient } from '../gradients/BorderGradient';
import { boosts } from '../images';
import { Loader } from '../panels/Loader';
import { Text } from '../primitives/Text';
import type { BoostStatus } from './boostStatus';
import { MerchantCard } from './MerchantCard';

/** What a press hands on. */
export interface PressedMerchant {
  merchantId: string;
  name: string;
  logoUrl: string | null;
}

/** A merchant of any list, or as the rate service writes it. */
export interface ListedMerchant {
  merchantId?: string;
  merchant_id?: string;
  name?: string | null;
  logoUrl?: string | null;
  logo_url?: string | null;
}

export interface PayMerchantCardProps {
  merchant: ListedMerchant;
  selectMerchant?: (merchant: PressedMerchant) => void;
  /** Names the boost rate whatever boosts the member has. */
  forceShowVoucherRate?: boolean;
  boostStatus?: BoostStatus;
  /** How far away the shop is, which the card has no room to say. */
  distance?: number | string | null;
}

/** A merchant with its logo and what a purchase there earns. Rates come later than the merchant. */
export const PayMerchantCard = memo(function PayMerchantCard({
  merchant,
  selectMerchant,
  forceShowVoucherRate = false,
  boostStatus,
}: PayMerchantCardProps) {
  const merchantId = merchant.merchantId ?? merchant.merchant_id ?? '';
  const name = merchant.name ?? '';
  const logoUrl = merchant.logoUrl || merchant.logo_url || null;
  const rates = useSelector(({ merchants }: RootState) => merchants.merchantsAndOffersRS[merchantId]);
  // A rate that did not come says nothing of the shop.
  const isLoading = useSelector(
    ({ merchants }: RootState) => !rates && !merchants.merchantsAndOffersRSLoaded[merchantId],
  );
  const earn = useEarnRS(rates, forceShowVoucherRate);
  const isOffline = !isLoading && earn.isMaintenance;

  return (
    <View style={styles.card}>
      <MerchantCard
        icon={<Logo uri={logoUrl} isBoosted={earn.isVoucher} />}
        title={name}
        subtitle={isLoading ? <Waiting /> : isOffline ? 'Offline' : <EarnLines earn={earn} />}
        boostStatus={boostStatus}
        disabled={isOffline}
        onPress={() => selectMerchant?.({ merchantId, name, logoUrl })}
      />
    </View>
  );
});

const Waiting = () => <Loader size={20} applyDefaultStyle={false} style={styles.waiting} />;

/** A ring tells that a boost pays more here. It lies over the picture, which would load anew inside it. */
const Logo = ({ uri, isBoosted }: { uri: string | null; isBoosted: boolean }) => (
  <View style={styles.logo}>
    <Thumbnail uri={uri} size={isBoosted ? 38 : 40} />
    {isBoosted && <BorderGradient theme="multi1" isCircle size={42} style={styles.ring} />}
  </View>
);

function EarnLines({ earn }: { earn: ReturnType<typeof useEarnRS> }) {
  const { showVoucherRate, earnValue, maxBaseRewardValue, isSpecialOffer, maxUserRewardValue } = earn;
  return (
    <View>
      <View style={styles.line}>
        <Text style={typo.title7}>{`Earn ${showVoucherRate ? earnValue : maxBaseRewardValue}%`}</Text>
        {showVoucherRate && (
          <Picture source={boosts.RocketSmall} style={styles.rocket} accessible accessibilityLabel="Boost" />
        )}
      </View>
      {isSpecialOffer && <Text style={styles.former}>{`was ${maxUserRewardValue}%`}</Text>}
    </View>
  );
}

const ROCKET = 17;

const styles = StyleSheet.create({
  card: { marginRight: 7 },
  waiting: { alignSelf: 'flex-start' },
  logo: { ...layout.center, width: 42, height: 42 },
  ring: { position: 'absolute', borderWidth: 2 },
  // As high with a boost as without.
  line: { ...layout.row.init, ...layout.row.vCenter, height: ROCKET },
  rocket: { width: ROCKET, height: ROCKET, marginLeft: 'auto' },
  former: { ...typo.cardBody4, lineHeight: 13, color: colors.quarla.functional.black_150 },
});
