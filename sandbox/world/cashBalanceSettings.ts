import type { Domain } from './domain.ts';
import { newId } from './ids.ts';

/** What concerns a member's cash balance as a whole. */
export interface CashBalanceSettings {
  userCashBalanceSettingsId: string;
  acceptedTermsAndConditions: boolean;
  /** While the account is paused the member may still take the money out. */
  allowWithdraw: boolean;
}

export interface CashBalanceSettingsState {
  cashBalanceSettings: Map<string, CashBalanceSettings>;
}

declare module './world.ts' {
  interface World extends CashBalanceSettingsState {}
  interface Gifts {
    cashBalanceSettings: Partial<CashBalanceSettings>;
  }
}

export const domain: Domain<CashBalanceSettingsState> = {
  empty: () => ({ cashBalanceSettings: new Map() }),
  give: {
    cashBalanceSettings: (world, { userId }, settings) => changeCashBalanceSettings(world, userId, settings),
  },
};

/** Nobody has agreed to anything until they do. */
export const cashBalanceSettingsOf = (world: CashBalanceSettingsState, userId: string): CashBalanceSettings =>
  world.cashBalanceSettings.get(userId) ?? changeCashBalanceSettings(world, userId, {});

export function changeCashBalanceSettings(
  world: CashBalanceSettingsState,
  userId: string,
  changes: Partial<CashBalanceSettings>,
): CashBalanceSettings {
  const settings = {
    userCashBalanceSettingsId: newId(),
    acceptedTermsAndConditions: false,
    allowWithdraw: true,
    ...world.cashBalanceSettings.get(userId),
    ...changes,
  };
  world.cashBalanceSettings.set(userId, settings);
  return settings;
}
