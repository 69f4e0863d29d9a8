/*
 * Shows one virtual card with its secret details, status, payment figures, possible changes and
 * activity. Separate hooks reveal the number, watch for declines and replace the card, and each
 * can report a trouble of its own; the page merges these into a single sheet. Changing the limit
 * and asking for a new number are defined at page level because both the sheet and the list of
 * changes start them. While a replacement runs, a loader takes the place of the whole page.
 */
import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { tellSuccess } from '@/api/alerts';
import { PaymentCard, type PaymentCardProps } from '@/components/cards/PaymentCard';
import { Icon } from '@/components/icons/Icon';
import { MenuButtonItem } from '@/components/lists/MenuButtonItem';
import { PlainPage } from '@/components/page/PlainPage';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { VirtualCardDeclineType, VirtualCardStatus } from '@/constants/appEnums';
import { copySecret } from '@/hooks/app/copySecret';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { askConfirmationPrompt } from '@/hooks/generic/useConfirmationPrompt';
import { useOutcomeSeen } from '@/hooks/payments/useOutcomeSeen';
import { isCardChanging, workOnCard } from '@/hooks/virtualCards/heldCards';
import { cancelVirtualCard } from '@/hooks/virtualCards/orderCard';
import { useRevealedDetails } from '@/hooks/virtualCards/useRevealedDetails';
import type { VirtualCardView } from '@/store/records/virtualCards';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { CardActivities } from './CardActivities';
import { cardLoadingStatusMessage, getStatusDetailsByVirtualCardStatus, networkOf } from './cardTexts';
import { DeclineSheet } from './DeclineSheet';
import { declineReasonOf } from './declineTexts';
import { type Figure, Figures } from './Figures';
import { useCardReset } from './useCardReset';
import { useCardWatch } from './useCardWatch';
import { VirtualCardBankNoticeFooter } from './VirtualCardBankNoticeFooter';

/**
 * A status that isn't listed spreads as nothing, leaving PaymentCard without a state from here. A
 * card with no status at all is drawn as PENDING, that is, as waiting.
 */
const states: Partial<Record<VirtualCardStatus, Pick<PaymentCardProps, 'state' | 'stateText'>>> = {
  [VirtualCardStatus.PENDING]: { state: 'waiting' },
  [VirtualCardStatus.ACTIVE]: { state: 'active' },
  [VirtualCardStatus.USED]: { state: 'used' },
  [VirtualCardStatus.CANCELLED]: { state: 'ended', stateText: 'Cancelled' },
  [VirtualCardStatus.EXPIRED]: { state: 'ended', stateText: 'Expired' },
  [VirtualCardStatus.REFUNDED]: { state: 'ended', stateText: 'Refunded' },
  [VirtualCardStatus.DISPUTED]: { state: 'ended', stateText: 'Chargeback' },
};

/** What was paid, and by what. */
function paidRows({ paymentDetails, rewardAmount }: VirtualCardView): Figure[] {
  const { totalTransactionAmount, vidazavuAmountUsed, gatewayAmountUsed, paymentMethodDetails } =
    paymentDetails ?? {};
  const { title, text } = paymentMethodDetails ?? {};
  // The label of the third row joins title and text with a space, skips whichever is missing, and
  // falls back to "Bank account" when both are.
  const rows = [
    { label: 'Total', value: totalTransactionAmount, isTotal: true },
    { label: 'Zelto balance', value: vidazavuAmountUsed },
    { label: [title, text].filter(Boolean).join(' ') || 'Bank account', value: gatewayAmountUsed },
    { label: 'Cashback', value: rewardAmount },
  ];
  // Total stays even at zero, while the other rows need an amount above it. With a total of 50, 20
  // from the balance, 30 from the bank and no cashback, three rows remain. A missing value fails
  // the comparison and drops out like a zero. Filtering has to come before formatting, since
  // Number can't read a text with a currency sign.
  return rows
    .filter(({ value, isTotal }) => isTotal || Number(value) > 0)
    .map((row) => ({ ...row, value: formatCurrency(row.value) }));
}

/** A one-time card with its number, what becomes of it at the shop, and what can still be changed. */
export function CardPage({ card }: { card: VirtualCardView }) {
  const navigation = useNavigation();
  const { virtualCardId, status, last4, initialAmount } = card.virtualCard ?? {};
  useOutcomeSeen(virtualCardId);
  const vault = useRevealedDetails(virtualCardId);
  const { activities, declined, forgetDeclined } = useCardWatch(card);
  const reset = useCardReset(card);
  // This is the store's general loading status and is used only for the loader's title. Work on
  // this very card is looked up by its ID below.
  const work = useSelector(({ virtualCards }: RootState) => virtualCards.virtualCardLoadingStatus);
  const scroll = useRef<ScrollViewInstance>(null);
  // A ref rather than state: the position is needed only when someone scrolls, so measuring it
  // shouldn't draw the page again.
  const activitiesTop = useRef(0);
  // When there is a text for work on this card, it overrides the state from the table, because it
  // is spread onto PaymentCard after it.
  const ownWork = cardLoadingStatusMessage(
    useSelector((state: RootState) => workOnCard(state, virtualCardId)),
  );

  // The current limit travels along as initialBalance, so the edit page gets the starting amount
  // from here.
  const editLimit = () =>
    navigation.navigate('VirtualCardEditBalance', {
      initialBalance: initialAmount,
      virtualCardId,
      purchaseId: card.purchaseId,
    });

  const { INSUFFICIENT_FUNDS, CARD_DECLINED, UNABLE_TO_OPEN_CARD_DETAILS } = VirtualCardDeclineType;
  // Judged against the card's own limit. It decides both the kind of sheet and its action: a limit
  // that was too low leads to the edit page, another reason scrolls down to the activity.
  const isLimitTooLow = !!declined && declineReasonOf(declined, initialAmount) === 'USER_TRANSACTION_LIMIT';
  // One sheet serves three troubles, in this order: a declined payment, details that wouldn't
  // open, a failed replacement. If two come together, the later one waits and appears once the
  // earlier is closed, as each onClose forgets only its own. The last case also covers the quiet
  // state, where the type is whatever reset.failure holds.
  const sheet = declined
    ? {
        type: isLimitTooLow ? INSUFFICIENT_FUNDS : CARD_DECLINED,
        onAction: () =>
          isLimitTooLow
            ? editLimit()
            : scroll.current?.scrollTo({ y: activitiesTop.current, animated: true }),
        onClose: forgetDeclined,
      }
    : vault.hasFailed
      ? { type: UNABLE_TO_OPEN_CARD_DETAILS, onAction: vault.reveal, onClose: vault.forgetFailure }
      : { type: reset.failure, onAction: reset.ask, onClose: reset.forgetFailure };

  // This return has to stay below all the hooks; above one of them, the number of hooks would
  // change between renders and React would throw.
  if (reset.isRunning) return <Loader title={cardLoadingStatusMessage(work)} />;
  return (
    <PlainPage title={card.merchant?.name ?? '1-time card'} alignment="center" hasHelp>
      <ScrollView ref={scroll} contentContainerStyle={styles.content}>
        <PaymentCard
          {...states[status ?? VirtualCardStatus.PENDING]}
          {...(ownWork && { state: 'waiting', stateText: ownWork })}
          title={card.merchant?.name}
          lastDigits={last4}
          network={networkOf(card.vendorName)}
          amount={card.isActive ? formatCurrency(Number(initialAmount ?? 0)) : undefined}
          details={vault.details}
          onReveal={card.isActive ? () => void vault.reveal() : undefined}
          isRevealing={vault.isRevealing}
          onHide={vault.hide}
          onCopy={(number) => copySecret(number, () => tellSuccess('Card number copied.'))}
        />
        <StatusNote status={status} />
        {card.isUsed && <Figures rows={paidRows(card)} />}
        {card.isActive && (
          <Changes
            card={card}
            onEditLimit={editLimit}
            onNewNumber={reset.ask}
            isAskingForNumber={reset.isAsking}
          />
        )}
        <View
          onLayout={({ nativeEvent }) => {
            // Measured against the scroll content, the direct parent, which is why the value can
            // go to scrollTo unchanged. It is renewed whenever the layout above shifts, for
            // instance when the status note appears.
            activitiesTop.current = nativeEvent.layout.y;
          }}
        >
          <CardActivities activities={activities} limit={initialAmount} />
        </View>
        <VirtualCardBankNoticeFooter messageLength="long" />
      </ScrollView>
      <DeclineSheet {...sheet} />
    </PlainPage>
  );
}

/** What the card's status means, and what can be done about it. */
function StatusNote({ status }: { status?: VirtualCardStatus | null }) {
  const navigation = useNavigation();
  // The texts come with their actions already bound: the callback lets them open a page by name
  // without knowing about navigation.
  const details = getStatusDetailsByVirtualCardStatus(status, (name) => navigation.navigate(name));
  // A status without a title gets no note, not even an empty block. The icon and the action below
  // are optional too, each drawn only if the description has that key.
  if (!details?.title) return null;
  const { title, description } = details;
  return (
    <View style={styles.status}>
      <Text accessibilityRole="header" style={typo.h7}>
        {title.text}
      </Text>
      <View style={styles.description}>
        {'icon' in description && <Icon type="Feather" name={description.icon} size={20} color={green} />}
        <Text style={styles.text}>{description.text}</Text>
      </View>
      {'actionText' in description && (
        <MenuButtonItem
          title={description.actionText}
          icon="plus"
          hasIcon
          onPress={description.actionOnPress}
        />
      )}
    </View>
  );
}

interface ChangesProps {
  card: VirtualCardView;
  onEditLimit: () => void;
  /**
   * Only asks for a new number; the page's reset hook owns the replacement and its failure.
   */
  onNewNumber: () => void;
  isAskingForNumber: boolean;
}

/** What the member can do with a card that has not been used. */
function Changes({ card, onEditLimit, onNewNumber, isAskingForNumber }: ChangesProps) {
  const { virtualCardId, initialAmount } = card.virtualCard ?? {};
  // Covers work on this card alone and blocks all three entries, so that two changes can't be
  // started on top of each other. Waiting for the answer about a new number blocks just that one
  // entry.
  const isDisabled = useSelector((state: RootState) => isCardChanging(state, virtualCardId));
  const askToCancel = () =>
    askConfirmationPrompt({
      title: 'Cancel this card?',
      description: 'It will stop working. You have not been charged.',
      denyButtonText: 'Keep it',
      denyButtonType: 'cancel',
      acceptButtonText: 'Cancel card',
      acceptButtonType: 'destructive',
      // Without a card ID, accepting does nothing. The cancelling isn't awaited, so the prompt
      // gets no promise back from it.
      onAccept: () => virtualCardId && void cancelVirtualCard({ virtualCardId }),
    });
  return (
    <View>
      <MenuButtonItem
        hasIcon
        isDisabled={isDisabled}
        icon="edit-2"
        title="Edit card limit"
        subtitle={formatCurrency(Number(initialAmount ?? 0))}
        onPress={onEditLimit}
      />
      <MenuButtonItem
        hasIcon
        isDisabled={isDisabled || isAskingForNumber}
        icon="refresh-cw"
        title="New card number"
        subtitle="Replaces this card by another one"
        subtitleProps={{ numberOfLines: 2 }}
        onPress={onNewNumber}
      />
      <MenuButtonItem hasIcon isDisabled={isDisabled} icon="x" title="Cancel card" onPress={askToCancel} />
    </View>
  );
}

/**
 * Has to stand above the styles, which read black_500 as soon as the module loads. StatusNote can
 * use green from further up because it reads it only when it renders.
 */
const { black_500, green } = colors.quarla.functional;

const styles = StyleSheet.create({
  content: { gap: size.fixed.regular, padding: size.fixed.regular, paddingBottom: size.fixed.extraLarge },
  status: { gap: size.fixed.extraSmall },
  description: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.small,
    padding: size.fixed.small,
    borderRadius: 15,
    backgroundColor: black_500,
  },
  text: { ...typo.cardBody1, flex: 1 },
});
