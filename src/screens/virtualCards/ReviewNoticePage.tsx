import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { intercom } from '@/api/helpCentre';
import { MainButton } from '@/components/buttons/MainButton';
import { Icon } from '@/components/icons/Icon';
import { icons } from '@/components/icons/icons';
import { linkBankImages } from '@/components/images/linkBank';
import { PageFooter } from '@/components/page/PageFooter';
import { PlainPage } from '@/components/page/PlainPage';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { VirtualCardReviewType } from '@/constants/appEnums';
import { useCloseIf } from '@/hooks/app/useCloseIf';
import { useOnReturn } from '@/hooks/app/useOnReturn';
import { getAndUpdateUserToRedux } from '@/hooks/session/loadMember';
import type { CardDetails } from '@/hooks/virtualCards/cardRoutes';
import { isHalted, isProven, owesDocuments, type User } from '@/store/records/member';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { reviewTypesMapper } from './reviewTexts';

type Props = Pick<CardDetails, 'reviewAction' | 'spendLimitType'> & { reviewType: VirtualCardReviewType };

const { LOCKED_ACCOUNT, IN_REVIEW, IDENTITY_VERIFICATION, CIP_VERIFICATION } = VirtualCardReviewType;

/** Whether a notice about the member's own standing still holds. */
const holdsFor: Partial<Record<VirtualCardReviewType, (member: User) => boolean>> = {
  [LOCKED_ACCOUNT]: isHalted,
  [IN_REVIEW]: isHalted,
  [IDENTITY_VERIFICATION]: owesDocuments,
  [CIP_VERIFICATION]: (member) => !isProven(member),
};

/** Why a member cannot go on with one-time cards, and what mends it. */
export function ReviewNoticePage({ reviewType, reviewAction, spendLimitType }: Props) {
  const emailAddress = useSelector(({ user }: RootState) => user.user.emailAddress);
  const stillHolds = holdsFor[reviewType];
  const isSettled = useSelector(({ user }: RootState) => stillHolds?.(user.user) === false);
  const copy = reviewTypesMapper(reviewType, { spendLimitType, emailAddress });
  // Only support can help whoever owes something.
  const action = reviewType === LOCKED_ACCOUNT ? intercom.showMessenger : reviewAction;
  // The account may have been approved meanwhile.
  useOnReturn(() => stillHolds && void getAndUpdateUserToRedux());
  // Whoever has done what it asks for must not come back to it.
  const isUsable = !!copy && !isSettled && (!copy.actionButtonText || typeof action === 'function');
  // A restored history keeps the page and loses what its button did.
  useCloseIf(!isUsable);
  if (!isUsable) return null;
  return (
    <PlainPage hasHelp>
      <View style={styles.body}>
        <Image source={linkBankImages.Flying1TimeCardMC} resizeMode="contain" style={styles.picture} />
        {copy.icon && (
          <View style={styles.label}>
            {copy.icon.name === 'timer' ? (
              <icons.expressiveIcons.Timer width={12} height={12} color={black_100} />
            ) : (
              <Icon type="MaterialCommunityIcons" name={copy.icon.name} size={20} />
            )}
            <Text style={typo.title6}>{copy.icon.text}</Text>
          </View>
        )}
        {!!copy.title && (
          <Text center accessibilityRole="header" style={typo.h6}>
            {copy.title}
          </Text>
        )}
        <Text center style={styles.text}>
          {copy.text}
        </Text>
      </View>
      {!!copy.actionButtonText && (
        <PageFooter>
          <MainButton theme="multi2" buttonText={copy.actionButtonText} onPress={action} />
        </PageFooter>
      )}
    </PlainPage>
  );
}

const { black_100, black_500 } = colors.quarla.functional;

const styles = StyleSheet.create({
  body: { ...layout.center, flex: 1, gap: size.fixed.small, padding: size.fixed.regular },
  picture: { width: 180, height: 180 },
  label: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: 6,
    paddingVertical: 6,
    paddingHorizontal: size.fixed.small,
    borderRadius: 20,
    backgroundColor: black_500,
  },
  text: { ...typo.p2, color: colors.secondaryText },
});
