import { Hono } from 'hono';
import { type Env, fieldsOf, requireMember, worldOf } from '../http/env.ts';
import { refuse } from '../refusal.ts';
import { bankAccountsOf, ownBankAccount, spendPowerCents } from '../world/bankAccounts.ts';
import { requireSelf } from '../world/ownership.ts';

type Rate = [type: string, subType: string, feePercent: number, days: number];

const purchaseRates: Rate[] = [
  ['BANK_ACCOUNT', 'UNKNOWN', 0, 3],
  ['BANK_CARD', 'DEBIT', 1, 0],
  ['BANK_CARD', 'CREDIT', 2, 0],
  ['BANK_CARD', 'UNKNOWN', 2, 0],
  ['APPLE_PAY', 'UNKNOWN', 2, 0],
  ['GOOGLE_PAY', 'UNKNOWN', 2, 0],
  ['PAYPAL', 'UNKNOWN', 2.5, 0],
  ['VENMO', 'UNKNOWN', 2.5, 0],
];

const rates: Record<string, Rate[]> = {
  GIFT_CARD: purchaseRates,
  VIRTUAL_CARD: purchaseRates,
  DEPOSIT: [
    ['BANK_ACCOUNT', 'UNKNOWN', 0, 5],
    ['BANK_CARD', 'DEBIT', 1.5, 0],
  ],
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
    const { member } = await requireMember(c);
    const account = ownBankAccount(worldOf(c), member.userId, c.req.param('id'));
    return c.json({ final_spend_power: spendPowerCents(account) / 100 });
  });

  /** A bank pays days later: until then something else has to stand behind the payment. */
  routes.post('/trust-service/user/payments/:userId', async (c) => {
    const { member } = await requireMember(c);
    requireSelf(member, c.req.param('userId'));
    ownBankAccount(worldOf(c), member.userId, (await fieldsOf(c)).bank_account_id);
    return c.json({ success: true, data: { requires_backup_payment: member.kycStatus !== 'PASS' } });
  });

  routes.post('/plaid/refresh-user-data', async (c) => {
    const { member } = await requireMember(c);
    const balances = bankAccountsOf(worldOf(c), member.userId).map(({ bankAccountId, cents }) => ({
      bank_account_id: bankAccountId,
      amount: cents / 100,
    }));
    return c.json({ data: { status: 200, balances, verifyMembers: [] } });
  });

  return routes;
}
