import { FundingSourceItem } from '@/components/funding/FundingSourceItem';
import { ResetForm } from '@/components/page/ResetForm';
import { useUserAddress } from '@/hooks/addresses/useUserAddress';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { usePermissions } from '@/hooks/permissions/usePermissions';
import type { PaymentMethod } from '@/store/records/funding';

/**
 * Forms in which others may use the app's parts, and which no page of today uses. Nothing runs this: it has to compile, so
 * that whoever changes a part for its one caller learns what else was agreed.
 */
export function AgreedForms({ source }: { source: PaymentMethod }) {
  const navigation = useNavigation();
  const { updateAddress } = useUserAddress();
  const { requestCalendarPermission } = usePermissions();

  async function callThem() {
    navigation.openDrawer();
    navigation.navigate('CheckPin', { onSuccess: () => {} });
    navigation.navigate('CreatePin', { command: 'reset', onSuccess: () => {} });
    await updateAddress({ type: 'LEGAL', step: 3 });
    const isGranted: boolean = await requestCalendarPermission();
    return isGranted;
  }

  return (
    <>
      <FundingSourceItem {...source} paymentMethod={source} onPress={() => void callThem()} />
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
