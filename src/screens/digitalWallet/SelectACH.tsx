/*
 * Lets the member choose what stands behind one wallet card: the Zelto balance, a bank account, or
 * both. The route tells what funds the card now, and each press builds a whole new choice from
 * what is shown and hands it to save. That function drops a choice that changes nothing, refuses
 * one that leaves the card without a source, and otherwise closes the page and sends the change.
 * Accounts that cannot fund the card stay in the list but lead to what mends them.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { showAlert } from '@/api/alerts';
import { AddBannerCard } from '@/components/cards/AddBannerCard';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { FundingSourceItem } from '@/components/funding/FundingSourceItem';
import { LoadedWallet } from '@/components/funding/LoadedWallet';
import { RenderSelected } from '@/components/funding/RenderSelected';
import { Chevron } from '@/components/icons/Chevron';
import { icons } from '@/components/icons/icons';
import { ListItemAdvance } from '@/components/lists/ListItemAdvance';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { PaymentMethodType, ZeltoNotificationLevel } from '@/constants/appEnums';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useUnfinished } from '@/hooks/app/useUnfinished';
import type { SelectedWalletCard } from '@/hooks/digitalWallet/useWalletOffers';
import { mendingOf } from '@/hooks/funding/labelRestriction';
import { getPaymentMethodShortTitle } from '@/hooks/funding/methodTitles';
import { obstacleLabels } from '@/hooks/funding/obstacles';
import { canStandBehindCard, obstacleToFunding } from '@/hooks/virtualCards/cardFunding';
import {
  fundingNotUpdated,
  sourceNeeded,
  updateVirtualCardFundingSource,
} from '@/hooks/virtualCards/changeCard';
import { useKnownSources } from '@/store/known';
import type { VirtualCardView } from '@/store/records/virtualCards';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { BalanceRow } from './BalanceRow';

export interface SelectACHParams {
  /** What funds the card now. */
  selectedBankAccountId?: string | null;
  /**
   * Whether the balance funds the card now. Taken as false when it is left out.
   */
  isZeltoBalance?: boolean;
  /**
   * Gives the ids of the card and its offer, without which nothing can be saved.
   */
  selectedVirtualCardData?: SelectedWalletCard;
  /** The card's record, once it has come. */
  virtualCardData?: VirtualCardView | null;
}

/**
 * Params for the page that adds a source: the two ACH flags are on and the other kinds are off, as
 * this list offers bank accounts only.
 */
const onlyBanks = {
  isBackupPayment: false,
  isNativeVisible: false,
  isPreferredFundingSource: false,
  isAchVisible: true,
  isAchRecommended: true,
  isDebitCardVisible: false,
  isCreditCardVisible: false,
  isPaypalVisible: false,
  isVenmoVisible: false,
};

/** What a card in the phone's wallet charges. The first change is saved, and closes the page. */
export function SelectACH() {
  useUnfinished();
  const navigation = useNavigation();
  const {
    selectedBankAccountId,
    isZeltoBalance = false,
    selectedVirtualCardData,
    virtualCardData,
  } = useRoute<'SelectACH'>().params ?? {};
  // Turns null into undefined, which is what the row for no account sets. Otherwise save would
  // take null and undefined for a change.
  const bankId = selectedBankAccountId ?? undefined;
  const [shown, setShown] = useState({ bankId, isBalanceApplied: isZeltoBalance });
  // A ref and not state, because it has to hold at once: a second press before the next render
  // would still see the old state and save twice.
  const isSaved = useRef(false);
  const banks = useKnownSources(({ achAccounts }) => achAccounts) ?? [];
  const verifyMembers = useSelector(({ banking }: RootState) => banking.verifyMembers);
  // Checking accounts first, then savings, each in the order they came; other kinds drop out.
  // Savings S1, checking C1, savings S2 become C1, S1, S2.
  const offered = ['CHECKING', 'SAVING'].flatMap((kind) =>
    banks.filter((account) => account.payment_method_sub_type === kind),
  );

  // Takes the whole choice, not just the part that changed. It is compared with what the route
  // brought, so pressing the account that already funds the card does nothing and the page stays
  // open.
  function save(choice: typeof shown): void {
    const isSame = choice.bankId === bankId && choice.isBalanceApplied === isZeltoBalance;
    if (isSaved.current || isSame) return;
    // For a card funded by a bank account alone, choosing no account would leave nothing to
    // charge. The member is told so, and as neither shown nor isSaved has changed, the marks stay
    // and another choice can follow.
    if (!choice.bankId && !choice.isBalanceApplied) {
      showAlert(sourceNeeded);
      return;
    }
    // From here on further presses are ignored, whether or not the saving succeeds.
    isSaved.current = true;
    setShown(choice);
    navigation.goBack();
    const card = selectedVirtualCardData?.data;
    // The card's record may not have come yet, and the change cannot be sent without its
    // purchaseId. The page is closing by then, so an alert tells it.
    if (!card || !virtualCardData?.purchaseId) {
      showAlert({ level: ZeltoNotificationLevel.DANGER, ...fundingNotUpdated });
      return;
    }
    void updateVirtualCardFundingSource(
      card.virtual_card_id,
      virtualCardData.purchaseId,
      card.offer_id,
      virtualCardData.purchaseAmount,
      { payment_method_type: PaymentMethodType.BANK_ACCOUNT, bank_account_id: choice.bankId },
      choice.isBalanceApplied,
    );
  }

  return (
    <PlainPage alignment="center">
      <ScrollView contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={typo.h5}>
          Choose a funding source
        </Text>
        <BalanceRow
          isApplied={shown.isBalanceApplied}
          onChange={(isBalanceApplied) => save({ ...shown, isBalanceApplied })}
        />
        <RuleDivider size="sm" />
        <LoadedWallet>
          {offered.length > 0 && (
            <View>
              <NoOption isSelected={!shown.bankId} onPress={() => save({ ...shown, bankId: undefined })} />
              {offered.map((account) => {
                // The obstacle gives the row its label, and the mend what a press on that label
                // does. An account that can stand behind the card is chosen by a press on its row;
                // for one that cannot, the row does the same as the label.
                const obstacle = obstacleToFunding(account, { verifyMembers });
                const mend = mendingOf(account, obstacle);
                const choose = () => save({ ...shown, bankId: account.id ?? undefined });
                return (
                  <FundingSourceItem
                    key={account.id}
                    paymentMethod={account}
                    isSelected={account.id === shown.bankId}
                    // Its label leads to what mends it.
                    isPrimary={!!obstacle}
                    label={obstacle && obstacleLabels[obstacle]}
                    labelAction={mend}
                    onPress={canStandBehindCard(account, { verifyMembers }) ? choose : mend}
                  />
                );
              })}
              <RuleDivider size="sm" />
            </View>
          )}
        </LoadedWallet>
        <AddBannerCard
          theme="multi2"
          title="Add funding source"
          onPress={() => navigation.navigate('AddNewFundingSource', onlyBanks)}
        />
        <PreferredAccount />
      </ScrollView>
    </PlainPage>
  );
}

/**
 * The choice of no bank account, marked while shown.bankId is undefined. It appears only above a
 * list of accounts, since without any there is nothing to turn down.
 */
function NoOption({ isSelected, onPress }: { isSelected: boolean; onPress: () => void }) {
  return (
    <View style={styles.noOption}>
      <RenderSelected isSelected={isSelected}>
        <Touchable accessibilityState={{ selected: isSelected }} onPress={onPress} style={styles.none}>
          <icons.status.Cancel width={16} height={16} color={colors.quarla.functional.black_100} />
          <Text style={styles.noneText}>No secondary funding source</Text>
        </Touchable>
      </RenderSelected>
    </View>
  );
}

/**
 * A way to the member's preferred account, which is a setting apart from this card's funding. The
 * || also catches an empty title, so the row is not left without its second line.
 */
function PreferredAccount() {
  const navigation = useNavigation();
  const primary = useKnownSources(
    ({ preferredPaymentMethods }) => preferredPaymentMethods.primaryPaymentMethod,
  );
  return (
    <ListItemAdvance
      title="Manage preferred account"
      subTitle={getPaymentMethodShortTitle(primary) || 'No preferred account set'}
      rightElement={<Chevron />}
      onPress={() => navigation.navigate('SelectFundingSource')}
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: size.fixed.regular, padding: size.fixed.regular },
  noOption: { marginBottom: 12 },
  none: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.small,
    minHeight: 60,
    paddingHorizontal: size.fixed.regular,
  },
  noneText: { ...typo.title4, flexShrink: 1 },
});
