/*
 * Shows the linked bank accounts and the backup cards on one page, each section with a button to
 * change it. The accounts come from achAccounts in the known sources and each becomes a
 * MoveMoneyListItemEnable row. The cards are left to VerifyCardVerticalList, which gets no data
 * from here. Add more starts the bank linking flow, Edit opens the card list whose Continue leads
 * here again, and the main button goes back.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '@/components/buttons/Button';
import { Divider } from '@/components/dividers/Divider';
import { Page } from '@/components/page/Page';
import { PageFooter } from '@/components/page/PageFooter';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useAchFlow } from '@/hooks/banks/useAchFlow';
import { useKnownSources } from '@/store/known';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { MoveMoneyListItemEnable } from './MoveMoneyListItemEnable';
import { cardPictures } from './pictures';
import { VerifyBackupPaymentMethodHeader } from './VerifyBackupPaymentMethodHeader';
import { VerifyCardVerticalList } from './VerifyCardVerticalList';

/** The banks that can pay, and the cards that stand behind them. */
export function VerifyBackupPaymentMethodSummery() {
  const navigation = useNavigation();
  // Handed on as onPress without a wrapper, so it is called with whatever arguments Button gives,
  // if there are any. A parameter added to it would have to allow for that.
  const { startAchVanillaFlow } = useAchFlow();
  // Undefined and empty are different here. Undefined draws neither rows nor a message, so the
  // page makes no claim before the list is known, while an empty list brings the line that asks
  // for a bank account.
  const achAccounts = useKnownSources((sources) => sources.achAccounts);

  // The rows pass no type and so count as BANK_ACH. Their key is the bankAccountId and not the
  // index, because each row holds its own open menu flag, which would move to a neighbour when an
  // account is removed. Two accounts give two rows with one divider between them.
  return (
    <Page>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <VerifyBackupPaymentMethodHeader title="Bank payment is ready." titleStyle={styles.title} />
        <View style={styles.banner}>
          <Image source={cardPictures.discount} style={styles.picture} />
          <View style={styles.bannerTexts}>
            <Text style={typo.title4}>Earn up to 3% more cashback every time you pay with your bank.</Text>
            <Text style={typo.p4}>
              Securely pay with your bank and earn more with every purchase you make.
            </Text>
          </View>
        </View>
        <View style={styles.section}>
          <SectionTitle title="Available accounts" action="Add more" onPress={startAchVanillaFlow} />
          {achAccounts?.length === 0 && (
            <Text style={typo.p3}>No linked bank accounts could be found. Please add one.</Text>
          )}
          {achAccounts?.map((account, index) => (
            <View key={account.bankAccountId}>
              {index > 0 && <Divider />}
              <MoveMoneyListItemEnable account={account} />
            </View>
          ))}
        </View>
        <Divider borderType="double" />
        <View style={styles.section}>
          <SectionTitle
            title="Available backup payment methods"
            action="Edit"
            onPress={() => navigation.navigate('VerifyBackupPaymentMethodCardList')}
          />
          <VerifyCardVerticalList />
        </View>
      </ScrollView>
      <SafeAreaView edges={['bottom']}>
        <PageFooter hasGradient>
          <Button theme="primary3" title="Let's go" onPress={() => navigation.goBack()} />
        </PageFooter>
      </SafeAreaView>
    </Page>
  );
}

/**
 * The title takes the width that the button leaves over, so a long title wraps and doesn't push
 * the button out of the row.
 */
function SectionTitle({ title, action, onPress }: { title: string; action: string; onPress: () => void }) {
  return (
    <View style={styles.sectionTitle}>
      <Text accessibilityRole="header" style={styles.sectionText}>
        {title}
      </Text>
      <Button widthAuto hasShadow size="small" theme="white" title={action} onPress={onPress} />
    </View>
  );
}

/**
 * In the banner, flex: 1 holds the texts to the space beside the picture, where they wrap. The
 * zero margin of title is there to override the header's own.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: size.fixed.extraLarge },
  title: { marginVertical: 0 },
  banner: {
    ...layout.row.init,
    gap: size.fixed.small,
    marginVertical: size.fixed.regular,
    padding: size.fixed.regular,
    backgroundColor: colors.blue_400,
  },
  bannerTexts: { flex: 1 },
  picture: { width: 45, height: 45 },
  section: { gap: size.fixed.small, padding: size.fixed.regular },
  sectionTitle: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.small },
  sectionText: { ...typo.title4, flex: 1 },
});
