/*
 * Shows one page in two stages: first the terms, then the figures of the card with the button that
 * orders it. The order itself comes in as a function in the route's params, so the page closes
 * when that function is gone. Offer and limit are copied from the store once, at the first render,
 * and the same limit feeds the funding source, the review holds and the figures, so that they
 * agree. Confirming hands the picked privacy to the function and pauses the holds until it has
 * settled.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { CircleButton } from '@/components/buttons/CircleButton';
import { MainButton } from '@/components/buttons/MainButton';
import { PayButton } from '@/components/buttons/PayButton';
import { PaymentCard } from '@/components/cards/PaymentCard';
import { Icon } from '@/components/icons/Icon';
import { PageFooter } from '@/components/page/PageFooter';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { PostPrivacySelectorModal } from '@/components/social/PostPrivacySelectorModal';
import { DocumentLinks } from '@/components/web/DocumentLinks';
import { TransactionType } from '@/constants/appEnums';
import { removePages } from '@/hooks/app/closePages';
import { useIsFocused, useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useCloseIf } from '@/hooks/app/useCloseIf';
import { useUnfinished } from '@/hooks/app/useUnfinished';
import { getPaymentMethodShortTitle } from '@/hooks/funding/methodTitles';
import { useReviewHolds } from '@/hooks/funding/useReviewHolds';
import { useSelectedFundingSource } from '@/hooks/funding/useSelectedFundingSource';
import { usePurchasePrivacy } from '@/hooks/social/usePurchasePrivacy';
import { cardNameOf, getOfferDenominationsAndPaymentMethod } from '@/hooks/virtualCards/cardOffer';
import type { CloDetails } from '@/hooks/virtualCards/cardRoutes';
import { useCardRates } from '@/hooks/virtualCards/useCardRates';
import type { PostPrivacy } from '@/store/records/social';
import { setVirtualCardOnboardingSeen } from '@/store/slices/virtualCards';
import { store } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { addAmounts, formatCurrency } from '@/utils/money';
import { Figures } from './Figures';
import { reviewTypesMapper } from './reviewTexts';
import { VirtualCardBankNoticeFooter } from './VirtualCardBankNoticeFooter';

export interface VirtualCardConfirmationParams {
  virtualCardConfirmationDetails?: {
    /** Orders the card. Who sees the post that it makes is handed over, if it was picked. */
    onSuccess: (postPrivacy?: PostPrivacy) => unknown;
    /** The member has agreed to the terms before. */
    isReviewed: boolean;
  };
  cloDetails?: CloDetails;
}

/**
 * Looked up once, when the module loads. The lookup may give undefined, hence the optional
 * chaining wherever the terms are shown.
 */
const terms = reviewTypesMapper('TERMS_AND_CONDITION');
const documents = [
  { title: 'Zelto Authorized User Terms', path: '/authorized-user-terms/' },
  { title: 'Patriot GLBA Policy', path: '/patriot-glba-policy/' },
];

/** Sums up the card that is about to be made. Before the first one the member agrees to the terms. */
export function VirtualCardConfirmation() {
  useUnfinished();
  const navigation = useNavigation();
  const { key: ownKey, params } = useRoute<'VirtualCardConfirmation'>();
  // The empty fallback lets the page render without params: `onSuccess` is then undefined and
  // `isUsable` false, where destructuring undefined would throw.
  const { onSuccess, isReviewed = false } = params?.virtualCardConfirmationDetails ?? {};
  const isUsable = typeof onSuccess === 'function';
  // The param gives only the first value. From then on `agree` is what moves the page to its
  // second stage.
  const [hasAgreed, setHasAgreed] = useState(isReviewed);
  // As they were when the member went on: `onSuccess` orders exactly that, whatever card is looked at meanwhile.
  const [{ selectedVirtualCardOffer: merchant, cardBalance }] = useState(() => store.getState().virtualCards);
  // A missing balance counts as 0, so the sums below work with a number throughout.
  const limit = cardBalance ?? 0;
  const rates = useCardRates(merchant);
  const { selectedFundingSource, applyBalance, availableBalance, getExtraAmount } = useSelectedFundingSource({
    transactionType: TransactionType.VIRTUAL_CARD,
    allowVidazAvu: getOfferDenominationsAndPaymentMethod(merchant).allowVidazAvu,
    orderAmount: limit,
    maxPercentageRate: rates.usual,
  });
  // One picker state serves two places: the modal changes it through `selectedState`, and
  // `confirm` hands over `picked`.
  const postPrivacy = usePurchasePrivacy();
  const [isPrivacyOpen, setIsPrivacyOpen] = useState(false);
  // The balance pays up to the limit and no further. With a limit of 50 and 20 available, 20 comes
  // from the balance and 30 is charged; with a limit of 15 and the same 20, it is 15 and 0. If the
  // balance is not to be applied, the whole limit is charged.
  const fromBalance = applyBalance ? Math.min(limit, availableBalance) : 0;

  /** The card is being made, which may change the balance that the page reads. */
  const [isConfirmed, setIsConfirmed] = useState(false);
  const isFocused = useIsFocused();
  useEffect(() => {
    // Back from the PIN, the member reads it again.
    if (isFocused) setIsConfirmed(false);
  }, [isFocused]);
  // The holds count as open only in the second stage, with the page in focus and no order running.
  // The charge passed here is the limit less the balance part, the same sum as in the payment
  // method's row.
  useReviewHolds(
    {
      isOpen: isUsable && hasAgreed && !isConfirmed && isFocused,
      // Matches the route key and not the page's name, so another page of the same name in the
      // history is left alone.
      close: () => removePages(navigation, ({ key }) => key === ownKey),
      loading: false,
    },
    TransactionType.VIRTUAL_CARD,
    {
      amount: limit,
      payee: cardNameOf(merchant),
      source: selectedFundingSource,
      charge: addAmounts(limit, -fromBalance),
      // The card earns "up to" that, and how much is known late.
      reward: 0,
    },
  );

  // A restored history keeps the page and loses what its button did.
  useCloseIf(!isUsable);
  // Has to stay below the hooks. React needs them called in the same order at each render, so
  // leaving as soon as `isUsable` is known would break the render in which it changes.
  if (!isUsable) return null;

  // The flag is set before the order starts, so that a balance changed by the order does not reach
  // open holds. `Promise.resolve` accepts a plain return value as well as a promise, and `finally`
  // clears the flag whether the promise resolves or rejects.
  function confirm(): void {
    setIsConfirmed(true);
    // Confirmed by face, what came to nothing is read here again.
    void Promise.resolve(onSuccess?.(postPrivacy.picked)).finally(() => setIsConfirmed(false));
  }

  // Both steps are needed. The store remembers the consent beyond this page, while the local state
  // swaps the content now, since `isReviewed` was read only for the first render.
  function agree(): void {
    store.dispatch(setVirtualCardOnboardingSeen(true));
    setHasAgreed(true);
  }

  // `hasAgreed` switches three parts together: the privacy button, the body and the footer button.
  // The balance row is left out when nothing is taken from it. For a limit of 50 with 20 from the
  // balance, the rows hold 50, 20 and 30, so the two sources add up to the limit.
  return (
    <PlainPage
      title="Review your card"
      alignment="center"
      accessoryRight={
        hasAgreed && (
          <CircleButton
            hasBackground
            accessibilityLabel="Who can see this?"
            onPress={() => setIsPrivacyOpen(true)}
          >
            <Icon type="Feather" name="globe" size={16} />
          </CircleButton>
        )
      }
    >
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <PaymentCard title={cardNameOf(merchant)} stateText="New" amount={formatCurrency(limit)} />
        {hasAgreed ? (
          <>
            <Figures
              rows={[
                { label: 'Card limit', value: formatCurrency(limit), isTotal: true },
                ...(fromBalance > 0 ? [{ label: 'Zelto balance', value: formatCurrency(fromBalance) }] : []),
                {
                  label: getPaymentMethodShortTitle(selectedFundingSource) ?? 'Bank account',
                  value: formatCurrency(addAmounts(limit, -fromBalance)),
                },
                {
                  label: 'You earn up to',
                  value: formatCurrency(addAmounts(getExtraAmount(limit), rates.promotedReward(limit))),
                },
              ]}
            />
            <Text center style={styles.small}>
              You're only charged for what you spend. The card works once, within 24 hours.
            </Text>
          </>
        ) : (
          <>
            <Text center accessibilityRole="header" style={typo.h7}>
              {terms?.title}
            </Text>
            <Text center style={styles.small}>
              {terms?.text}
            </Text>
            <DocumentLinks documents={documents} />
          </>
        )}
      </ScrollView>
      <PageFooter containerStyle={styles.footer}>
        {hasAgreed ? (
          <PayButton theme="multi2" buttonText="Create card" onPress={confirm} />
        ) : (
          <MainButton theme="multi2" buttonText={terms?.actionButtonText} onPress={agree} />
        )}
        <VirtualCardBankNoticeFooter />
      </PageFooter>
      <PostPrivacySelectorModal
        isVisible={isPrivacyOpen}
        setIsVisible={setIsPrivacyOpen}
        postPrivacySelectedState={postPrivacy.selectedState}
      />
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: size.fixed.regular, padding: size.fixed.regular },
  small: { ...typo.cardBody1, color: colors.secondaryText },
  footer: { gap: size.fixed.small },
});
