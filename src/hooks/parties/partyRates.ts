import { addDecimals } from '@/utils/decimals';

/** What a party pays at once is less for cards, which cost more. In percentage points. */
export const paymentKinds = {
  'Bank account': 0,
  'Debit card': 1,
  'Credit card & everything else': 3,
} as const;
export type PaymentKind = keyof typeof paymentKinds;

export const instantRateFor = (instantRate: number | null, kind: PaymentKind): number =>
  addDecimals([instantRate ?? 0, -paymentKinds[kind]]);
