import { FundingSourceItem } from '@/components/funding/FundingSourceItem';
import { ResetForm } from '@/components/page/ResetForm';
import { Text } from '@/components/primitives/Text';
import { useUserAddress } from '@/hooks/addresses/useUserAddress';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { getPaymentMethodLabelRestriction } from '@/hooks/funding/labelRestriction';
import { useFundingSources } from '@/hooks/funding/useFundingSources';
import { usePaginatedParties } from '@/hooks/parties/usePaginatedParties';
import { usePermissions } from '@/hooks/permissions/usePermissions';
import { useFollowUserEvent, usePostActionsEvent } from '@/hooks/social/socialEvents';
import { useGetPostThread } from '@/hooks/social/useGetPostThread';
import { useUserCashBalanceSettings } from '@/hooks/transfers/useUserCashBalanceSettings';
import type { PaymentMethod } from '@/store/records/funding';

/**
 * Forms in which others may use the app's parts, and which no page of today uses. Nothing runs this: it has to compile, so
 * that whoever changes a part for its one caller learns what else was agreed.
 */
export function AgreedForms({ source }: { source: PaymentMethod }) {
  const navigation = useNavigation();
  const { updateAddress } = useUserAddress();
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
      <Text>{post?.postId}</Text>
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
