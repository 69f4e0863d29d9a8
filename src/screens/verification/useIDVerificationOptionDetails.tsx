/*
 * Pairs the figures of the spending budget with a ready-made block about the identity check. The
 * hook computes the budget from what was spent and hands its total limit to the block, which looks
 * up title, message, colour and icon in a table keyed by the document status. Only an unverified
 * member can press the row, and where that leads depends on whether the store says proof is still
 * owed.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Divider } from '@/components/dividers/Divider';
import { Icon, type IconProps } from '@/components/icons/Icon';
import { Row } from '@/components/lists/Row';
import { PageContainer } from '@/components/page/PageContainer';
import { Text } from '@/components/primitives/Text';
import { prependIconToTitle } from '@/components/verification/prependIconToTitle';
import { useNavigation } from '@/hooks/app/navigationHooks';
import type { DocumentStatus } from '@/hooks/verification/documentStatus';
import { openDocumentCheck } from '@/hooks/verification/identityFlow';
import { spendingBudget } from '@/hooks/verification/spendingBudget';
import { owesProof } from '@/store/records/member';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { SupportLine } from './SupportLine';

interface StatusTexts {
  title: string;
  /**
   * Gets the limit already formatted as currency. A text that doesn't mention it, as for PENDING
   * and FAILED, simply ignores the argument.
   */
  message: (limit: string) => string;
  color: string;
  icon?: IconProps;
}

const chevron: IconProps = { type: 'Feather', name: 'chevron-right' };

/**
 * Being a full Record, this table makes the compiler ask for texts as soon as DocumentStatus gains
 * a value.
 */
const statuses: Record<DocumentStatus, StatusTexts> = {
  VERIFIED: {
    title: 'Your Identity Is Verified',
    message: (limit) => `You can spend up to ${limit} total per day.`,
    color: colors.green_100,
    icon: { type: 'AntDesign', size: 20, color: colors.green_100 },
  },
  UNVERIFIED: {
    title: 'Verify Your Identity',
    message: (limit) =>
      `After you spend more than ${limit} per month, you're required to verify your identity.`,
    color: colors.orange_100,
    icon: chevron,
  },
  PENDING: {
    title: 'Your ID Is Being Reviewed',
    message: () => 'Our safety team will approve your ID within 1 business day.',
    color: colors.orange_100,
  },
  FAILED: {
    title: 'Unable To Verify Your Identity',
    message: () => 'Our safety team was unable to approve your ID. Please contact support for more details.',
    color: colors.red_100,
  },
};

/** The account's spending budget, and the block that tells how far the identity check has come. */
export function useIDVerificationOptionDetails(spent: Parameters<typeof spendingBudget>[0]) {
  const budget = spendingBudget(spent);
  const { userIDVerificationStatus: status } = spent;
  return {
    ...budget,
    // A function that returns an element, to be called while rendering. IdentityStatus uses hooks
    // of its own, and as an element it keeps them apart from those of the calling component.
    showIDVerificationStatusAndMsg: () => <IdentityStatus status={status} limit={budget.totalBudgetLimit} />,
  };
}

function IdentityStatus({ status, limit }: { status: DocumentStatus; limit: number }) {
  const navigation = useNavigation();
  const { title, message, color, icon } = statuses[status];
  /** Digits can have proven who they are, and an ID is all that is missing. */
  const needsIdAlone = useSelector(({ user }: RootState) => !owesProof(user.user));
  function verify() {
    // Returning here matters: a member who owes no more proof goes straight to the document check
    // and must not be sent through the digits page as well. Everyone else starts at VerifyCIPEntry
    // with the legal address, and PrivacyAndSecurity as the page to return to.
    if (needsIdAlone) return openDocumentCheck({ goBack: true });
    navigation.navigate('VerifyCIPEntry', {
      returnRoute: { route: 'PrivacyAndSecurity', params: {} },
      addressDetails: { type: 'LEGAL' },
    });
  }

  return (
    <PageContainer resetHorizontal>
      <Text style={typo.title4}>{prependIconToTitle(title, color)}</Text>
      <Row
        onPress={status === 'UNVERIFIED' ? verify : undefined}
        containerStyle={styles.message}
        right={icon && <Icon {...icon} />}
      >
        <Text style={styles.dimmed}>{message(formatCurrency(limit))}</Text>
      </Row>
      <Divider />
      <SupportLine />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  message: { gap: size.fixed.small },
  dimmed: { ...typo.p3, color: colors.secondaryText },
});
