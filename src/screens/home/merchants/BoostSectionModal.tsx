import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { wallet } from '@/components/icons/icons';
import { illustrations } from '@/components/images/illustrations';
import type { PressedMerchant } from '@/components/merchants/PayMerchantCard';
import { BottomModal } from '@/components/modals/BottomModal';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { useEarnRS } from '@/hooks/merchants/useEarn';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface BoostSectionModalProps {
  visible: boolean;
  closeModal: () => void;
  merchant?: PressedMerchant;
  selectMerchant: (merchant: PressedMerchant) => void;
  isExpired?: boolean;
}

/** How money on a shop's balance earns cashback, in three steps. */
export function BoostSectionModal({
  visible,
  closeModal,
  merchant,
  selectMerchant,
  isExpired = false,
}: BoostSectionModalProps) {
  const rates = useSelector(
    ({ merchants }: RootState) => merchants.merchantsAndOffersRS[merchant?.merchantId ?? ''],
  );
  const earn = useEarnRS(rates, false);
  const title = `Add balance to ${merchant?.name ?? ''}`;
  const start = () => {
    closeModal();
    if (merchant) selectMerchant(merchant);
  };
  return (
    <BottomModal aria-label={title} visible={visible} onBackgroundPress={closeModal}>
      <View style={styles.sheet}>
        {!rates ? null : isExpired ? (
          <View style={[styles.badge, styles.dark]}>
            <Text textColor={colors.white} style={typo.label3}>
              {`EARN UP TO ${earn.maxUserRewardValue}%`}
            </Text>
          </View>
        ) : (
          <GradientBackground theme="multi1" direction="secondaryGradient" style={styles.badge}>
            <Text style={typo.label3}>{`EARN UP TO ${earn.earnValue}%`}</Text>
          </GradientBackground>
        )}
        <Text accessibilityRole="header" style={typo.h6}>
          {title}
        </Text>
        <StepContent
          title="Step 1"
          image={wallet.BigCoin}
          content="Purchase a gift card on Zelto and earn instant boosted cashback."
        />
        <StepContent
          title="Step 2"
          image={{ uri: merchant?.logoUrl ?? undefined }}
          isRound
          content={`Add your gift card to ${merchant?.name ?? ''}.`}
        />
        <StepContent
          title="Step 3"
          image={illustrations.GiftCard}
          content="Use your gift card balance right away or whenever you need it."
        />
        <RoundedButton
          size="button1"
          presentation="heavy"
          isFullWidth
          buttonText="Get started"
          onPress={start}
        />
      </View>
    </BottomModal>
  );
}

interface StepContentProps {
  title: string;
  content: ReactNode;
  image: ImageSourcePropType;
  isRound?: boolean;
}

const StepContent = ({ title, content, image, isRound = false }: StepContentProps) => (
  <View style={styles.step}>
    <View style={styles.tile}>
      <Image source={image} resizeMode="contain" style={[styles.picture, isRound && styles.round]} />
      <View style={styles.pill}>
        <Text style={typo.caption2}>{title}</Text>
      </View>
    </View>
    <Text style={[typo.cardBody1, styles.content]}>{content}</Text>
  </View>
);

const { black_100, black_400, black_500 } = colors.quarla.functional;

const styles = StyleSheet.create({
  sheet: { gap: size.fixed.regular },
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    overflow: 'hidden',
  },
  dark: { backgroundColor: black_100 },
  step: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.regular },
  tile: { ...layout.center, width: 76, height: 76, borderRadius: 12, backgroundColor: black_500 },
  picture: { width: 44, height: 44 },
  round: { borderRadius: 22 },
  pill: {
    position: 'absolute',
    top: -8,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: black_400,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  content: { flex: 1 },
});
