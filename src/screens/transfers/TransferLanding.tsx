/*
 * Draws the page from which money goes into the balance or out of it, with the limits and the
 * latest transfers beneath. On mount it logs the view with Riskified and asks for the settings and
 * the balance; what it shows is read from the store and not from the results of those calls. A
 * withdrawal goes straight to onWithdraw. A deposit first passes a check on the terms, which
 * either opens the modal or goes on to onDeposit, and accepting the terms joins the same path
 * there.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RISKIFIED_VIEW, riskifiedLogRequest } from '@/api/fraudBeacon';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { StickyNavBar } from '@/components/headers/StickyNavBar';
import { Icon } from '@/components/icons/Icon';
import { ListItemAdvance, type ListItemAdvanceProps } from '@/components/lists/ListItemAdvance';
import { Page } from '@/components/page/Page';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { Text } from '@/components/primitives/Text';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useKeepFresh } from '@/hooks/app/useKeepFresh';
import { useModal } from '@/hooks/generic/useModal';
import { stillHolds } from '@/hooks/session/loadMember';
import {
  getUserCashBalanceSettings,
  updateUserCashBalanceSettings,
} from '@/hooks/transfers/useUserCashBalanceSettings';
import { renewBalance } from '@/hooks/wallet/useBalance';
import { useMoveMoney } from '@/hooks/wallet/useMoveMoney';
import { useKnownBalance } from '@/store/known';
import { isApproved, isProven } from '@/store/records/member';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { CashBalanceTermsAndConditionsModal } from './CashBalanceTermsAndConditionsModal';
import { RecentTransfers } from './RecentTransfers';
import { TransferLimits, type TransferLimitsProps } from './TransferLimits';

export interface TransferLandingParams {
  /**
   * isKycVerified is left out because the page takes it from the store. These props are spread
   * after it on TransferLimits, so a value of that name in here would replace the stored one.
   */
  transferLandingData?: Omit<TransferLimitsProps, 'isKycVerified'> & {
    /** Changes nothing: the page asks for the balance itself. */
    accountBalanceData?: object;
  };
}

const HEADER_AFTER = 75;

/** Money into the balance and out of it. */
export function TransferLanding() {
  const navigation = useNavigation();
  const { onDeposit, onWithdraw } = useMoveMoney();
  // Undefined when the page is opened without parameters. Spreading that adds no props, so
  // TransferLimits then gets the verification flag alone.
  const deposits = useRoute<'TransferLanding'>().params?.transferLandingData;
  const isKycVerified = useSelector(({ user }: RootState) => user.user.isKycVerified);
  // Undefined as long as there are no settings, which deposit treats like terms not accepted.
  const hasAccepted = useSelector(
    ({ userCashBalanceSettings }: RootState) => userCashBalanceSettings.settings?.acceptedTermsAndConditions,
  );
  // Undefined means not known and is shown as '--'. A balance of 0 is known and is shown as an
  // amount.
  const balance = useKnownBalance('totalAvailableBalance');
  const [isTermsOpen, openTerms, closeTerms] = useModal();

  // None of these is awaited, so the page is drawn at once with what the store already holds.
  useEffect(() => {
    riskifiedLogRequest(RISKIFIED_VIEW.BALANCE);
    void getUserCashBalanceSettings();
    void renewBalance();
  }, []);
  useKeepFresh(getUserCashBalanceSettings);

  // Whoever has accepted goes on at once, as && stops before stillHolds is awaited. For the others
  // it is asked whether the member is unapproved or unproven, and the terms open only when that
  // does not hold. An approved and proven member without acceptance gets the terms; an unapproved
  // one goes to onDeposit without them.
  async function deposit() {
    // The terms are for whoever may deposit. The next page knows where all others belong.
    const needsTerms =
      !hasAccepted && !(await stillHolds((member) => !isApproved(member) || !isProven(member)));
    // The member may have gone to another page during the wait, and then neither the terms nor the
    // next page may open over it.
    if (!navigation.isFocused()) return;
    if (needsTerms) openTerms();
    else onDeposit();
  }

  // The deposit goes on without waiting for the settings to be saved. It calls onDeposit and not
  // deposit, because hasAccepted in this render is still the old value and would open the terms
  // again.
  function onCashBalanceTermsAndConditionsAccepted() {
    void updateUserCashBalanceSettings({ accepted_terms_and_conditions: true });
    onDeposit();
  }

  return (
    <Page>
      <SmartScroll
        contentContainerStyle={styles.content}
        showHeaderAfter={HEADER_AFTER}
        header={
          <StickyNavBar
            accessoryCenter={
              <View style={styles.balance}>
                <Text style={typo.h7}>{balance === undefined ? '--' : formatCurrency(balance)}</Text>
                <Text style={typo.p5}>Available Balance</Text>
              </View>
            }
          />
        }
      >
        <PageSafeArea style={undefined}>
          <NavBarTop containerStyle={styles.bar} />
        </PageSafeArea>
        <Text accessibilityRole="header" style={typo.h1}>
          Transfers
        </Text>
        <View>
          <Option
            leftThumbnail={require('../../../assets/wallet/transfer_to.png')}
            title="Deposit to Zelto"
            subTitle="Add funds from a connected account to your Zelto account."
            onPress={deposit}
          />
          <Option
            leftThumbnail={require('../../../assets/wallet/transfer_from.png')}
            title="Withdraw from Zelto"
            subTitle="Transfer money from Zelto to one of your connected accounts."
            onPress={onWithdraw}
          />
        </View>
        <TransferLimits isKycVerified={!!isKycVerified} {...deposits} />
        <RecentTransfers />
      </SmartScroll>
      <CashBalanceTermsAndConditionsModal
        isTermsAndConditionsModalOpen={isTermsOpen}
        closeTermsAndConditionsModal={closeTerms}
        onTermsAccepted={onCashBalanceTermsAndConditionsAccepted}
      />
    </Page>
  );
}

/**
 * Callers choose only the texts, the picture and the press, so both rows keep the same arrow,
 * spacing and divider. It can stand below the page that uses it, since it is read only when that
 * page renders.
 */
const Option = (row: Pick<ListItemAdvanceProps, 'leftThumbnail' | 'title' | 'subTitle' | 'onPress'>) => (
  <>
    <ListItemAdvance
      {...row}
      subTitleEllipsizeMode={false}
      leftThumbnailStyle={styles.picture}
      containerStyle={styles.option}
      rightElementContainer={styles.arrow}
      rightElement={
        <Icon type="Zelto" name="ChevronRight" size={14} color={colors.quarla.functional.black_100} />
      }
    />
    <RuleDivider size="sm" />
  </>
);

/**
 * The content already pads the sides, so the bar adds none of its own. At the top it pads nothing,
 * because the safe area comes first there.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: size.fixed.regular, padding: size.fixed.regular, paddingTop: 0 },
  bar: { paddingHorizontal: 0 },
  balance: { alignItems: 'center' },
  picture: { width: 40, height: 40 },
  option: { paddingVertical: size.fixed.small },
  arrow: { marginLeft: size.fixed.extraSmall },
});
