/*
 * Asks for the permission to send notifications and reports the step as taken once it is there.
 * One value, whether the permission is granted, drives everything: the button at the bottom, the
 * pill below the text and the report. The button only starts the request; the report follows from
 * the change of that value, whichever way the permission came about.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { challengeImages } from '@/components/images/challenges';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useReportStep } from '@/hooks/challenges/useReportStep';
import { NotificationsUtils } from '@/hooks/notifications/notificationsUtils';
import { usePushGranted } from '@/hooks/notifications/usePushGranted';
import { layout } from '@/theme/layout';
import { DonePill } from './DonePill';
import { GenericFiveDollarChallengeLayout } from './GenericFiveDollarChallengeLayout';
import { GenericFiveDollarInformation } from './GenericFiveDollarInformation';
import { stepGradients } from './stepGradients';

/** The account set-up's step of allowing push messages. */
export function PushNotificationsPermission() {
  const navigation = useNavigation();
  const { isGranted, enableNotifications } = usePushGranted(() => NotificationsUtils.openSettings());
  const reportStep = useReportStep();
  // An effect event sees the latest `reportStep` without being a dependency, so a new function
  // from a later render does not make the effect report again.
  const complete = useEffectEvent(() => void reportStep('PUSH_NOTIFICATION'));

  // Runs on the first render too: a member who had granted the permission before opening the page
  // takes the step without pressing anything.
  useEffect(() => {
    if (isGranted) complete();
  }, [isGranted]);

  return (
    <GenericFiveDollarChallengeLayout
      stepNumber={4}
      theme="dual11"
      customGradient={stepGradients.notifications}
      bottomContent={
        isGranted ? (
          <View style={layout.center}>
            <RoundedButton
              size="button2"
              presentation="heavy"
              buttonText="Back to challenge"
              onPress={() => navigation.goBack()}
            />
          </View>
        ) : (
          <RoundedButton
            isFullWidth
            size="button1"
            presentation="heavy"
            buttonText="Enable notifications"
            onPress={() => void enableNotifications()}
          />
        )
      }
    >
      <GenericFiveDollarInformation
        image={challengeImages.HotelBell}
        title="Stay in the know"
        description="Turn on push notifications to stay on top of all things cashback. You can always update your preferences in advanced settings."
        extraContent={isGranted && <DonePill text="Notifications enabled" />}
      />
    </GenericFiveDollarChallengeLayout>
  );
}
