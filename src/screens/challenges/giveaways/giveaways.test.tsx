/*
 * Runs the giveaways page as a signed-in member against a sandbox backend. One test follows the
 * page with every answer at hand, the other makes one endpoint fail and checks what remains.
 * Sign-in comes before each test and leaving the app after it, so both start alike.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { button, leaveApp, renderRoutes } from '../../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../../sandbox/appTesting';
import { signInOnPhone } from '../../../../sandbox/signInOnPhone';
import { Giveaways } from './Giveaways';

const sandbox = sandboxForApp();
const user = userEvent.setup();

beforeEach(() => signInOnPhone(sandbox, 'max'));
afterEach(leaveApp);

/**
 * Gives the names in the order they stand on screen. The pattern is anchored, so a name inside a
 * longer text does not count. getAllByText throws when nothing matches, so wait for the winners'
 * section first.
 */
const winners = () =>
  screen.getAllByText(/^(Ines|Felix|Greta|Bruno|Carla)$/).map(({ children }) => children[0]);

test('the page names the prize and the winners, and an answer stays open behind the terms', async () => {
  await renderRoutes({ Giveaways });
  await screen.findByText('Past winners');
  expect(winners()).toEqual(['Felix', 'Greta', 'Ines']);
  expect((await screen.findAllByText('$1,000')).length).toBeGreaterThan(0);

  await user.press(button('Who is eligible to win?'));
  await user.press(button('When do my daily entries reset?'));
  await user.press(await screen.findByText('Terms & Conditions.'));
  await user.press(await screen.findByLabelText('Close'));
  await waitFor(() => expect(screen.queryByLabelText('Close')).toBeNull());
  expect(screen.getByText('Terms & Conditions.')).toBeTruthy();
  expect(screen.getByText(/resets every day at 12:00am EST/)).toBeTruthy();
});

test('without the content server there are no winners, and all else is there', async () => {
  // Set before the page renders, so that its first request already meets the fault.
  await sandbox.fault({ on: '/api/v1/featured-member', status: 503 });
  await renderRoutes({ Giveaways });
  expect((await screen.findAllByText('$1,000')).length).toBeGreaterThan(0);
  // The heading is also absent before any answer arrives. Waiting for the 503 gives the check for
  // absence below its meaning.
  await waitFor(async () =>
    expect((await sandbox.requests('/api/v1/featured-member')).at(-1)?.status).toBe(503),
  );
  expect(screen.queryByText('Past winners')).toBeNull();
  expect(screen.getByText('Things to know')).toBeTruthy();
});
