import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@/hooks/app/navigationHooks';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** Whose card it is, when it was bought with another of the member's accounts than the one they act as. */
export const useOtherOwner = (accountId: string | null | undefined): string | undefined =>
  useSelector(({ selectedAccount, user }: RootState) => {
    const { selectedAccountId } = selectedAccount;
    if (!accountId || !selectedAccountId || accountId === selectedAccountId) return undefined;
    const businesses = user.user.selectableAccounts?.businessAccounts ?? [];
    const owner = businesses.find((account) => account.accountId === accountId);
    return owner?.business?.businessName ?? 'your personal account';
  });

/** The card pays all the same, but only the account that bought it may change it. */
export function OtherOwner({ name }: { name: string }) {
  const navigation = useNavigation();
  return (
    <View style={styles.notice}>
      <Text style={styles.text}>
        {`This card belongs to ${name}. Switch accounts to update its balance or mark it as spent.`}
      </Text>
      <RoundedButton
        theme="simple3"
        size="button3"
        buttonText="Switch"
        onPress={() => navigation.navigate('AccountSelector')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.small,
    margin: size.fixed.regular,
    padding: size.fixed.small,
    borderRadius: 15,
    backgroundColor: `${colors.quarla.functional.yellow}40`,
  },
  text: { ...typo.p4, flex: 1 },
});
