/*
 * Renders the sheet on a route and checks where Continue leads for an amount spent, and what the
 * bonus says before and after its tier is reached. The callbacks write into one shared list, so a
 * test compares which were called and in what order. show() has to run first, since it empties
 * that list and sets the party that Page reads.
 */
import { screen, userEvent } from '@testing-library/react-native';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { renderRoutes } from '../../../../sandbox/appRoutes';
import { EarnNowInfoModal } from './EarnNowInfoModal';

const calls: string[] = [];
let party: PurchasePartyRecord;

const Page = () => (
  <EarnNowInfoModal
    partyData={party}
    closeModal={() => calls.push('close')}
    openPrepayment={() => calls.push('pay')}
    handleSelectedModal={(name) => calls.push(name)}
  />
);

async function show(more: object) {
  calls.length = 0;
  const tiers = [{ tierNumber: 1, minAmount: '500.00', rewardRatePercent: 9 }];
  // The fields of a test are spread last and so win over these defaults.
  party = {
    ...{ merchant_name: 'Acme', instant_rate: 5, denominations: ['50.00'], contributed_amount: 400, tiers },
    ...more,
  } as unknown as PurchasePartyRecord;
  await renderRoutes({ Page });
}

test.each([
  // As texts, "90" would be more than "200".
  ['90.00', '200.00', ['close', 'pay']],
  ['200.00', '200.00', ['spendReached']],
  ['900.00', null, ['close', 'pay']],
])('who has spent %s of %s goes on to %j', async (user_total_party_spent, limit, expected) => {
  await show({ user_total_party_spent, party_spend_limit_per_user: limit });
  await userEvent.press(screen.getByText('Continue'));
  expect(calls).toEqual(expected);
});

test('the bonus tells how many are missing, and later that it is there', async () => {
  // 400 of the tier's 500 leaves 100 open, which is two purchases at the 50.00 denomination.
  await show({});
  expect(screen.getByText('UNLOCK IF 2 MORE PEOPLE SHOP')).toBeOnTheScreen();
  await show({ contributed_amount: 500 });
  expect(screen.getByText('BONUS UNLOCKED')).toBeOnTheScreen();
  // Of the tier's 9% the purchase has earned 5% at once.
  expect(screen.getByText('4% party bonus')).toBeOnTheScreen();
});
