import type { ResultOf } from '@/api/graphql/graphql';
import { PaymentMethodType } from '@/constants/appEnums';
import type { ServerBankAccount, ServerBankCard, ServerPaypalAccount } from '@/store/records/funding';
import { store } from '@/store/store';
import type { GET_WALLET } from './walletDocuments';
import type { GatewayAccount } from './walletRecords';

type Wallet = NonNullable<ResultOf<typeof GET_WALLET>['getWallet']>;
type Source = Partial<ServerBankAccount & ServerBankCard & ServerPaypalAccount>;

const idOf = ({ bankAccountId, bankCardId, paypalVaultId }: Source) =>
  bankAccountId ?? bankCardId ?? paypalVaultId;

/** The new fields of a source, or null once it is removed. `value` is true for that. */
function fieldsOf(source: Source, field: string | undefined, value: unknown): Source | null {
  if (field === 'status') return value === true ? null : value ? { status: String(value) } : {};
  if (field === 'nickname') return { nickname: value as string | null };
  if (field === 'category') return { preferredMccId: value as string | null };
  if (field === 'verified') return { authChargeVerified: true };
  const address = store.getState().user.addressesBilling.find(({ addressId }) => addressId === value);
  if (field !== 'address' || !address) return {};
  const whole = address as NonNullable<ServerBankCard['userAddressByBillingAddressId']>;
  return source.bankAccountId ? { address: whole } : { userAddressByBillingAddressId: whole };
}

function withRole(wallet: Wallet, role: string, id: unknown): Wallet {
  const isMeant = (source: Source) => !!id && idOf(source) === id;
  const type =
    (wallet.achAccounts?.some(isMeant) && PaymentMethodType.BANK_ACCOUNT) ||
    (wallet.creditCards?.some(isMeant) && PaymentMethodType.BANK_CARD) ||
    (wallet.paypalAccounts?.some(isMeant) && PaymentMethodType.PAYPAL);
  // The wallet may not name a new source yet.
  if (!type) return wallet;
  const row = {
    payment_method_role: role,
    payment_method_id: String(id),
    payment_method_type: type,
    system_created: false,
  };
  const others = wallet.preferredPaymentMethods?.filter((each) => each?.payment_method_role !== role) ?? [];
  return { ...wallet, preferredPaymentMethods: [...others, row] };
}

/** The payment gateway tells who is left, and nothing of limits. */
function withPaypal(wallet: Wallet, accounts: readonly GatewayAccount[]): Wallet {
  const unlimited = { limitedTierSpent: null, limitedTierLevel: null, restrictionStatus: null };
  const known = (id: string) => wallet.paypalAccounts?.find(({ paypalVaultId }) => paypalVaultId === id);
  const paypalAccounts = accounts.map((account) => ({
    ...unlimited,
    ...known(account.paypalVaultId),
    ...account,
  }));
  return { ...wallet, paypalAccounts };
}

/** Puts what `changeSource` and `noteHeld` have saved over a wallet that may be from before it. */
export function withSavedChange(wallet: Wallet, of: string, value: unknown): Wallet {
  const [subject, field, id = ''] = of.split('/');
  if (subject !== 'source') return wallet;
  if (field === 'venmo') return { ...wallet, venmoLinked: value === true };
  if (field === 'paypal') return value ? withPaypal(wallet, value as GatewayAccount[]) : wallet;
  if (field === 'role') return withRole(wallet, `${id}_payment_method`.toLowerCase(), value);

  function changed<Kind extends Source>(sources: readonly Kind[] | null): Kind[] {
    return (sources ?? []).flatMap((source) => {
      if (idOf(source) !== id) return source;
      const fields = fieldsOf(source, field, value);
      return fields ? { ...source, ...fields } : [];
    });
  }
  return {
    ...wallet,
    achAccounts: changed(wallet.achAccounts),
    creditCards: changed(wallet.creditCards),
    paypalAccounts: changed(wallet.paypalAccounts),
  };
}
