import { useRef } from 'react';
import { FundingSourceItem } from '@/components/funding/FundingSourceItem';
import { ZeltoTextInput } from '@/components/inputs/ZeltoTextInput';
import { BottomModal } from '@/components/modals/BottomModal';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { ZeltoDrawerModal } from '@/components/modals/ZeltoDrawerModal';
import { ResetForm } from '@/components/page/ResetForm';
import { ChangePinModal } from '@/components/pin/ChangePinModal';
import { Pin } from '@/components/pin/Pin';
import { Text } from '@/components/primitives/Text';
import { useUserAddress } from '@/hooks/addresses/useUserAddress';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { getPaymentMethodLabelRestriction } from '@/hooks/funding/labelRestriction';
import { useFundingSources } from '@/hooks/funding/useFundingSources';
import { useWatchedMerchants } from '@/hooks/merchants/useWatchedMerchants';
import {
  updateNotificationGroup,
  updateNotificationSubscription,
} from '@/hooks/notifications/useNotificationSettings';
import { usePaginatedParties } from '@/hooks/parties/usePaginatedParties';
import { usePermissions } from '@/hooks/permissions/usePermissions';
import { useFollowUserEvent, usePostActionsEvent } from '@/hooks/social/socialEvents';
import { useGetPostThread } from '@/hooks/social/useGetPostThread';
import { useUserCashBalanceSettings } from '@/hooks/transfers/useUserCashBalanceSettings';
import { usePurchaseTransactions } from '@/hooks/wallet/transactionHooks';
import { useMonthlyTransactions } from '@/hooks/wallet/useMonthlyTransactions';
import { GiftCardMain } from '@/screens/giftCards/reveal/GiftCardMain';
import { GiftCardView } from '@/screens/giftCards/reveal/GiftCardView';
import { displayUsersFriendsInfo } from '@/screens/parties/party/attendance';
import { ConnectedAccountItem } from '@/screens/transfers/ConnectedAccountItem';
import { WithdrawOptionsList } from '@/screens/transfers/WithdrawOptionsList';
import type { PaymentMethod } from '@/store/records/funding';
import type { GiftCard } from '@/store/records/giftCards';
import type { PurchasePartyRecord } from '@/store/records/parties';
import type { VerifyMember } from '@/store/slices/banking';
import type { SpendPowerRecord } from '@/store/slices/spendPower';
import { store } from '@/store/store';

/**
 * Forms in which others may use the app's parts, and which no page of today uses. Nothing runs this: it has to compile, so
 * that whoever changes a part for its one caller learns what else was agreed.
 */
export function AgreedForms({ source }: { source: PaymentMethod }) {
  const navigation = useNavigation();
  const { updateAddress, reduxUserState } = useUserAddress();
  const { requestCalendarPermission } = usePermissions();
  const { updateUserCashBalanceSettings } = useUserCashBalanceSettings();
  const { followEventsStream, followEventsBackground } = useFollowUserEvent();
  const { postUpdateEventsStream } = usePostActionsEvent();
  const { parties, isLoading, fetchMore, isFetchMoreLoading } = usePaginatedParties('past');
  const { getPostThread, post, loading, called } = useGetPostThread('');
  const { availableFundingSources } = useFundingSources({
    transactionType: 'DEPOSIT',
    allowedPaymentMethodTypes: ['BANK_ACCOUNT'],
  });

  async function callThem() {
    navigation.openDrawer();
    navigation.navigate('CheckPin', { onSuccess: () => {} });
    navigation.navigate('CreatePin', { command: 'reset', onSuccess: () => {} });
    await updateAddress({ type: 'LEGAL', step: 3 });
    const settings = await updateUserCashBalanceSettings({ accepted_terms_and_conditions: true });
    const isGranted: boolean = await requestCalendarPermission();
    fetchMore();
    await getPostThread();
    for (const option of availableFundingSources ?? []) if (!option.disabled) option.onPress?.();
    const { label, labelAction, isDisabled } = getPaymentMethodLabelRestriction('BANK_ACCOUNT', source, {
      loginExpired: false,
      hasAddress: true,
      isBankAccountDisabledByUser: false,
    });
    if (isDisabled && label) labelAction?.();
    return isGranted && settings?.acceptedTermsAndConditions;
  }

  return (
    <>
      <FundingSourceItem {...source} paymentMethod={source} onPress={() => void callThem()} />
      {availableFundingSources?.map((option) => (
        <FundingSourceItem {...option} key={option.id} paymentMethod={option} transactionType="DEPOSIT" />
      ))}
      <Text>{[isLoading, isFetchMoreLoading, loading, called].includes(true) ? '' : parties[0]?.name}</Text>
      <Text>{post?.postId ?? reduxUserState.user.userId}</Text>
      <Text>{followEventsStream?.userId ?? followEventsBackground?.[0]?.name}</Text>
      <Text>{postUpdateEventsStream?.postId}</Text>
      <ResetForm
        isPassword
        isPasswordConfirm
        isAuthParamValid
        title="New password"
        subTitle=""
        buttonText="Save"
        authParam=""
        setAuthParam={() => {}}
        handleSubmit={() => {}}
      />
    </>
  );
}

const accountBalanceData = { totalAvailableBalance: 5, availableCashBalance: 5, canUseRewardsBalance: true };
const backFromBank = { forceRefresh: 0, linkACH: true };

/** What pages may be opened with. */
export function AgreedRoutes({ source, login }: { source: PaymentMethod; login: VerifyMember }) {
  const navigation = useNavigation();

  function openThem() {
    navigation.navigate('TransferLanding', {
      transferLandingData: { accountBalanceData, depositLimits: [], depositPaymentStats: {} },
    });
    navigation.navigate('WithdrawLanding', { withdrawLandingData: { accountBalanceData } });
    navigation.navigate('TransferAmountEntry', {
      transferAmountEntryData: {
        paymentMethodDetails: source,
        accountBalanceData,
        type: 'BANK_ACH',
        icon: 1,
      },
    });
    navigation.navigate('CreatePin', { command: 'create' });
    navigation.navigate('GiftCardAmountEntry', backFromBank);
    navigation.navigate('PurchasePartyGiftCard', { partyId: '', ...backFromBank });
    navigation.navigate('ChallengeDetailPage', backFromBank);
    navigation.navigate('ACHLinkPlaid', { memberId: login.memberId, nextRoute: 'Wallet' });
    navigation.navigate('LimitsAndVerifications', { transactionType: 'GIFT_CARD', orderAmount: 5 });
  }
  return (
    <>
      <ChangePinModal isOpen navigation={navigation} onRequestModalClose={() => {}} />
      <Pin command="check" navigation={navigation} confirmPhone={async () => {}} onSuccess={openThem} />
    </>
  );
}

/** Components with what they were agreed to take, and no more. */
export function AgreedComponents({
  source,
  card,
  party,
}: {
  source: PaymentMethod;
  card: GiftCard;
  party: PurchasePartyRecord;
}) {
  const field = useRef<ZeltoTextInput>(null);
  const code = { GCCodeObj: {}, selectedGiftCardInWallet: card, openLinkedGC: () => {} };
  return (
    <>
      <WithdrawOptionsList
        accountBalanceData={accountBalanceData}
        withdrawTypes={[]}
        isFailedStatusWithdraw
      />
      <ConnectedAccountItem paymentMethodDetails={source} accountBalanceData={accountBalanceData} />
      <BottomModal visible onBackgroundPress={() => field.current?.blur()} />
      <BottomSheet isVisible animationType="fade" onClose={() => {}} />
      <ZeltoDrawerModal height={300} />
      <ZeltoTextInput ref={field} />
      <GiftCardView {...code} setCopyNotification={() => {}} giftCardUseModal={null} />
      <GiftCardMain {...code} setIsCode={() => {}} />
      {displayUsersFriendsInfo(party, ['a'])}
    </>
  );
}

/** Lists that others may show. */
export function AgreedLists() {
  const { loading, refetchData } = useMonthlyTransactions();
  const purchases = usePurchaseTransactions(10);
  const { watchedMerchants } = useWatchedMerchants();
  const renew = () => refetchData().then(purchases.refetchData);
  return <Text onPress={() => void renew()}>{loading ? '' : watchedMerchants.length}</Text>;
}

/** What others may hand to the store, or read from it. */
export async function agreedRecords(spendPower: SpendPowerRecord) {
  store.dispatch({ type: 'auth/SET_PIN', pin: 'token' });
  const answer: unknown[] = [
    await updateNotificationGroup('ALL'),
    await updateNotificationSubscription('', 'push', '', true),
  ];
  return [...answer, spendPower.final_spend_power];
}
