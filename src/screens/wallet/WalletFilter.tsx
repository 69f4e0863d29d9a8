/*
 * Lets the member choose a month, a transaction type and a status for the wallet's history, and
 * hands the choice back as route parameters. The incoming parameters seed one local state object,
 * and each of the three sections replaces one field of it. The button in the footer navigates to
 * `Wallet` with the whole object; until then the choice lives only in this component's state.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { PageFooter } from '@/components/page/PageFooter';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useByClock } from '@/hooks/app/useByClock';
import type { TransactionKind } from '@/hooks/wallet/useMonthlyTransactions';
import type { RootState } from '@/store/store';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatDate } from '@/utils/dates';
import { monthOptions } from './monthOptions';
import { ScrollCombo, type ScrollComboProps } from './ScrollCombo';

/** What the wallet's history is about. An empty text stands for everything. */
export interface HistoryFilter {
  /** "YYYY-M" */
  date: string;
  transactionType: TransactionKind | '';
  status: 'Completed' | 'Pending' | '';
}

/**
 * Year and month arrive apart here, while `HistoryFilter` holds them joined in one text.
 */
export interface WalletFilterParams {
  year?: string;
  month?: string;
  type?: HistoryFilter['transactionType'];
  status?: HistoryFilter['status'];
}

const everything: HistoryFilter = { date: '', transactionType: '', status: '' };

/**
 * The type parameter keeps the literals, so `kinds` holds 'Purchases' and its siblings and not
 * plain strings. `'' as const` does the same for "Any"; as a plain string it would widen the
 * options beyond what `HistoryFilter` accepts.
 */
const optionsOf = <Value extends string>(...values: Value[]) => [
  { label: 'Any', value: '' as const },
  ...values.map((value) => ({ label: value, value })),
];
const kinds = optionsOf('Purchases', 'Transfers', 'Bonuses', 'Royalties');
const statuses = optionsOf('Completed', 'Pending');

/** Chooses what the wallet shows of the history. Nothing changes there before "See results". */
export function WalletFilter() {
  // The route may be opened without parameters, hence the `?? {}`. The defaults step in only for
  // `undefined`.
  const { year, month, type = '', status = '' } = useRoute<'WalletFilter'>().params ?? {};
  const { navigate } = useNavigation();
  const createdAt = useSelector(({ user }: RootState) => user.user.createdAt);
  // Kept as a text of the day, which stays equal from midnight to midnight; dayjs reads it back
  // below as the start of that day.
  const today = useByClock(() => formatDate(Date.now(), 'YYYY-MM-DD'));
  const months = [{ label: 'Lifetime', value: '' }, ...monthOptions(createdAt, dayjs(today))];
  // Read at the first render only, so later changes of the parameters do not reach this state.
  // "2024" and "3" become "2024-3", the form in which `monthOptions` writes its values; if either
  // part is missing or empty, the date is empty and "Lifetime" is selected.
  const [filter, setFilter] = useState<HistoryFilter>({
    date: year && month ? `${year}-${month}` : '',
    transactionType: type,
    status,
  });
  // Merges into the state held at that moment, so two choices made before a render both survive.
  const choose = (choice: Partial<HistoryFilter>) => setFilter((held) => ({ ...held, ...choice }));

  return (
    <PlainPage
      title="Filter"
      alignment="center"
      accessoryRight={
        <RoundedButton
          size="button4"
          presentation="light"
          buttonText="Reset"
          onPress={() => setFilter(everything)}
        />
      }
    >
      <ScrollView contentContainerStyle={styles.sections}>
        <Section title="Date" list={months} selected={filter.date} onSelect={(date) => choose({ date })} />
        <Section
          title="Transaction type"
          list={kinds}
          selected={filter.transactionType}
          onSelect={(transactionType) => choose({ transactionType })}
        />
        <Section
          title="Status"
          list={statuses}
          selected={filter.status}
          onSelect={(chosen) => choose({ status: chosen })}
        />
      </ScrollView>
      <PageFooter>
        <RoundedButton
          isFullWidth
          presentation="heavy"
          size="button1"
          buttonText="See results"
          onPress={() => navigate('Wallet', filter)}
        />
      </PageFooter>
    </PlainPage>
  );
}

const Section = <Value extends string>({ title, ...combo }: { title: string } & ScrollComboProps<Value>) => (
  <View style={styles.section}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <ScrollCombo {...combo} />
  </View>
);

const styles = StyleSheet.create({
  sections: { gap: size.fixed.large, paddingVertical: size.fixed.regular },
  section: { gap: size.fixed.small },
  title: { ...typo.h8, paddingHorizontal: size.fixed.regular },
});
