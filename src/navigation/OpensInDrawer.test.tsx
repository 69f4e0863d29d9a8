/*
 * Checks the hand-over from a page of the main stack to its namesake in the drawer: Party is
 * registered in both, above as OpensInDrawer.
 */
import { waitFor } from '@testing-library/react-native';
import {
  Blank,
  container,
  drawerWith,
  history,
  open,
  renderRoutes,
  withoutScreens,
} from '../../sandbox/appRoutes';
import { OpensInDrawer } from './OpensInDrawer';

afterEach(withoutScreens);

test('a page that is opened above the drawer opens in it, as what it leads to does', async () => {
  const DrawerNav = drawerWith({ Home: Blank, Party: Blank, ChooseFundingSource: Blank });
  await renderRoutes({ DrawerNav, TransactionDetail: Blank, Party: OpensInDrawer });
  await open('TransactionDetail');
  await open('Party', { partyId: 'A' });
  // The hand-over happens in an effect after the first render, so the history is polled.
  // TransactionDetail is gone because going to DrawerNav returns to the one below it.
  await waitFor(() => expect(history()).toEqual(['Home', 'Party']));
  expect(container.getCurrentRoute()?.params).toEqual({ partyId: 'A' });
  await open('ChooseFundingSource');
  expect(history()).toEqual(['Home', 'Party', 'ChooseFundingSource']);
});
