/*
 * Shows the page headers and navigation bars in their variants, inside routes supplied by
 * WithRoutes. Most samples are fixed, but two buttons act on the shared Redux store: one plays
 * through a balance load, the other triggers the entrance of the animated header. Headers that
 * read the store therefore change together, without props passed from this page.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { ZeltoHeader } from '@/components/dividers/ZeltoHeader';
import { HeaderNavigation } from '@/components/headers/HeaderNavigation';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { PageHeader } from '@/components/headers/PageHeader';
import { StickyNavBar } from '@/components/headers/StickyNavBar';
import { Text } from '@/components/primitives/Text';
import { setHasBottomNavbarAnimation } from '@/store/slices/navigation';
import { store } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { Group } from '../Specimens';
import { WithRoutes } from '../WithRoutes';

export function Headers() {
  return <WithRoutes Page={HeadersPage} />;
}

/**
 * The balance travels as a string, as in '1284.50'.
 */
const setBalance = (totalBalance: string) => store.dispatch({ type: 'SET_TOTAL_BALANCE', totalBalance });
/**
 * Keeps two flags opposite: true gives loading and not known, false gives known and not loading.
 * They are two dispatches, so a subscriber can run between them and see the first change without
 * the second.
 */
const setLoading = (isLoading: boolean) => {
  store.dispatch({ type: 'SET_BALANCE_IS_LOADING', isLoading });
  store.dispatch({ type: 'SET_BALANCE_IS_KNOWN', isKnown: !isLoading });
};

function HeadersPage() {
  // Imitates a slow request: the flags switch at once, and the result follows 1500 ms later. The
  // timer writes to the store, not to component state, so it still completes if the page has been
  // left by then.
  const load = () => {
    setLoading(true);
    setTimeout(() => {
      // The balance goes in before the flags change. The other way round, the old amount would
      // briefly count as known.
      setBalance('1284.50');
      setLoading(false);
    }, 1500);
  };
  // The animated header stands in its own clipped box, outside a Group, so that its movement is
  // cut off at the box and does not cover its neighbours.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Group isWide title="PageHeader">
        <PageHeader hasQuestion title="Home" subTitle="Good morning" />
        <PageHeader theme="dark" hasQuestion title="Wallet" />
        <PageHeader theme="lightLavender" hasHelp title="Network" buttonBackgroundColor={colors.white} />
        <PageHeader isGoBack hasHelp navigationTitle="Transaction" title="You earned $1.20" />
      </Group>
      <Group row title="Its balance and its entrance">
        <RoundedButton presentation="light" buttonText="Load the balance" onPress={load} />
        <RoundedButton
          presentation="light"
          buttonText="Slide in"
          onPress={() => store.dispatch(setHasBottomNavbarAnimation(true))}
        />
      </Group>
      <View style={styles.clipped}>
        <PageHeader hasAnimation title="Here I am" isHeaderNavigationHidden />
      </View>
      <Group title="HeaderNavigation">
        <HeaderNavigation />
        <HeaderNavigation isGoBack title="A title too long for the room it has" hasHelp />
        <HeaderNavigation hideWallet leftElement={<Text style={typo.h8}>Left</Text>} title="Centre" />
      </Group>
      <Group isWide title="ZeltoHeader">
        <ZeltoHeader title="Terms" />
        <ZeltoHeader title="A long page title" hideRight />
      </Group>
      <Group isWide title="NavBarTop">
        <NavBarTop title="Settings" hasHelp />
        <NavBarTop title="Edit profile" buttonAction={{ title: 'Save', onPress: () => {} }} />
        <NavBarTop
          title="Cards"
          buttonAction={{ icon: { type: 'Feather', name: 'plus' }, onPress: () => {} }}
        />
        <NavBarTop title="Bank" subtitle="Checking" />
        <NavBarTop accessoryCenter={<Text style={typo.h8}>2 of 5</Text>} />
      </Group>
      <Group isWide title="StickyNavBar">
        <StickyNavBar
          accessoryLeft={<Text style={typo.h8}>Left</Text>}
          accessoryRight={<Text style={typo.h8}>Right</Text>}
        />
      </Group>
    </ScrollView>
  );
}

/**
 * The negative margin of clipped equals the padding of page, so the two cancel out and the box
 * reaches both screen edges. A change to one needs the same change to the other. minHeight keeps
 * room for the header while it is out of view.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: size.fixed.regular },
  clipped: {
    minHeight: 90,
    overflow: 'hidden',
    marginHorizontal: -size.fixed.regular,
    marginBottom: size.fixed.large,
  },
});
