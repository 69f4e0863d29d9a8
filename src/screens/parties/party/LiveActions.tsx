/*
 * Turns the state of a running party into the buttons under it. LiveActions adds the member's
 * spending cap below, while Action asks liveActionOf for the one thing that is possible now and
 * renders it. Joining is carried out here through useJoinParty, whereas buying is only reported to
 * the caller, who opens the sheets.
 */
import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Text } from '@/components/primitives/Text';
import { liveActionOf } from '@/hooks/parties/liveParty';
import { numberOf } from '@/hooks/parties/partyRecords';
import { useJoinParty } from '@/hooks/parties/useJoinParty';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { decimalText } from '@/utils/decimals';
import { autoCompleteDecimal, formatCurrency } from '@/utils/money';
import { ClosedParty } from './ClosedParty';

interface LiveActionsProps {
  party: PurchasePartyRecord;
  /** Dollars that can be paid at once. */
  price: number;
  /**
   * Called only after the join has succeeded.
   */
  onJoined: () => void;
  onBuy: () => void;
  /**
   * Only reachable if the party has more than one denomination.
   */
  onChooseAmount: () => void;
}

/**
 * Kept as literal types, so that spreading it into a button satisfies props that accept only
 * certain words.
 */
const wide = {
  isFullWidth: true,
  size: 'button1',
  presentation: 'gradient-horizontal',
  theme: 'multi12',
} as const;

/** What a member can do in a running party: join, then buy up to their limit. */
export function LiveActions({ party, ...actions }: LiveActionsProps) {
  const { is_paused, rsvp_max, users_count, party_spend_limit_per_user: limit } = party;
  // Governs only the line about the cap, not the buttons. A maximum of 50 with 49 users leaves
  // room, with 50 it does not. A missing or zero maximum counts as no room, and a missing user
  // count as 0.
  const hasRoom = !!rsvp_max && rsvp_max > (users_count ?? 0);
  return (
    <View style={styles.column}>
      <Action party={party} {...actions} />
      {!is_paused && hasRoom && !!numberOf(limit) && (
        <Text center style={typo.cardBody3}>
          {`Your capped party spend: ${formatCurrency(limit)}`}
        </Text>
      )}
    </View>
  );
}

function Action({ party, price, onJoined, onBuy, onChooseAmount }: LiveActionsProps) {
  const { addUser, isLoading } = useJoinParty();
  // The buttons depend on this single answer, so a new kind of action needs its own case below, or
  // nothing is rendered for it.
  const action = liveActionOf(party);
  const amount = decimalText(price);

  async function handleRSVPButtonClick() {
    // If addUser gives a falsy answer, onJoined is not called and no confirmation follows.
    if (await addUser(party.exclusive_rate_id)) onJoined();
  }

  switch (action) {
    // These two words are exactly the reasons that ClosedParty knows, so the action is handed on
    // as it is.
    case 'paused':
    case 'full':
      return <ClosedParty reason={action} />;
    case 'join':
      return (
        <RoundedButton
          {...wide}
          buttonText="Join party"
          loading={isLoading}
          onPress={handleRSVPButtonClick}
        />
      );
    // This and the next case show a disabled button without a handler: it only states why the
    // member cannot go on.
    case 'noPlace':
      return <RoundedButton {...wide} disabled buttonText="Party Full" />;
    case 'limitReached':
      return <RoundedButton {...wide} disabled buttonText="Maximum earned" />;
    case 'buy':
      // The first button buys at the current price. The second needs at least two denominations,
      // so a party with one, or with no list, shows only the first.
      return (
        <>
          <RoundedButton
            {...wide}
            buttonText={`Buy $${amount}${autoCompleteDecimal(amount)}`}
            onPress={onBuy}
          />
          {(party.denominations?.length ?? 0) > 1 && (
            <RoundedButton
              isFullWidth
              size="button1"
              presentation="accent-border"
              buttonText="Choose other amount"
              onPress={onChooseAmount}
            />
          )}
        </>
      );
  }
}

const styles = StyleSheet.create({ column: { gap: size.fixed.extraSmall } });
