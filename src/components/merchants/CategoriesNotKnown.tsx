import { Awaited } from '@/components/lists/Awaited';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { ListNotKnown } from '@/components/notKnown/NotKnown';
import type { useMerchantCategoryCodes } from '@/hooks/merchants/useMerchantCategoryCodes';

/** In place of the kinds of shop that a member can choose from, until they have come. */
export function CategoriesNotKnown({
  merchantCategoryCodeList,
  hasFailed,
  refetch,
}: ReturnType<typeof useMerchantCategoryCodes>) {
  if (merchantCategoryCodeList) return null;
  const retry = () => void refetch();
  if (hasFailed) return <NotLoaded onRetry={retry} />;
  return (
    <Awaited onRetry={retry}>
      <ListNotKnown />
    </Awaited>
  );
}
