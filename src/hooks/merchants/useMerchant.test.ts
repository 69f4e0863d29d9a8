/*
 * Checks `useMerchant` with a signed-in member and the sandbox as backend. Navigation is replaced
 * by a spy that opens nothing, so the tests judge the pages by the calls that would have opened
 * them.
 */
import { renderHook } from '@testing-library/react-native';
import { saveToken } from '@/api/tokens';
import { NavigationService } from '@/navigation/NavigationService';
import { store } from '@/store/store';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { seedId } from '../../../sandbox/world/ids.ts';
import { merchantNamed } from '../../../sandbox/world/merchants.ts';
import { useMerchant } from './useMerchant';

const sandbox = sandboxForApp();
const opened = jest.spyOn(NavigationService, 'navigate').mockResolvedValue();
/**
 * Passes through to the real clock until a test gives it a value.
 */
const now = jest.spyOn(Date, 'now');

beforeEach(async () => {
  const { refreshToken, accessToken } = await sandbox.signIn('ada@zelto.test');
  await saveToken(refreshToken, accessToken);
  opened.mockClear();
});

test('a double tap opens one page; a later tap opens it again', async () => {
  const { selectMerchant } = (await renderHook(useMerchant)).result.current;
  const merchant = { merchantId: 'm1', name: 'Harbor Coffee' };
  // The tap at 11 s comes 1 s after the first and is dropped; the one at 13.5 s counts again. That
  // makes two pages for three taps.
  for (const seconds of [10, 11, 13.5]) {
    now.mockReturnValueOnce(seconds * 1000);
    selectMerchant(merchant);
  }
  now.mockRestore();
  expect(opened).toHaveBeenCalledTimes(2);
  expect(opened).toHaveBeenCalledWith('MerchantDetails', {
    merchantData: merchant,
    isChallengeMerchant: false,
  });
  expect(store.getState().giftCard.selectedGiftCardMerchant).toEqual(merchant);
});

test('a merchant that nobody knows leads to the page that says so', async () => {
  const { fetchAndSelectMerchantByMerchantId } = (await renderHook(useMerchant)).result.current;
  expect(await fetchAndSelectMerchantByMerchantId(seedId('nobody'))).toBeUndefined();
  // The page opens before the answer is there, and a second call tells it that there is no
  // merchant. A third call would fail the test.
  expect(opened.mock.calls).toEqual([
    ['MerchantDetails', { isLoading: true }],
    ['MerchantDetails', { merchantData: null }],
  ]);
});

test('a merchant comes with its offers, the fixed ones apart', async () => {
  const { getMerchantByMerchantId } = (await renderHook(useMerchant)).result.current;
  const merchant = await getMerchantByMerchantId(merchantNamed('Trail & Tent').merchantId);
  // Further fields may be present, but lists must match in length: one settings entry and one
  // fixed offer.
  expect(merchant).toMatchObject({
    name: 'Trail & Tent',
    merchantSettingsByMerchantIdList: [{ merchantStatus: 'ACTIVE' }],
    offerByActiveOffer: { denominationsType: 'FIXED' },
    fixedOfferDetails: [{ offerRatesByOfferIdList: [{ denominations: [25, 50, 100] }] }],
  });
});
