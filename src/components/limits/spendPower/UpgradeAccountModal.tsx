/*
 * Offers a business account, requests the application link and reports how that went. A press
 * marks the modal busy and starts the request; an effect waits until the hook stops loading and
 * then settles the outcome once. Success opens ConfirmModal on top while this modal stays visible,
 * and any other outcome closes this modal. Its visibility belongs to the caller, while the busy
 * and confirmation flags are its own.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { showAlert } from '@/api/alerts';
import { intercom } from '@/api/helpCentre';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { spendPowerImages } from '@/components/images';
import { BottomModal } from '@/components/modals/BottomModal';
import { Image, type ImageProps } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { useModal } from '@/hooks/generic/useModal';
import { useUpgradeToBusinessAccount } from '@/hooks/members/useUpgradeToBusinessAccount';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { ConfirmModal } from './ConfirmModal';

/**
 * The entries are fixed and keep their order, so the numbers serve as React keys.
 */
const descriptionInfo = [
  {
    key: 0,
    description: 'Supercharge your earnings with even higher spend limits.',
    image: spendPowerImages.Coin,
  },
  {
    key: 1,
    description: 'Get access to a web portal with features tailored to your business needs.',
    image: spendPowerImages.OpenLaptop,
  },
  {
    key: 2,
    description: 'We’ll assign a dedicated sidekick to help you take your earnings to the max.',
    image: spendPowerImages.QuestionCoin,
  },
];

export interface UpgradeAccountModalProps {
  visible: boolean;
  closeModal: () => void;
}

/** Asks for the application link of a business account. It stays until the answer is there. */
export function UpgradeAccountModal({ visible, closeModal }: UpgradeAccountModalProps) {
  const emailAddress = useSelector(({ user }: RootState) => user.user.emailAddress);
  const merchant = useSelector(({ giftCard }: RootState) => giftCard.selectedGiftCardMerchant);
  const { upgradeToBusinessAccount, loading, isUpgraded, isError } = useUpgradeToBusinessAccount(
    // The backend finds the merchant by its id, whatever the parameter is called.
    (merchant as { merchantId?: string }).merchantId,
  );
  // True from the press until the effect has settled the answer. It tells an answer to this press
  // from an isUpgraded or isError that the hook already held before.
  const [isBusy, setIsBusy] = useState(false);
  const [isConfirmed, openConfirmation, closeConfirmation] = useModal();

  // Clearing isBusy makes the effect run again and stop at its first line, so one press is
  // answered once. An error closes the modal without an alert from here; the warning covers a
  // request that ended with neither isUpgraded nor isError. React takes a function returned by an
  // effect for its cleanup, so openConfirmation must return nothing.
  useEffect(() => {
    if (!isBusy || loading) return;
    setIsBusy(false);
    if (isUpgraded) return openConfirmation();
    closeModal();
    if (!isError) {
      showAlert({
        level: 'warning',
        title: 'No application link yet.',
        message: 'We could not start your application. Please try again later or contact support.',
      });
    }
  }, [isBusy, loading, isUpgraded, isError]);

  // The hook has to report loading by the time the effect sees isBusy; otherwise the effect would
  // settle on the flags from before the request.
  function onPressGetLink(): void {
    setIsBusy(true);
    void upgradeToBusinessAccount();
  }

  // While the request runs the button is disabled and a press on the background is ignored, so the
  // button cannot start a second request and the backdrop cannot close the modal before the
  // answer.
  return (
    <BottomModal
      aria-label="Power up your business."
      visible={visible}
      backdropOpacity={0.5}
      animationOutTiming={150}
      onBackgroundPress={() => !isBusy && closeModal()}
      onSwipeComplete={undefined}
      onBackButtonPress={undefined}
      style={styles.sheet}
    >
      <Text accessibilityRole="header" style={typo.h6}>
        Power up your business.
      </Text>
      <Text style={typo.p3}>
        {`Want industrial scale cashback? We'll email an application link to ${emailAddress || 'your email address'} to get you and your business started.`}
      </Text>
      {descriptionInfo.map((info) => (
        <DescriptionCard key={info.key} info={info} />
      ))}
      <RoundedButton
        isFullWidth
        theme="dual5"
        size="button1"
        presentation="gradient-horizontal"
        buttonText="Get your link"
        loading={isBusy}
        disabled={isBusy}
        onPress={onPressGetLink}
      />
      <RoundedButton
        isFullWidth
        presentation="light-no-border"
        buttonText="Learn More"
        onPress={intercom.showHelpCenter}
      />
      <ConfirmModal visible={isConfirmed} closeModal={closeConfirmation} closeUpgradeModal={closeModal} />
    </BottomModal>
  );
}

function DescriptionCard({ info }: { info: { description: string; image: ImageProps['source'] } }) {
  return (
    <View style={styles.benefit}>
      <View style={styles.tile}>
        <Image source={info.image} style={styles.picture} />
      </View>
      <Text style={[typo.p4, styles.description]}>{info.description}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: size.fixed.small, paddingTop: size.fixed.large, paddingBottom: size.fixed.large },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.small },
  tile: { padding: size.fixed.extraSmall, borderRadius: 12, backgroundColor: colors.black_500 },
  picture: { width: 33, height: 33 },
  description: { flex: 1 },
});
