/*
 * Ends an identity check with one of two messages: thanks for verifying, or thanks for submitting
 * with the review steps still to come. The route's parameters decide both the message and where
 * the button leads. On leaving, the member's record is refreshed first and the next page opened
 * afterwards. When the check belongs to the five dollar challenge, opening the page also reports
 * that step, and a celebration plays over it.
 */
import { useEffect } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { MainButton } from '@/components/buttons/MainButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { CelebrationAnimation } from '@/components/overlays/CelebrationAnimation';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { plainPage } from '@/components/page/plainPage';
import { Text } from '@/components/primitives/Text';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { areUnfinished } from '@/hooks/app/useUnfinished';
import { useReportStep } from '@/hooks/challenges/useReportStep';
import { loadFundingSources } from '@/hooks/funding/loadFundingSources';
import { useRunning } from '@/hooks/generic/useRunning';
import { getAndUpdateUserToRedux } from '@/hooks/session/loadMember';
import type { IdentityFlow } from '@/hooks/verification/identityFlow';
import { NavigationService } from '@/navigation/NavigationService';
import type { RootState } from '@/store/store';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { soon } from '@/utils/within';
import { ReviewSteps } from './ReviewSteps';

export interface VerifyCIPCompletionParams extends IdentityFlow {
  /** Without it a person still looks at what was submitted. */
  statusType?: 'SUCCESS';
}

/** The new standing takes a moment to reach the member's challenges. */
const CHALLENGES_AFTER_MS = 2000;

/**
 * Each require needs its own literal path for the bundler, so the choice between the pictures is
 * made on the loaded sources and not by building a file name.
 */
const pictures = {
  verified: require('../../../assets/images/quarla/CIPVerify/ZeltoDoveFull.png') as ImageSourcePropType,
  submitted: require('../../../assets/images/quarla/CIPVerify/PaperAirplane-01.png') as ImageSourcePropType,
};

/** Thanks the member at the end of an identity check. */
export function VerifyCIPCompletion() {
  const navigation = useNavigation();
  // Opened without parameters, the page shows the "submitted" message, and the button leads to the
  // Pay tab unless an unfinished page is open.
  const { statusType, fiveDollarChallenge, goHome, goBack } = useRoute<'VerifyCIPCompletion'>().params ?? {};
  const emailAddress = useSelector(({ user }: RootState) => user.user.emailAddress);
  const [isLeaving, run] = useRunning();
  // Called on every render, as hooks must be; the condition sits inside its effect.
  useSetUpStep(!!fiveDollarChallenge);
  const isVerified = statusType === 'SUCCESS';

  // The funding sources are loaded only when `goBack` is set. Otherwise Promise.all receives a
  // plain falsy value, which counts as already done, and only the member's record is waited for.
  async function leave() {
    // A bank may need no card behind it any more.
    await soon(Promise.all([getAndUpdateUserToRedux(), goBack && loadFundingSources()]));
    // The first match wins, so the order is the rule: the challenge, then going back, then home,
    // then the Pay tab. With both `goBack` and `goHome` set, the member goes back and never
    // reaches the home branch. The open pages are looked up after the wait, so they are those at
    // the moment of leaving.
    if (fiveDollarChallenge) void NavigationService.navigate('ChallengeDetailPage');
    // The tabs lie beneath everything: a purchase, for instance, would end there.
    else if (goBack || areUnfinished(NavigationService.openPages())) navigation.goBack();
    else if (goHome) void NavigationService.navigate('TabHome', { screen: 'HomePage' });
    else void NavigationService.navigate('TabPay');
  }
  // Shared by both footer buttons, of which one is drawn, so they show the same loading state and
  // leave in the same way.
  const button = { loading: isLeaving, onPress: () => void run(leave) };

  return (
    <PageSafeArea style={plainPage.page}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <Image
          aria-hidden
          resizeMode="contain"
          source={isVerified ? pictures.verified : pictures.submitted}
          style={isVerified ? styles.dove : styles.plane}
        />
        <Text center accessibilityRole="header" style={typo.h2}>
          {isVerified ? 'Thanks for verifying' : 'Thanks for submitting'}
        </Text>
        {isVerified ? (
          <Text center style={typo.p3}>
            Your account has been taken to the max. Enjoy increased spend limits, cash deposits and more.
          </Text>
        ) : (
          <ReviewSteps emailAddress={emailAddress} />
        )}
      </ScrollView>
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        {fiveDollarChallenge ? (
          <View style={styles.centred}>
            <RoundedButton size="button2" presentation="heavy" buttonText="Back to challenge" {...button} />
          </View>
        ) : (
          <MainButton theme="multi2" buttonText="Got it" {...button} />
        )}
      </SafeAreaView>
      {fiveDollarChallenge && <CelebrationAnimation />}
    </PageSafeArea>
  );
}

/** The identity check is a step of the account set-up. */
function useSetUpStep(isPartOfSetUp: boolean) {
  const reportStep = useReportStep();
  // The empty dependency list sends the report when the page opens, not when the button is
  // pressed, so a member who closes the app here has still had the step reported. A later change
  // of the flag would go unnoticed.
  useEffect(() => {
    if (isPartOfSetUp) void reportStep('KYC_COMPLETE', CHALLENGES_AFTER_MS);
  }, []);
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: size.fixed.regular,
    padding: size.fixed.regular,
  },
  dove: { alignSelf: 'center', width: 300, height: 240, maxWidth: '100%' },
  plane: { alignSelf: 'center', width: 300, height: 300, maxWidth: '100%', left: -20 },
  footer: { padding: size.fixed.regular },
  centred: { alignItems: 'center' },
});
