/*
 * Lets the member type a new limit for a one-time card and saves it after the page has closed. The
 * outer component waits for the merchant, and the inner one is mounted once that is known, because
 * the amount hook needs it. The typed amount passes through that hook to the keypad, the display
 * and the button. Pressing the button runs `update`, which reports its progress through the card's
 * status in the store, where other pages can read it.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AmountKeys } from '@/components/amount/AmountKeys';
import { TransactionAmount } from '@/components/amount/TransactionAmount';
import { WayOnButton } from '@/components/amount/WayOnButton';
import { ButtonClose } from '@/components/buttons/ButtonClose';
import { MainButton } from '@/components/buttons/MainButton';
import { TickBox } from '@/components/inputs/TickBox';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { PageFooter } from '@/components/page/PageFooter';
import { PlainPage } from '@/components/page/PlainPage';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { PaymentMethodType, PaymentPreferenceOption, VirtualCardLoadingType } from '@/constants/appEnums';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useStoreAwareRedirects } from '@/hooks/funding/useStoreAwareRedirects';
import { useWayOn } from '@/hooks/limits/typedAmount';
import { updateVirtualCardBalance } from '@/hooks/virtualCards/changeCard';
import { isCardChanging, setCardStatus } from '@/hooks/virtualCards/heldCards';
import { useCardMerchant } from '@/hooks/virtualCards/useCardMerchant';
import { updateUserVirtualCardSettings } from '@/hooks/virtualCards/useUserVirtualCardSettings';
import type { Decimal } from '@/store/records/amounts';
import type { Merchant } from '@/store/records/merchants';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { getCardVendorLogo } from './cardTexts';
import { useCardAmount } from './useCardAmount';
import { VirtualCardBankNoticeFooter } from './VirtualCardBankNoticeFooter';

export interface VirtualCardEditBalanceParams {
  /** The card's limit in dollars. */
  initialBalance?: Decimal | null;
  virtualCardId?: string | null;
  purchaseId?: string | null;
}

/** Changes what a one-time card may be charged. */
export function VirtualCardEditBalance() {
  // Undefined means that the merchant is not known yet, or that loading failed. Null is an answer
  // too and opens the form, so the test must not become a plain truthiness check.
  const { merchant, hasFailed, load } = useCardMerchant();
  if (merchant !== undefined) return <Limit merchant={merchant} />;
  return (
    <PlainPage>
      <Loader loading={!hasFailed} onRetry={() => void load()}>
        <NotLoaded onRetry={() => void load()} />
      </Loader>
    </PlainPage>
  );
}

function Limit({ merchant }: { merchant: Merchant | null }) {
  const navigation = useNavigation();
  const { initialBalance, virtualCardId, purchaseId } = useRoute<'VirtualCardEditBalance'>().params ?? {};
  const vendor = useSelector(({ virtualCards }: RootState) => virtualCards.vendorName);
  // Read from the store and not kept locally, since a change goes on after this page is gone.
  // Someone who opens the page again meanwhile finds the button held back.
  const isChanging = useSelector((state: RootState) => isCardChanging(state, virtualCardId));
  const { backupFundingSource } = useStoreAwareRedirects();
  const [isDefault, setIsDefault] = useState(false);
  const { entry, amount, funding, isBeyondCheck, canGoOn, display, keypad } = useCardAmount(
    merchant,
    initialBalance,
  );

  /** Goes on after the page has closed. The limit for later cards is saved first: without it the card keeps its own. */
  async function update(): Promise<void> {
    // The second tap of a double tap would close the card's page too.
    if (!navigation.isFocused()) return;
    // Without a valid backup, the member is sent to choose a bank card and nothing is saved. This
    // page stays in the history, and Update has to be pressed again afterwards.
    if (!funding.isBackupValid) {
      backupFundingSource({
        allowedPaymentMethodTypes: [PaymentMethodType.BANK_CARD],
        paymentOption: PaymentPreferenceOption.BACKUP,
        isBackupPayment: true,
      });
      return;
    }
    // Leaves before the first request, so the member does not wait here. The rest runs on with the
    // values of the render in which the button was pressed, and must not rely on this page being
    // mounted.
    navigation.goBack();
    const limit = Number(amount);
    // Set ahead of the requests, so that `isCardChanging` can report the card as busy while they
    // run.
    setCardStatus(VirtualCardLoadingType.UPDATE_CARD_LIMIT, virtualCardId);
    // The order of the operands decides what is sent. With the box unticked, the left side is true
    // at once and only the card is updated. With it ticked, the default is saved first, and if
    // that gives false, `&&` stops before the card is touched.
    const isChanged =
      (!isDefault || (await updateUserVirtualCardSettings({ default_card_balance: limit }))) &&
      (await updateVirtualCardBalance(virtualCardId, purchaseId, limit));
    // Only a failure resets the status here. After a success this function leaves it as it stands.
    if (!isChanged) setCardStatus(VirtualCardLoadingType.LOADED, virtualCardId);
  }

  // Two conditions hold the button back: an amount that cannot go on, and a change of this card
  // that is still running.
  const wayOn = useWayOn(entry, canGoOn && !isChanging, () => void update());

  // When `isBeyondCheck` is set, the button that leads to verification takes the place of Update,
  // so such an amount cannot be sent from here.
  return (
    <PlainPage
      alignment="center"
      title={
        <Image
          accessibilityLabel="Card network"
          source={getCardVendorLogo(vendor)}
          resizeMode="contain"
          style={styles.network}
        />
      }
      accessoryRight={<ButtonClose size={30} onPress={navigation.goBack} style={styles.close} />}
    >
      <View style={styles.body}>
        <View style={styles.heading}>
          <Text center accessibilityRole="header" style={typo.h7}>
            Edit your card limit
          </Text>
          <Text center style={styles.small}>
            You're only charged for what you spend.
          </Text>
        </View>
        <TransactionAmount {...display} />
        <TickBox
          label="Make this my default limit:"
          isTicked={isDefault}
          onChange={setIsDefault}
          color={colors.quarla.functional.black_300}
        />
      </View>
      <PageFooter containerStyle={styles.footer}>
        <AmountKeys {...keypad} />
        {isBeyondCheck ? (
          <MainButton
            buttonText="Verify to increase spend power"
            onPress={() => navigation.navigate('VerifyCIPEntry')}
          />
        ) : (
          <WayOnButton {...wayOn} buttonText="Update" />
        )}
        <VirtualCardBankNoticeFooter messageLength="short" />
      </PageFooter>
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  network: { width: 55, height: 35 },
  // As far from the edge as the back button.
  close: { padding: 0 },
  body: { flex: 1, justifyContent: 'space-between', paddingHorizontal: size.fixed.regular },
  heading: { gap: size.fixed.extraSmall, paddingTop: size.fixed.small },
  small: { ...typo.cardBody1, color: colors.secondaryText },
  footer: { gap: size.fixed.small },
});
