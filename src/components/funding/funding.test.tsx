/*
 * Checks the funding components from their texts up to a whole choice of what pays. The first
 * tests call the text functions directly; the later ones render pages on routes and look at the
 * screen, the store and the navigation history. The last one signs in to a sandbox account with a
 * set balance, so its figures depend on that balance.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { View } from 'react-native';
import { phoneWallet } from '@/hooks/funding/fundingOptions';
import { useAccountSeats } from '@/hooks/session/useAccountSeats';
import type { PaymentMethod } from '@/store/records/funding';
import { setActionBankVerifyMembers } from '@/store/slices/banking';
import { setFundingSource } from '@/store/slices/payment';
import { store } from '@/store/store';
import { Blank, container, history, open, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { ApplyBalanceToggle } from './ApplyBalanceToggle';
import { FundingSourceItem } from './FundingSourceItem';
import { FundingTotalBreakdown } from './FundingTotalBreakdown';
import { rowBadge, type SelectorRates, selectorBadge, sourceKind } from './fundingTexts';

const sandbox = sandboxForApp();

// The sign picks the word and the figure is printed without it. A rate may come as a string, and 0
// or no rate gives no badge.
test.each<[number | string | undefined, string | undefined]>([
  [2.5, 'EARN 2.5%'],
  ['-0.5', 'FEE 0.5%'],
  [0, undefined],
  [undefined, undefined],
])('a row that earns %s shows %s', (rate, badge) => {
  expect(rowBadge(rate)).toBe(badge);
});

// With a voucher, the source's cost is the best rate less the calculated one, and it comes off the
// voucher: 4 - 2.5 = 1.5, then 5 - 1.5 = 3.5. Dollars are cut, not rounded, so 1.239 reads $1.23.
// A calculated rate of 0 hides the badge even with a voucher.
test.each<[Partial<SelectorRates> & { calculatedRate: number }, string | undefined]>([
  [{ calculatedRate: 3, extraAmount: 1.239 }, 'EARN $1.23'],
  [{ calculatedRate: -1.5, extraAmount: -0.5 }, '$0.50 FEE'],
  [{ calculatedRate: -1.5, extraAmount: 0 }, '1.5% FEE'],
  [{ calculatedRate: 3, extraAmount: 1.2, isVirtualCard: true }, 'EARN 3%'],
  // Nothing is typed yet.
  [{ calculatedRate: 3, extraAmount: Number.NaN }, 'EARN 3%'],
  [{ calculatedRate: 2.5, maxPercentageRate: 4, cashbackVoucherRewardValue: 5 }, 'UP TO 3.5%'],
  // As doubles, 5.1 less 1.5 is 3.5999999999999996.
  [{ calculatedRate: 0.1, maxPercentageRate: 1.6, cashbackVoucherRewardValue: 5.1 }, 'UP TO 3.6%'],
  [{ calculatedRate: 0, cashbackVoucherRewardValue: 5 }, undefined],
  [{ calculatedRate: 3, hasFundingSource: false }, undefined],
])('with %j the selector shows %s', (rates, badge) => {
  // The row is spread last, so that a case can take the funding source away.
  expect(selectorBadge({ hasFundingSource: true, ...rates })).toBe(badge);
});

const visa: PaymentMethod = {
  id: 'visa',
  payment_method_type: 'BANK_CARD',
  cardProcesser: 'VISA',
  title: 'Visa',
  text: '****4242',
};

test('only cards that may pay a deposit say what they are', () => {
  const amex = { ...visa, cardProcesser: 'AMERICAN_EXPRESS' };
  expect([visa, amex, { ...visa, cardProcesser: null }].map((card) => sourceKind(card, 'DEPOSIT'))).toEqual([
    'Debit Card',
    'American Express is not available for deposits',
    'Debit Card',
  ]);
  // The same card is refused for a deposit only; for a purchase it gets the usual text.
  expect(sourceKind(amex, 'GIFT_CARD')).toBe('Debit Card');
});

/**
 * Nothing in the record itself says that the login is lost. The row finds that out by looking for
 * this auth id in the store's list, which the test fills.
 */
const brokenBank: PaymentMethod = {
  payment_method_type: 'BANK_ACCOUNT',
  bankInstitutionAuthId: 'harbor',
};
const onRowPress = jest.fn();
const purchase = { route: 'GiftCardAmountEntry' } as const;
const BankRow = () => (
  <FundingSourceItem paymentMethod={brokenBank} returnRoute={purchase} onPress={onRowPress} />
);

const WalletSplit = () => (
  <FundingTotalBreakdown allPaymentMethodsUsed={[phoneWallet('APPLE_PAY')]} transactionAmount={25} />
);

test('the phone’s wallet has its name where it shares a payment with the balance', async () => {
  await renderRoutes({ WalletSplit });
  // This is the assertion: getByText throws if the name is missing. The wallet's record brings no
  // title or text, so the name comes from the short title.
  screen.getByText('Apple Pay');
});

test('a bank that lost its login leads to its renewal, and the row itself is not pressed', async () => {
  store.dispatch(setActionBankVerifyMembers([{ memberId: 'm1', bankInstitutionAuthId: 'harbor' }]));
  await renderRoutes({ BankRow, ACHLinkPlaid: Blank });
  await userEvent.press(screen.getByText('Please verify'));
  expect(container.getCurrentRoute()).toMatchObject({
    name: 'ACHLinkPlaid',
    params: { bankInstitutionAuthId: 'harbor', returnRoute: purchase },
  });
  // The row sets this flag itself just before it navigates.
  expect(store.getState().accountResolutionCenter.warningDismissed).toBe(true);
  expect(onRowPress).not.toHaveBeenCalled();
});

/** The page that listens may be gone by the time it is told. */
const onChosen = jest.fn().mockRejectedValue(new Error('Nobody is there.'));

/**
 * Sets the toggle beside the breakdown, as both work from the same amount. The 7.99 here has to
 * match the balance that the test gives the account.
 */
function ChoicePage({ route }: { route: { params: { amount: number } } }) {
  const { amount } = route.params;
  return (
    <View>
      <ApplyBalanceToggle
        allowVidazAvu
        transactionType="GIFT_CARD"
        fundingAmount={amount}
        balanceSufficient={amount <= 7.99}
        onFundingSourceSelected={onChosen}
      />
      <FundingTotalBreakdown allPaymentMethodsUsed={[visa]} transactionAmount={amount} />
    </View>
  );
}

// Of 25 the balance pays 7.99 and leaves 17.01 to the card, and the page stays open. It covers 5
// in full, so only 5 is taken from it, nothing is left for the card, and the page closes.
test.each([
  [25, '$17.01', 7.99, ['Invite', 'ChooseFundingSource']],
  [5, '$0.00', 5, ['Invite']],
])('of $%s the card pays %s once the balance is applied', async (amount, rest, vidazavu_amount, pages) => {
  await signInOnPhone(sandbox, 'ada');
  await sandbox.give('ada@zelto.test', { cash: 7.99, rewards: 0, giftCardBalance: 0 });
  // The balance was changed in the sandbox after signing in, so the account is fetched again to
  // bring the store up to date.
  await useAccountSeats().getAndUpdateAccountToRedux();
  store.dispatch(setFundingSource(visa, 'GIFT_CARD'));
  await renderRoutes({ Invite: Blank, ChooseFundingSource: ChoicePage });
  // Opened on top of Invite, so that there is a page to return to when the balance covers
  // everything.
  await open('ChooseFundingSource', { amount });

  const balance = await screen.findByLabelText('Apply $7.99');
  // The breakdown shows the rest before the switch is moved: it reckons with the balance whether
  // or not it is applied.
  expect(screen.getByText(rest)).toBeOnTheScreen();
  await fireEvent(balance, 'valueChange', true);
  // The listener rejects, yet the store and the history below must still come out right.
  expect(onChosen).toHaveBeenLastCalledWith({ ...visa, vidazavu_amount }, true);
  expect(store.getState().payment.fundingSources.GIFT_CARD).toMatchObject({
    applyBalance: true,
    selectedFundingSource: { id: 'visa', vidazavu_amount },
  });
  // The amount has to go on a copy: this record is shared by the tests, and a change to it would
  // leak into the next case.
  expect(visa).not.toHaveProperty('vidazavu_amount');
  expect(history()).toEqual(pages);
});
