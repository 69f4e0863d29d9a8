/*
 * Shows a single transaction taken from the route params: a header, a body chosen by the kind of
 * transaction, buttons leading to related pages, and a support link. The params pass through
 * `completed` first, and everything below reads its result. The handlers for merchant and profile
 * are built once and shared by the header, the bodies and the buttons, so a missing id disables
 * the same way everywhere. The finished details are then placed either on top of
 * `RecentTransactions` or in a plain scroll view, and the privacy modal sits beside them.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Page } from '@/components/page/Page';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { PostPrivacySelectorModal } from '@/components/social/PostPrivacySelectorModal';
import { TransactionAvatar } from '@/components/wallet/TransactionAvatar';
import { isDiamondReward } from '@/components/wallet/transactionTexts';
import { SupportChatWithUs } from '@/components/widgets/SupportChatWithUs';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { openSale } from '@/hooks/giftCards/openSale';
import { useGiftCard } from '@/hooks/giftCards/useGiftCard';
import { useMerchant } from '@/hooks/merchants/useMerchant';
import { profileOf } from '@/hooks/social/profileOf';
import type { TransactionHistoryItem } from '@/hooks/wallet/transactionHistory';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { CardButton } from './CardButton';
import { type CardAction, cardActions } from './cardActions';
import { completed, isCardPurchase } from './detailTexts';
import {
  TransactionDetailBonus,
  TransactionDetailDeposit,
  TransactionDetailFundingSource,
  TransactionDetailRefund,
  TransactionDetailWithdraw,
} from './moneyBodies';
import { RecentTransactions } from './RecentTransactions';
import { TransactionDetailMerchantDetails, TransactionDetailRoyalty } from './shopBodies';
import { TransactionDetailDiamond } from './TransactionDetailDiamond';
import { hasPost, TransactionDetailHeader } from './TransactionDetailHeader';
import { usePostPrivacy } from './usePostPrivacy';

export interface TransactionDetailParams {
  /**
   * Both the transaction and its fields may be missing, which is why the page reads it through
   * `completed` and not directly.
   */
  transaction?: Partial<TransactionHistoryItem>;
}

/**
 * Keyed by button title. Titles without an entry, 'View merchant' and 'View profile', pass no
 * `img`, but the avatar is handed to each button as `imgComponent`. The paths are literal because
 * the React Native bundler resolves `require` at build time.
 */
const pictures = {
  'View card': require('../../../assets/wallet/card_img.png'),
  'View party': require('../../../assets/wallet/party_cake.png'),
  'Go to Maximize': require('../../../assets/wallet/maximize_img.png'),
  'View challenge': require('../../../assets/wallet/challenge_img.png'),
} as const;

/** One transaction in full. The page shows what it is given and loads nothing of it. */
export function TransactionDetail() {
  const transaction = completed(useRoute<'TransactionDetail'>().params?.transaction);
  const { transactionType, type, giftCard, merchant, exclusiveRateId, inviteeUserId } = transaction;
  const { goBack, navigate } = useNavigation();
  const { selectPurchasedGiftCardByGiftCardId } = useGiftCard();
  const { fetchAndSelectMerchantByMerchantId } = useMerchant();
  const [isChoosing, setIsChoosing] = useState(false);

  // A purchase is its own purchase, while other kinds point to one. A PURCHASE with transactionId
  // 'a' gives 'a', and a REFUND with purchaseId 'b' gives 'b'. When there is none, the header gets
  // no eye button.
  const purchaseId = transactionType === 'PURCHASE' ? transaction.transactionId : transaction.purchaseId;
  const post = usePostPrivacy(purchaseId);

  const { merchantId } = merchant ?? {};
  // Missing when they would lead nowhere.
  const openMerchant = merchantId ? () => void fetchAndSelectMerchantByMerchantId(merchantId) : undefined;
  // `profileOf` returns the arguments of `navigate`, hence the spread. Left undefined without an
  // invitee, so that the header can tell that there is nothing to press.
  const openProfile = inviteeUserId ? () => navigate(...profileOf(inviteeUserId)) : undefined;

  // The `Record` type makes the compiler ask for an entry for each `CardAction`, so a new action
  // cannot be forgotten here. An entry may still be undefined, and the button's `?.()` then makes
  // the press do nothing.
  const actions: Record<CardAction, (() => void) | undefined> = {
    'View card': () => {
      // A press without a card id does nothing.
      if (giftCard?.giftCardId) void selectPurchasedGiftCardByGiftCardId(giftCard.giftCardId);
    },
    'View merchant': openMerchant,
    'View party': () => void openSale(() => navigate('Party', { partyId: exclusiveRateId })),
    'Go to Maximize': () => navigate('TabMaximize'),
    'View challenge': () => navigate('ChallengeDetailPage'),
    'View profile': openProfile,
  };

  // The two tests come before the switch because they look at the whole transaction and must win
  // over its `transactionType`. A bonus that is a diamond reward thus gets the diamond body, not
  // the general bonus one. A type without a case, such as a PURCHASE that fails both tests, has no
  // body, and the page goes from the header straight to the buttons.
  function body(): ReactNode {
    if (isDiamondReward(transaction)) return <TransactionDetailDiamond transaction={transaction} />;
    if (isCardPurchase(transaction)) return <TransactionDetailFundingSource transaction={transaction} />;
    switch (transactionType) {
      case 'BONUS':
      case 'INVITE_BONUS':
      case 'NETWORK':
        return <TransactionDetailBonus transaction={transaction} />;
      case 'DEPOSIT':
        return <TransactionDetailDeposit transaction={transaction} />;
      case 'WITHDRAW':
        return <TransactionDetailWithdraw transaction={transaction} onMerchant={openMerchant} />;
      case 'REFUND':
        return <TransactionDetailRefund transaction={transaction} />;
      case 'ROYALTY':
        return <TransactionDetailRoyalty transaction={transaction} onMerchant={openMerchant} />;
      default:
        return null;
    }
  }

  // Used only when `type` is not 'VIRTUAL_CARD'; a virtual card shows its merchant's details in
  // place of the buttons.
  const buttons = cardActions(transaction);
  // Kept as an element because the same content goes into one of two containers below.
  const details = (
    <>
      <View style={styles.details}>
        <TransactionDetailHeader
          transaction={transaction}
          onBack={goBack}
          onEye={
            purchaseId && hasPost(transaction)
              ? () => {
                  // Not awaited: the modal opens at once and takes its selected state from
                  // `post.privacy`, whatever that holds at each render.
                  void post.load();
                  setIsChoosing(true);
                }
              : undefined
          }
          onViewProfile={openProfile}
          onViewMerchant={openMerchant}
        />
        {body()}
        {type === 'VIRTUAL_CARD' ? (
          <TransactionDetailMerchantDetails transaction={transaction} />
        ) : (
          <View style={styles.buttons}>
            {buttons.map((title) => (
              <CardButton
                key={title}
                title={title}
                img={title in pictures ? pictures[title as keyof typeof pictures] : undefined}
                imgComponent={
                  <TransactionAvatar {...transaction} showRoyaltyUser={transactionType === 'ROYALTY'} />
                }
                onClick={() => actions[title]?.()}
                containerStyle={styles.button}
              />
            ))}
          </View>
        )}
      </View>
      <View style={styles.support}>
        <SupportChatWithUs />
      </View>
    </>
  );

  // Deposits and private transactions get no list of recent transactions. For the others the
  // details are passed as `top`, so they need no scroll view of their own around them.
  const hasLike = transactionType !== 'DEPOSIT' && !transaction.isPrivate;
  return (
    <Page>
      <PageSafeArea>
        {hasLike ? (
          <RecentTransactions transaction={transaction} top={details} />
        ) : (
          <ScrollView>{details}</ScrollView>
        )}
        <PostPrivacySelectorModal
          isVisible={isChoosing}
          setIsVisible={setIsChoosing}
          postPrivacySelectedState={post.privacy}
        />
      </PageSafeArea>
    </Page>
  );
}

const styles = StyleSheet.create({
  details: { padding: size.fixed.regular, paddingTop: size.fixed.extraSmall },
  buttons: { ...layout.row.init, gap: size.fixed.small, marginTop: size.fixed.small },
  button: { flex: 1 },
  support: { borderTopWidth: 6, borderTopColor: colors.quarla.functional.black_500 },
});
