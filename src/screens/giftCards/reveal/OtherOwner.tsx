import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { currentSession } from '@/api/sessionState';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Text } from '@/components/primitives/Text';
import { areUnfinished } from '@/hooks/app/useUnfinished';
import { useGiftCard } from '@/hooks/giftCards/useGiftCard';
import { nameOfAccount, otherAccount, wantsChange } from '@/hooks/session/otherAccount';
import { useAccountChange } from '@/hooks/session/useAccountChange';
import { NavigationService } from '@/navigation/NavigationService';
import type { SelectableAccount } from '@/store/records/member';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** Whose card it is, when it was bought with another of the member's accounts than the one they act as. */
export const useOtherOwner = (accountId: string | null | undefined): SelectableAccount | undefined =>
  useSelector((state: RootState) =>
    // Until it is known as which one they act, no card is another's.
    state.selectedAccount.selectedAccountId ? otherAccount(state, accountId) : undefined,
  );

/** The card pays all the same, but only the account that bought it may change it. */
export function OtherOwner({ owner, giftCardId }: { owner: SelectableAccount; giftCardId: string }) {
  const { startedAccountId, changeTo } = useAccountChange();
  const { selectPurchasedGiftCardByGiftCardId: openGiftCard } = useGiftCard();

  /** The change ends all pages of the other account, so the card opens anew. */
  async function change() {
    const hasBegun = areUnfinished(NavigationService.openPages());
    if (hasBegun && !(await wantsChange(nameOfAccount(owner)))) return;
    if (!(await changeTo(owner))) return;
    const session = currentSession();
    await NavigationService.whenOnTab();
    if (session === currentSession()) await openGiftCard(giftCardId);
  }

  return (
    <View style={styles.notice}>
      <Text style={styles.text}>
        {`This card belongs to ${nameOfAccount(owner)}. Switch accounts to update its balance or mark it as spent.`}
      </Text>
      <RoundedButton
        theme="simple3"
        size="button3"
        buttonText="Switch"
        loading={!!startedAccountId}
        onPress={() => void change()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.small,
    margin: size.fixed.regular,
    padding: size.fixed.small,
    borderRadius: 15,
    backgroundColor: `${colors.quarla.functional.yellow}40`,
  },
  text: { ...typo.p4, flex: 1 },
});
