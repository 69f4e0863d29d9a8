import type { AccountsState } from './accounts.ts';
import type { LedgerState } from './balances.ts';
import type { BankAccountsState } from './bankAccounts.ts';
import type { CodesState } from './codes.ts';
import type { DevicesState } from './devices.ts';
import type { KeyedRequestsState } from './keyedRequests.ts';
import type { TriesState } from './limits.ts';
import type { MembersState } from './members.ts';
import type { OutboxState } from './outbox.ts';
import type { PinsState } from './pins.ts';
import type { SessionsState } from './sessions.ts';
import type { SettingsState } from './settings.ts';

/**
 * Everything the backend knows. Facts only: a balance, a network size or a lock is worked out from them. Each domain
 * names its part of the state, and its functions ask only for the parts they use.
 */
export interface World
  extends AccountsState,
    BankAccountsState,
    CodesState,
    DevicesState,
    KeyedRequestsState,
    LedgerState,
    MembersState,
    OutboxState,
    PinsState,
    SessionsState,
    SettingsState,
    TriesState {
  /** Sign-ups in the portal that wait for their code, by its token. */
  signUps: Map<string, { details: Record<string, unknown>; referral: Record<string, unknown> }>;
}
