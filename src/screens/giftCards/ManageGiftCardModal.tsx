/*
 * Shows a bottom sheet with the actions that fit one gift card. The rows are worked out anew on
 * each render from the card's status and its merchant, and then drawn by one loop. Each action
 * closes the sheet first and then works on the card that came in as a prop: marking changes it and
 * touches both lists, editing opens its page, and checking the balance passes on to a sheet that
 * the parent owns.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Divider } from '@/components/dividers/Divider';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { TransactionType } from '@/constants/appEnums';
import { updateGiftCard } from '@/hooks/giftCards/updateGiftCard';
import { useGiftCard } from '@/hooks/giftCards/useGiftCard';
import { useActiveZeltoCards, useInactiveZeltoCards } from '@/hooks/giftCards/useZeltoCards';
import {
  archiveGlobal,
  GiftCardStatus,
  type UpdateGiftCardDetailsInput,
  type ZeltoCardItem,
} from '@/hooks/giftCards/zeltoCards';
import { store } from '@/store/store';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { hasBalanceCheck } from './balanceCheck';
import { useNextSheet } from './useNextSheet';

/**
 * The parent owns the open state and the card. The card is undefined until one has been chosen, so
 * the sheet must be able to render without it.
 */
interface Props {
  card: ZeltoCardItem | undefined;
  isOpen: boolean;
  onClose: () => void;
  openBalanceModal: () => void;
}

/** Only what the member marked can be taken back: for a card that expired or was used up there is nothing to mark. */
const markings: Record<string, string> = {
  [GiftCardStatus.ACTIVE]: 'Mark As Spent',
  [GiftCardStatus.ARCHIVED]: 'Mark as Unspent',
};

/** A failed change is logged, and the lists stay as they are. */
function updateGC(
  cardId: string,
  input: Pick<UpdateGiftCardDetailsInput, 'method'>,
): Promise<string | false> {
  // Read from the store when the change is made, not through a hook, so the ids are the current
  // ones at that moment.
  const { accountSeats, user } = store.getState();
  return updateGiftCard(
    { ...input, accountId: accountSeats.account.accountId, userId: user.user.userId, giftcardId: cardId },
    {
      loggerDetails: { fileName: 'ManageGiftCardModal', functionName: 'updateGC' },
      showNotification: false,
    },
  );
}

/** What can be done with a gift card from its list. */
export function ManageGiftCardModal({ card, isOpen, onClose, openBalanceModal }: Props) {
  // Both lists are needed whichever one is on screen, because marking a card takes it out of one
  // and makes it belong to the other.
  const active = useActiveZeltoCards(TransactionType.GIFT_CARD);
  const inactive = useInactiveZeltoCards(TransactionType.GIFT_CARD);
  const { selectPurchasedGiftCardByGiftCardId: openCard } = useGiftCard();
  const openNext = useNextSheet();
  const { cardId, status } = card ?? {};

  function mark() {
    onClose();
    if (!card || !cardId) return;
    // The card has to leave the list it is in now: an active card that is marked as spent comes
    // off the active list, and one that is taken back comes off the inactive list.
    const { removeZeltoCardFromList } = card.isActive ? active : inactive;
    void archiveGlobal(
      card,
      (input) => updateGC(cardId, input),
      removeZeltoCardFromList,
      () => active.refetch(),
      () => inactive.refetch(),
    );
  }

  // Opens the card's own page with updateBalance set, so the new balance is entered there and not
  // in this sheet.
  function editBalance() {
    onClose();
    if (cardId) void openCard(cardId, { updateBalance: true });
  }

  // A status without an entry in markings gives undefined, and the marking row is then left out
  // below. An active card gets 'Mark As Spent', an archived one 'Mark as Unspent'.
  const marking = markings[status ?? ''];
  // The order here is the order on screen. Titles also serve as React keys, so no two rows may
  // share one.
  const rows = [
    ...(marking ? [{ title: marking, onPress: mark }] : []),
    ...(hasBalanceCheck(card?.merchant)
      ? [
          {
            title: 'Check Balance',
            onPress: () => {
              onClose();
              openNext(openBalanceModal);
            },
          },
        ]
      : []),
    { title: 'Edit Balance', onPress: editBalance },
  ];

  return (
    <BottomSheet isVisible={isOpen} onClose={onClose} aria-label="Manage Gift Card">
      <Text center accessibilityRole="header" style={[typo.title3, styles.title]}>
        Manage Gift Card
      </Text>
      {rows.map(({ title, onPress }) => (
        <Fragment key={title}>
          <Touchable onPress={onPress} style={styles.row}>
            <Text center style={typo.title4}>
              {title}
            </Text>
          </Touchable>
          <Divider reset />
        </Fragment>
      ))}
      <Button theme="primary2" title="Cancel" onPress={onClose} containerStyle={styles.cancel} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: size.fixed.extraSmall },
  row: { paddingVertical: size.fixed.small },
  cancel: { marginTop: size.fixed.regular },
});
