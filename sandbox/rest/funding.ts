import { Hono } from 'hono';
import { type Env, fieldsOf, requireMember, worldOf } from '../http/env.ts';
import { refuse } from '../refusal.ts';
import { spendingWithoutCheck } from '../world/amountLimits.ts';
import { ownBankAccount, spendPowerCents } from '../world/bankAccounts.ts';
import { needsBackup } from '../world/funding.ts';
import { notYours, requireSelf } from '../world/ownership.ts';

type Rate = [type: string, subType: string, feePercent: number, days: number];

/** Every sub-kind has a row of its own; "UNKNOWN" is for what has none. */
const purchaseRates: Rate[] = [
  ['BANK_ACCOUNT', 'CHECKING', 0, 3],
  ['BANK_ACCOUNT', 'SAVING', 0, 3],
  ['BANK_ACCOUNT', 'UNKNOWN', 0, 3],
  ['BANK_CARD', 'DEBIT', 1, 0],
  ['BANK_CARD', 'CREDIT', 2, 0],
  ['BANK_CARD', 'PREPAID', 2, 0],
  ['BANK_CARD', 'UNKNOWN', 2, 0],
  ['APPLE_PAY', 'UNKNOWN', 2, 0],
  ['GOOGLE_PAY', 'UNKNOWN', 2, 0],
  ['PAYPAL', 'UNKNOWN', 2.5, 0],
  ['VENMO', 'UNKNOWN', 2.5, 0],
  ['VIDAZAVU', 'UNKNOWN', 0, 0],
];

const depositRates: Rate[] = [
  ['BANK_ACCOUNT', 'CHECKING', 0, 5],
  ['BANK_ACCOUNT', 'SAVING', 0, 5],
  ['BANK_ACCOUNT', 'UNKNOWN', 0, 5],
  ['BANK_CARD', 'DEBIT', 1.5, 0],
  ['BANK_CARD', 'CREDIT', 3, 0],
  ['BANK_CARD', 'PREPAID', 3, 0],
  ['BANK_CARD', 'UNKNOWN', 3, 0],
  ['APPLE_PAY', 'UNKNOWN', 3, 0],
  ['GOOGLE_PAY', 'UNKNOWN', 3, 0],
  ['PAYPAL', 'UNKNOWN', 3, 0],
];

const rates: Record<string, Rate[]> = {
  GIFT_CARD: purchaseRates,
  VIRTUAL_CARD: purchaseRates,
  DEPOSIT: depositRates,
  P2P_DEPOSIT: depositRates,
  P2P_WITHDRAW: depositRates.map(([type, subType]) => [type, subType, 0, 1]),
};

/** What paying costs and how much a bank account can pay. */
export function funding() {
  const routes = new Hono<Env>();

  routes.get('/payment-management/dynamic-rates/:type', async (c) => {
    await requireMember(c);
    const rows = rates[c.req.param('type')];
    if (!rows) throw refuse('ARG-0001');
    return c.json(
      rows.map(([payment_method_type, payment_method_sub_type, fee_percent, settlement_delay_days]) => ({
        payment_method_type,
        payment_method_sub_type,
        fee_percent,
        settlement_delay_days,
      })),
    );
  });

  routes.get('/trust-service/user/spend-power/:id', async (c) => {
    const { session } = await requireMember(c);
    const account = ownBankAccount(worldOf(c), session, c.req.param('id'));
    return c.json({ final_spend_power: spendPowerCents(account) / 100 });
  });

  routes.get('/trust-service/user/address/:id', async (c) => {
    const { member } = await requireMember(c);
    const address = member.addresses.find(({ addressId }) => addressId === c.req.param('id'));
    if (!address) throw notYours();
    return c.json(address);
  });

  routes.post('/trust-service/user/payments/:userId', async (c) => {
    const { member, session } = await requireMember(c);
    requireSelf(member, c.req.param('userId'));
    const { bank_account_id } = await fieldsOf(c);
    if (bank_account_id != null) ownBankAccount(worldOf(c), session, bank_account_id);
    return c.json({
      success: true,
      data: {
        ...spendingWithoutCheck(worldOf(c), session.accountId),
        requires_backup_payment: bank_account_id != null && needsBackup(member),
      },
    });
  });

  return routes;
}
