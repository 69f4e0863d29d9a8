/*
 * Offers the shops whose gift cards can be bought from the balance, in one sliding row for each
 * fitting category. On opening, it sets the balance to be applied to a gift card and loads the
 * categories if the store has none. When there is no row to show, a single area stands in for
 * loading, failure and an empty offer.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PageHeader } from '@/components/headers/PageHeader';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { PayMerchantList } from '@/components/merchants/PayMerchantList';
import { Page } from '@/components/page/Page';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import { TransactionType } from '@/constants/appEnums';
import { useRunning } from '@/hooks/generic/useRunning';
import { useMerchant } from '@/hooks/merchants/useMerchant';
import { useMerchants } from '@/hooks/merchants/useMerchants';
import { setApplyBalance } from '@/store/actions';
import { useKnownCategories } from '@/store/known';
import { useDispatch } from '@/store/useDispatch';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/**
 * Compared with the `showIn` lists of the categories, so it must match the text used there.
 * Changing it along with the component's name would leave the page empty.
 */
const OWN_NAME = 'WithdrawToGiftCardOptions';

/** Shops whose gift cards the balance can buy. */
export function WithdrawToGiftCardOptions() {
  const dispatch = useDispatch();
  const { selectMerchant } = useMerchant();
  const { merchantUtils } = useMerchants();
  // Categories that are not known yet are treated like an empty list, and both lead to a load on
  // opening.
  const categories = useKnownCategories() ?? [];
  const [isLoading, run] = useRunning();
  const [hasFailed, setHasFailed] = useState(false);
  // Can be empty although categories are there, if none is active and meant for this page. Nothing
  // is loaded on opening in that case, and the text about no gift cards appears.
  const shown = categories.filter(({ category }) => category.isActive && category.showIn.includes(OWN_NAME));

  // Set after the run has ended, so a retry keeps the earlier result until its own is known.
  async function load() {
    setHasFailed(!(await run(merchantUtils.initCategories)));
  }

  // Runs once and sees the categories of the first render. The balance is set whether or not a
  // load follows.
  useEffect(() => {
    dispatch(setApplyBalance(true, TransactionType.GIFT_CARD));
    // The Discover tab, which loads them, need not have been open.
    if (categories.length === 0) void load();
  }, []);

  // Opening a category's tags replaces the whole list of tabs with that one category. Failure is
  // checked before the empty text, so that a failed load is not told as a lack of gift cards.
  return (
    <Page>
      <PageHeader isGoBack theme="white" title="Withdraw" hasDrawer={false} hasFiveDollar={false} />
      <SmartScroll contentContainerStyle={styles.content}>
        {shown.map(({ category, merchants }) => (
          <PayMerchantList
            key={category.name}
            noTags
            merchantsCategory={category.name}
            listData={merchants}
            selectMerchant={selectMerchant}
            style={styles.row}
            contentContainerStyle={styles.rowContent}
            setTags={() => dispatch({ type: 'SET_CATEGORIES_TABS', categoriesTabs: [category.name] })}
          />
        ))}
        {shown.length === 0 && (
          <Loader loading={isLoading} onRetry={() => void load()}>
            {hasFailed ? (
              <NotLoaded onRetry={() => void load()} />
            ) : (
              <Text center style={typo.p2}>
                There are no gift cards to withdraw to at the moment.
              </Text>
            )}
          </Loader>
        )}
      </SmartScroll>
    </Page>
  );
}

/**
 * `row` takes back the side padding of `content`, and `rowContent` puts it inside the sliding
 * part. All three use the same size and have to change together.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    gap: size.fixed.regular,
    paddingVertical: size.fixed.regular,
    paddingHorizontal: size.fixed.small,
  },
  // The shops slide to the edges of the screen.
  row: { marginHorizontal: -size.fixed.small },
  rowContent: { paddingHorizontal: size.fixed.small },
});
