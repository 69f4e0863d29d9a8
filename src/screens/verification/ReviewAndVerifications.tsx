/*
 * Shows one of two faces, chosen by the member's trust status in the store: a list of steps to
 * take, or a notice that the account is in review. The steps come from useGetPendingUserActions,
 * while the status arrives through the store, so a refresh has to ask for both. Coming back to the
 * page, pulling it down and the retry buttons all run that same refresh. Once the stored status
 * turns to PASS, the page closes itself and leads on to LimitsAndVerifications, but only while it
 * has the focus.
 */
import { useCallback, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { HeaderNavigation } from '@/components/headers/HeaderNavigation';
import { Icon } from '@/components/icons/Icon';
import { Label } from '@/components/labels/Label';
import { MenuButtonItem } from '@/components/lists/MenuButtonItem';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { plainPage } from '@/components/page/plainPage';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { replayPrivate } from '@/components/replayPrivacy';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { TrustStatus } from '@/constants/appEnums';
import { useFocusEffect, useNavigation } from '@/hooks/app/navigationHooks';
import { useOnReturn } from '@/hooks/app/useOnReturn';
import { getAndUpdateUserToRedux } from '@/hooks/session/loadMember';
import { useGetPendingUserActions } from '@/hooks/verification/useGetPendingUserActions';
import type { StepBadge } from '@/hooks/verification/verificationSteps';
import { NavigationService } from '@/navigation/NavigationService';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const { yellow, green } = colors.quarla.functional;

const required =
  "It looks like we need a little bit of help from you to get your account back up to speed. Once you've completed the following steps, we'll review them and get your account back up and running in no time.";

/** Nobody is promised steps that are not there. */
const nothingToDo =
  'Your account needs another look, and there is no step for you to take here. Please contact us: we’ll tell you what is missing, or get your account back up and running.';

const inReview = (emailAddress?: string | null) =>
  `Our safety team is reviewing your account and will update your status within 1-3 business days. Once review is complete, you’ll receive an email${emailAddress ? ` at ${emailAddress}` : '.'}`;

/** Tells a member whose account is not in good standing what the safety team is doing, or waits for. */
export function ReviewAndVerifications() {
  const navigation = useNavigation();
  // The status is read from the store and never kept in local state, so an update by any part of
  // the app switches the page over without further work here.
  const { trustStatus, emailAddress } = useSelector(({ user }: RootState) => user.user);
  // An empty list is not taken to mean that there is nothing to do. The text and the support
  // button follow `hasNoStep`, and the retry block follows `hasFailed`, so a list that failed to
  // load can be told apart from one that has no steps.
  const { isLoading, hasFailed, hasNoStep, pendingVerificationActions, refetchPendingUserActions } =
    useGetPendingUserActions();
  // Every status other than PENDING_DOCUMENTS gets the "IN REVIEW" face, and a status added later
  // would land there too. On that face the loading, failed and no-step flags change nothing on
  // screen, because each use of them is tied to this constant.
  const isVerificationRequired = trustStatus === TrustStatus.PENDING_DOCUMENTS;

  // Starts both requests side by side and waits for neither. The member's record decides which
  // face is shown, the pending actions fill the step list. The empty catch keeps a rejected
  // refetch from surfacing as an unhandled rejection.
  function refresh() {
    void getAndUpdateUserToRedux();
    // Its hook logs a failure.
    refetchPendingUserActions().catch(() => {});
  }
  // A step opened from here may change both the status and the list, so both are asked for again
  // when the member returns.
  useOnReturn(refresh);

  // The review may have ended since the phone last heard of it.
  const isApproved = trustStatus === TrustStatus.PASS;
  // As an effect event this sees the current `navigation` without being a dependency of the focus
  // callback. Going back comes first, so that this page is gone from the stack and the back button
  // on LimitsAndVerifications does not lead to it again.
  const leadOn = useEffectEvent(() => {
    navigation.goBack();
    void NavigationService.navigate('LimitsAndVerifications');
  });
  // useCallback keeps the effect identical between renders; a new function each time would make it
  // run after every render. It changes only with `isApproved`: approval that arrives while the
  // page is in front leads on at once, and approval that arrives while another page covers it
  // waits for the focus. Without that wait, goBack could close the page on top instead.
  useFocusEffect(
    useCallback(() => {
      if (isApproved) leadOn();
    }, [isApproved]),
  );

  return (
    <PageSafeArea style={plainPage.page}>
      <View style={styles.header}>
        <HeaderNavigation isGoBack hasHelp hasFiveDollar={false} drawer={false} />
      </View>
      <ScrollView
        refreshControl={<PullToRefresh refreshing={false} onRefresh={() => refresh()} />}
        contentContainerStyle={styles.content}
      >
        <Loader loading={isVerificationRequired && isLoading} onRetry={() => refresh()}>
          <Text accessibilityRole="header" style={typo.h3}>
            Review & Verifications
          </Text>
          <View style={[styles.pill, { backgroundColor: isVerificationRequired ? yellow : green }]}>
            <Text style={typo.h9}>{isVerificationRequired ? 'VERIFICATION REQUIRED' : 'IN REVIEW'}</Text>
          </View>
          <RuleDivider size="sm" />
          <View {...replayPrivate}>
            <Text style={styles.description}>
              {isVerificationRequired ? (hasNoStep ? nothingToDo : required) : inReview(emailAddress)}
            </Text>
          </View>
          <RuleDivider size="sm" />
          {isVerificationRequired && hasNoStep && (
            <RoundedButton
              isFullWidth
              theme="multi2"
              size="button1"
              buttonText="Contact support"
              onPress={() => navigation.navigate('Support')}
            />
          )}
          {isVerificationRequired && hasFailed && <NotLoaded onRetry={() => refresh()} />}
          {isVerificationRequired && (
            <View>
              {pendingVerificationActions.map(({ optionKey, subtitle, rightElement, onPress }, index) => (
                <MenuButtonItem
                  key={optionKey}
                  borderBottom
                  title={`Step ${index + 1}`}
                  titleStyle={styles.stepTitle}
                  subtitle={subtitle}
                  subtitleStyle={styles.stepSubtitle}
                  rightElement={rightElement && <Badge {...rightElement} />}
                  showRightActionIcon={!rightElement}
                  onPress={onPress}
                />
              ))}
            </View>
          )}
        </Loader>
      </ScrollView>
    </PageSafeArea>
  );
}

/**
 * `hasBackground` only decides whether the text sits in a gradient label. The chevron is drawn
 * here because the list row switches off its own right icon as soon as a step has a badge; without
 * it such a row would show no arrow.
 */
const Badge = ({ text, color, hasBackground, showRightActionIcon }: StepBadge) => (
  <View style={styles.badge}>
    {hasBackground ? (
      <Label theme="multi2" presentation="horizontal-gradient">
        <Text numberOfLines={1} style={[typo.h8, { color }]}>
          {text}
        </Text>
      </Label>
    ) : (
      <Text numberOfLines={1} style={[typo.h8, { color }]}>
        {text}
      </Text>
    )}
    {showRightActionIcon && <Icon type="Feather" name="chevron-right" size={20} color={colors.black_100} />}
  </View>
);

const styles = StyleSheet.create({
  header: { paddingHorizontal: size.fixed.regular },
  content: { flexGrow: 1, gap: size.fixed.small, padding: size.fixed.regular },
  pill: {
    alignSelf: 'flex-start',
    paddingVertical: size.fixed.extraSmall,
    paddingHorizontal: size.fixed.small,
    borderRadius: 20,
  },
  description: { ...typo.p5, color: colors.quarla.functional.black_150 },
  stepTitle: { ...typo.t7, color: colors.black_300 },
  stepSubtitle: { ...typo.h9, color: colors.black_100 },
  badge: { ...layout.row.init, ...layout.row.vCenter, marginLeft: size.fixed.extraSmall },
});
