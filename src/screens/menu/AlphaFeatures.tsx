import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { MenuButtonItem } from '@/components/lists/MenuButtonItem';
import { PlainPage } from '@/components/page/PlainPage';
import { TransactionType } from '@/constants/appEnums';
import { CASH_BALANCE_DEPOSIT, VIRTUAL_CARDS } from '@/constants/campaignNames';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { openRoute } from '@/hooks/app/openRoute';
import { getTransactionLimitsAndPaymentStats } from '@/hooks/limits/useTransactionLimits';
import type { RootState } from '@/store/store';
import { size } from '@/theme/size';
import { isMember } from '@/utils/records';
import { activeAlphaCampaigns } from './alphaCampaigns';

export interface AlphaFeaturesParams {
  alphaFeaturesData?: { activeAlphaCampaignNames?: string[] };
}

type DepositLimits = Awaited<ReturnType<typeof getTransactionLimitsAndPaymentStats>>;

/** The ways into the features that the member helps to try out. */
export function AlphaFeatures() {
  const navigation = useNavigation();
  const { alphaFeaturesData } = useRoute<'AlphaFeatures'>().params ?? {};
  const campaigns = useSelector((state: RootState) => state.campaigns.campaigns);
  // A link opens the page without them.
  const names = alphaFeaturesData?.activeAlphaCampaignNames ?? activeAlphaCampaigns(campaigns);
  const [limits, setLimits] = useState<DepositLimits>();

  useEffect(() => {
    void getTransactionLimitsAndPaymentStats(TransactionType.DEPOSIT).then(setLimits);
  }, []);

  const transferLandingData = {
    depositLimits: limits?.transactionLimits ?? {},
    depositPaymentStats: limits?.paymentStats ?? {},
  };

  const features = {
    [CASH_BALANCE_DEPOSIT]: {
      title: 'Cash Balance Deposits',
      subtitle: 'Access cash balance deposit flow',
      open: () =>
        navigation.navigate('Wallet', { screen: 'TransferLanding', params: { transferLandingData } }),
    },
    [VIRTUAL_CARDS]: {
      title: '1-time cards',
      subtitle: 'Access 1-time card purchase flow',
      open: () => navigation.navigate('VirtualCardEntry'),
    },
    P2P_PAYMENTS: {
      title: 'P2P Payments',
      subtitle: 'Access p2p purchase flow',
      open: () => openRoute(navigation, 'ChatChannelList'),
    },
  };

  return (
    <PlainPage title="Alpha Features" alignment="center">
      <ScrollView contentContainerStyle={styles.content}>
        {names
          .filter((name) => isMember(features, name))
          .map((name) => features[name])
          .map(({ title, subtitle, open }) => (
            <MenuButtonItem key={title} borderBottom title={title} subtitle={subtitle} onPress={open} />
          ))}
      </ScrollView>
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: size.fixed.regular },
});
