import { useEffect, useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { TabHeader } from '@/components/headers/TabHeader';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/primitives/Text';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { useKeepFresh } from '@/hooks/app/useKeepFresh';
import { useAskAgain } from '@/hooks/generic/useAskAgain';
import { useHomePage } from '@/hooks/home/useHomePage';
import { useRestoredBiometrics } from '@/hooks/security/useRestoredBiometrics';
import { updates } from '@/platform/updates';
import { setHasBottomNavbarAnimation, setHideBottomNavbar } from '@/store/actions';
import { memberPermissions } from '@/store/slices/permissions';
import type { RootState } from '@/store/store';
import { useDispatch } from '@/store/useDispatch';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { HomePageContent } from './HomePageContent';

/** A server in trouble is asked for up to twice as long. Nobody waits that long for the way to the other tabs. */
const BAR_WAITS_MS = 5000;

/** Brings in the tab bar and the page's header: with the first answer, or when it has been waited for long enough. */
function useBars(isDue: boolean) {
  const dispatch = useDispatch();
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const wait = setTimeout(() => setIsLate(true), BAR_WAITS_MS);
    return () => clearTimeout(wait);
  }, []);
  useEffect(() => {
    if (!isDue && !isLate) return;
    dispatch(setHideBottomNavbar(false));
    dispatch(setHasBottomNavbarAnimation(true));
    // Sign-up had forbidden them.
    updates.allowRestart();
  }, [isDue || isLate]);
}

/** What every member sees first. */
export function HomePage() {
  const { getHomePageQuery, homePageData, outcome } = useHomePage();
  const purchases = useSelector(
    ({ permissions, user }: RootState) =>
      memberPermissions(permissions, user.user.userId ?? null).numberOfPurchases,
  );
  const isLoaded = !!homePageData.userInfo?.user_id;

  // A purchase changes what the page offers.
  useLayoutEffect(() => void getHomePageQuery(), [purchases]);
  useAskAgain(outcome === 'failed', getHomePageQuery);
  useKeepFresh(getHomePageQuery);
  useBars(outcome !== undefined);
  useRestoredBiometrics();

  return (
    <Page>
      <TabHeader hasAnimation />
      <ScrollView
        refreshControl={<PullToRefresh refreshing={false} onRefresh={() => void getHomePageQuery()} />}
        contentContainerStyle={styles.content}
      >
        <HomePageHeader purchaseCount={homePageData.userPurchaseCount} isLoaded={isLoaded} />
        <HomePageContent
          homePageData={homePageData}
          isLoading={!isLoaded}
          onRetry={isLoaded || outcome !== 'failed' ? undefined : getHomePageQuery}
        />
      </ScrollView>
    </Page>
  );
}

const LONGEST_NAME = 9;

function greetingFor(purchaseCount?: number | null, firstName?: string | null): string {
  if (purchaseCount === 0) return 'Welcome to Zelto';
  return firstName && firstName.length <= LONGEST_NAME ? `Hey, ${firstName}` : 'My Zelto';
}

interface HomePageHeaderProps {
  purchaseCount?: number | null;
  isLoaded: boolean;
}

/** The greeting. It follows the purchases, and the name only with them. */
export function HomePageHeader({ purchaseCount, isLoaded }: HomePageHeaderProps) {
  const firstName = useSelector(({ user }: RootState) => user.user.firstName);
  const [greeting, setGreeting] = useState('');
  const isKnown = purchaseCount != null || isLoaded;
  useLayoutEffect(() => {
    if (isKnown) setGreeting(greetingFor(purchaseCount, firstName));
  }, [purchaseCount, isKnown]);
  return (
    // A screen reader begins here, also before the greeting is known.
    <Text
      accessibilityRole="header"
      accessibilityLabel={greeting ? undefined : 'Home'}
      style={styles.greeting}
    >
      {greeting || ' '}
    </Text>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: size.fixed.regular },
  greeting: {
    ...typo.h1,
    paddingTop: size.fixed.regular,
    paddingHorizontal: size.fixed.regular,
    paddingBottom: size.fixed.small,
  },
});
