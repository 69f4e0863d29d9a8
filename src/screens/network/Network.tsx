/*
 * Shows the network page as a row of tabs above the body of the chosen one. The store holds both
 * the list of tabs and the active key; a press dispatches the new key, and header and body follow
 * from it. Opening the page also asks for the seat data once.
 */
import { type ComponentRef, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { HeaderNavigation } from '@/components/headers/HeaderNavigation';
import { KeyboardRoom } from '@/components/page/KeyboardRoom';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { plainPage } from '@/components/page/plainPage';
import { TabNavbar } from '@/components/widgets/TabNavbar';
import { useCanMoveNode } from '@/hooks/network/useCanMoveNode';
import type { RootState } from '@/store/store';
import { useDispatch } from '@/store/useDispatch';
import { NetworkFull } from './lists/NetworkFull';
import { NetworkMyInvites } from './lists/NetworkMyInvites';
import { networkScreenConstants } from './lists/networkScreenConstants';
import { NetworkReferredBy } from './referrer/NetworkReferredBy';

/**
 * The keys must match the tab keys in the store. A tab without an entry here gets an empty body.
 */
const bodies: Record<string, () => React.ReactNode> = {
  invites: NetworkMyInvites,
  full: NetworkFull,
  referred: NetworkReferredBy,
};

/** The member's place in the referral network: whom they invited, everybody below them, and who invited them. */
export function Network() {
  const activeTab = useSelector(({ network }: RootState) => network.activeTab);
  const { getSeatBySeatIdQuery } = useCanMoveNode();
  // An effect may return nothing but a cleanup function, so void discards what the query returns.
  useEffect(() => void getSeatBySeatIdQuery(), []);
  // Checks own keys, so a tab name such as "toString" cannot pick up an inherited function as a
  // component.
  const Body = Object.hasOwn(bodies, activeTab) ? bodies[activeTab] : undefined;
  return (
    <PageSafeArea style={plainPage.page}>
      <NetworkHeader />
      <KeyboardRoom>{Body ? <Body /> : null}</KeyboardRoom>
    </PageSafeArea>
  );
}

function NetworkHeader() {
  const dispatch = useDispatch();
  const activeTab = useSelector(({ network }: RootState) => network.activeTab);
  const routes = useSelector(({ network }: RootState) => network.routes);
  const tabs = useRef<ComponentRef<typeof ScrollView>>(null);
  // Gives -1 when the active key is not among the routes.
  const place = routes.findIndex(({ key }) => key === activeTab);
  // The first and the last are all that can be cut.
  const showChosen = () => {
    // With three tabs, place 0 scrolls to the start and place 2 to the end, while place 1 leaves
    // the row where it is.
    if (place === 0) tabs.current?.scrollTo({ x: 0 });
    if (place === routes.length - 1) tabs.current?.scrollToEnd();
  };
  // Covers a change of tab. The same function is also run when the content's size changes, because
  // on the first render the row may not have been measured yet.
  useEffect(showChosen, [activeTab]);
  return (
    <View style={styles.header}>
      <HeaderNavigation isGoBack title="Network" />
      {/* The smallest phones have no room for all three. */}
      <ScrollView
        ref={tabs}
        horizontal
        showsHorizontalScrollIndicator={false}
        bounces={false}
        onContentSizeChange={showChosen}
        style={styles.tabs}
      >
        <TabNavbar
          size="medium"
          routes={routes}
          activeTab={activeTab}
          onPress={(key) => dispatch({ type: 'SET_NETWORK_ACTIVE_TAB', activeTab: key })}
        />
      </ScrollView>
    </View>
  );
}

/**
 * A ScrollView grows by default; flexGrow 0 keeps the tab row to the height of its content.
 */
const styles = StyleSheet.create({
  header: { paddingHorizontal: networkScreenConstants.contentHorizontalPadding },
  tabs: { flexGrow: 0 },
});
