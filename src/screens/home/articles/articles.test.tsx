import { act, userEvent } from '@testing-library/react-native';
import { getAndUpdateSeatsToRedux, updateUserSeatToRedux } from '@/hooks/session/useAccountSeats';
import { standIns } from '@/platform/standIns';
import { store } from '@/store/store';
import { Blank, button, leaveApp, renderRoutes } from '../../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../../sandbox/appTesting';
import { signInOnPhone } from '../../../../sandbox/signInOnPhone';
import { HomeMarketingTools } from './HomeMarketingTools';

const sandbox = sandboxForApp();
const user = userEvent.setup();

afterEach(leaveApp);

test('the video on paying goes out with the member’s own link, and not without one', async () => {
  await signInOnPhone(sandbox, 'ada');
  await getAndUpdateSeatsToRedux();
  await updateUserSeatToRedux();
  await renderRoutes({ HomeMarketingTools, VideoPlayer: Blank });
  const { selectedSeat } = store.getState().accountSeats;
  const referralUrl = selectedSeat.referralLinksGosBySeatIdList?.[0]?.referralUrl;
  standIns.next('share', 'succeed');
  await user.press(button('Share it'));
  const [shared] = standIns.calls('share').map(({ args }) => args[0] as { subject: string; text: string });
  expect(shared?.subject).toBe('Earn cashback when you pay with Zelto');
  expect(shared?.text).toContain(`on your first 3 purchases.\n${referralUrl}\n\nThen invite your friends`);

  await act(
    () =>
      void store.dispatch({
        type: 'SET_SELECTED_SEAT',
        selectedSeat: { ...selectedSeat, referralLinksGosBySeatIdList: [] },
      }),
  );
  expect(button('Share it')).toBeDisabled();
});
