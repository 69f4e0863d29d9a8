/*
 * Renders PayMerchantCard against the real store and drives it through dispatched actions,
 * checking the loading, offline and rated states and what a press hands over. The store and the
 * press mock are shared by the tests, so both are reset before each one.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { MerchantAndOffersRS } from '@/store/records/merchants';
import { store } from '@/store/store';
import { PayMerchantCard, type PayMerchantCardProps } from './PayMerchantCard';

/**
 * Each rate has a different value, so the text shows which was picked: 6.5 normally, 4 as the
 * former rate, 10 when the voucher rate is forced.
 */
const rates: MerchantAndOffersRS = {
  merchant_id: 'm',
  merchant_settings: [{ merchant_status: 'ACTIVE' }],
  mappedRateServiceOffers: {
    giftCardOffers: [
      {
        type: 'GIFT_CARD_OFFER',
        rate: 6.5,
        offer: {
          status: 'ON',
          offer_rates: [
            {
              max_user_reward_value: '4.00',
              cashback_voucher_reward_value: '10.00',
              display_boost_reward: true,
            },
          ],
        },
      },
    ],
  },
};

const listed = { merchantId: 'm', name: 'Harbor Coffee', logoUrl: 'https://zelto.test/logo.webp' };
/**
 * The same merchant in the rate service's snake_case spelling.
 */
const fromRates = { merchant_id: 'm', name: listed.name, logo_url: listed.logoUrl };
const pressed = jest.fn();

const show = (props: Partial<PayMerchantCardProps> = {}) =>
  render(
    <Provider store={store}>
      <PayMerchantCard merchant={listed} selectMerchant={pressed} {...props} />
    </Provider>,
  );

const hold = () =>
  act(async () => {
    store.dispatch({ type: 'SET_MERCHANTS_AND_OFFERS_RS_LOADED', ids: ['m'], loaded: true });
    store.dispatch({ type: 'SET_MERCHANTS_AND_OFFERS_RS', merchantsAndOffersRS: [rates] });
  });

beforeEach(() => {
  pressed.mockClear();
  // Otherwise rates held by one test would still be there for the next, and no card would start
  // out loading.
  store.dispatch({ type: 'RESET_RATE_SERVICE_DATA' });
});

test('a card waits for its rates and then names them; only who has none is offline', async () => {
  await show();
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  const ids = ['m'];
  // Marked as loaded but without any rates, the card turns from loading to offline.
  await act(
    async () => void store.dispatch({ type: 'SET_MERCHANTS_AND_OFFERS_RS_LOADED', ids, loaded: true }),
  );
  await userEvent.press(screen.getByText('Offline'));
  expect(pressed).not.toHaveBeenCalled();
  await hold();
  expect(screen.getByText('Earn 6.5%')).toBeOnTheScreen();
  expect(screen.getByText('was 4%')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Boost')).toBeNull();
});

test.each([
  ['a list', listed],
  ['the rate service', fromRates],
])('a merchant of %s gives the same card and the same press', async (_, merchant) => {
  await hold();
  await show({ merchant, forceShowVoucherRate: true });
  expect(screen.getByLabelText('Boost')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('Earn 10%'));
  // Both spellings must arrive in the camelCase form of listed.
  expect(pressed).toHaveBeenCalledWith(listed);
});
