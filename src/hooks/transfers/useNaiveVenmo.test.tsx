/*
 * Checks where the member ends up after adding Venmo from a page. The backend's answer is held
 * back, so that another page can be opened on top before the adding page tries to close itself.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Blank, history, open, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp, skipWaits } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { useNaiveVenmo } from './useNaiveVenmo';

const sandbox = sandboxForApp();
afterEach(() => jest.restoreAllMocks());

function Page() {
  const { addNaiveVenmo } = useNaiveVenmo();
  return <Text onPress={() => void addNaiveVenmo()}>Add</Text>;
}

// Columns: the end of the test's name, the pages opened while the answer is held, and the history
// expected at the end.
test.each([
  ['closes once the account is there', [], ['Home']],
  ['closes nothing that was opened since', ['Other'], ['Home', 'Page', 'Other']],
])('the page that adds Venmo %s', async (_, opened, left) => {
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ Home: Blank, Page, Other: Blank });
  await open('Page');
  await sandbox.fault({ on: 'updateVenmoStatus', held: true });
  await userEvent.press(screen.getByText('Add'));
  await sandbox.heldRequest();
  for (const page of opened) await open(page);
  // Set just before the release, so that the pause before closing is skipped but still recorded.
  // The 500 awaited below is that pause.
  const waits = skipWaits();
  await sandbox.release();
  await waitFor(() => expect(waits).toContain(500));
  // Runs after the page's own wait.
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  // From Home, Page the step back leaves Home. With Other on top the page is not focused, and all
  // three stay.
  expect(history()).toEqual(left);
});
