import { MoneySheet, type MoneySheetProps } from '@/components/wallet/MoneySheet';

/** Money into the balance. */
export const AddFundsModal = (props: MoneySheetProps) => <MoneySheet title="Add funds" {...props} />;
