import { areCampaignsKnown } from '@/store/slices/campaigns';
import { store } from '@/store/store';
import { getCampaignsWithAccessLevel } from '../campaigns/useCampaignsWithAccessLevel';
import { getDynamicRates } from '../funding/dynamicRates';
import { getPendingMessage } from '../verification/pendingActions';

test.each([
  ['fees', () => getDynamicRates('DEPOSIT'), () => store.getState().payment.feePercentages.DEPOSIT, []],
  ['campaigns', getCampaignsWithAccessLevel, () => areCampaignsKnown(store.getState().campaigns), true],
  ['messages', getPendingMessage, () => store.getState().pendingMessages.messages, {}],
])(
  'whoever has no %s is known to have none, though the whole answer is null',
  async (_, load, held, none) => {
    jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json(null));
    expect(held()).not.toEqual(none);
    await load();
    expect(held()).toEqual(none);
  },
);
