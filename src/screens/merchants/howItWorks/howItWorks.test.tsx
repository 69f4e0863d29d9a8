import { screen, userEvent } from '@testing-library/react-native';
import type { InstructionEntry } from '@zelto/backend-constants/giftCardAnswer';
import { Blank, container, open, renderRoutes } from '../../../../sandbox/appRoutes';
import { CloHowItWorks, type CloHowItWorksParams } from './CloHowItWorks';
import { GiftCardHowItWorks, type GiftCardHowItWorksParams } from './GiftCardHowItWorks';

const user = userEvent.setup();
const entries = (...orders: number[]): InstructionEntry[] =>
  orders.map((order) => ({ type: 'STEP', order, text: `step ${order}`, imageUrl: null }));
const videoUrl = 'https://media.zelto.example/in-store.mp4';

async function explain(params?: GiftCardHowItWorksParams) {
  await renderRoutes({ Blank, GiftCardHowItWorks, VideoPlayer: Blank });
  await open('GiftCardHowItWorks', params);
}
/** The numbered texts that can be read. */
const steps = () =>
  screen.queryAllByText(/^step \d|^Start with this/).map(({ children }) => children.join(''));

test('each place to pay has its own steps, and its video is the first of them, once', async () => {
  const video = { hasVideo: true, videoUrl, title: null, imageUrl: null };
  const online = { video: null, steps: entries(5, 4), troubleshoot: null, note: null };
  await explain({
    offerInstructions: {
      usageInstructions: [
        { channel: 'In store', video, steps: entries(3, 1, 2), troubleshoot: null, note: 'Be quick.' },
        { channel: 'Online', ...online },
      ],
    },
  });
  const inStore = ["Start with this 'how-to-pay in store' video:", 'step 1', 'step 2', 'step 3'];
  expect(steps()).toEqual(inStore);
  expect(screen.getByText('Please Note: Be quick.')).toBeOnTheScreen();
  expect(screen.queryByText('Earn with gift cards')).toBeNull();
  await user.press(screen.getByRole('button', { name: 'Online' }));
  expect(steps()).toEqual(['step 4', 'step 5']);
  expect(screen.queryByText(/Please Note/)).toBeNull();
  await user.press(screen.getByRole('button', { name: 'In store' }));
  expect(steps()).toEqual(inStore);
  await user.press(screen.getByText('Watch this video'));
  expect(container.getCurrentRoute()?.params).toEqual({ videoUrl, vertical: false });
});

test('without instructions the page tells how to buy, and the notice of the offer', async () => {
  const offer = { denominations_type: 'FIXED', pre_purchase_popup: 'Not for fuel.' };
  await explain({ giftCardOffer: { offer }, offerInstructions: [] });
  for (const text of ['Important Notice', 'Not for fuel.', 'Earn with gift cards'])
    expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.getByText(/select the amount closest to your purchase total/)).toBeOnTheScreen();
  expect(screen.queryByText('How to use your gift card')).toBeNull();
});

const offer = {
  promoStatus: 'ON',
  promoMaxCap: '100.00',
  capType: 'LIFETIME',
  promoBaseReward: 2,
  highlightedRequirements: 'Members only.',
};

test.each<[string, CloHowItWorksParams | undefined, boolean]>([
  ['opened by name alone', undefined, false],
  ['spent up to its cap', { activeClo: true, cloTotalUserSpent: 100 }, true],
  ['spent beyond its cap', { activeClo: true, cloTotalUserSpent: 100.01 }, false],
  ['of somebody else', { activeClo: false, cloTotalUserSpent: 1 }, false],
])('a promotion %s', async (_, params, isShown) => {
  await renderRoutes({ Blank, CloHowItWorks });
  const given = params && { merchantName: 'Acme', cloRate: 10, cardLinkedOffers: offer as never, ...params };
  await open('CloHowItWorks', given);
  expect(screen.getByText('Other exclusions')).toBeOnTheScreen();
  const line = '* on the first $100 of your life time spent at Acme, then 2% cashback afterwards.';
  expect(screen.queryAllByText(line)).toHaveLength(isShown ? 1 : 0);
  expect(screen.queryAllByText('Members only.')).toHaveLength(params?.activeClo ? 1 : 0);
});
