/*
 * Gives each kind of feedback its iOS and its Android form. The calls return at once and do not
 * report whether anything was felt; where iOS refuses, a plain vibration is tried.
 */
import {
  AndroidHaptics,
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  performAndroidHapticsAsync,
  selectionAsync,
} from 'expo-haptics';
import { Platform, Vibration } from 'react-native';
import type { Haptics } from './types';

/** On Android only the feedback of its own views follows the member's setting, so nothing vibrates in its place. */
function feel(ios: () => Promise<void>, android: AndroidHaptics, milliseconds: number) {
  // The iOS form arrives as a function so that it is called on iOS only.
  const felt = Platform.OS === 'ios' ? ios() : performAndroidHapticsAsync(android);
  // The rejection is caught on Android too, where the feedback is just left out; otherwise it
  // would surface as an unhandled rejection.
  felt.catch(() => {
    if (Platform.OS === 'ios') Vibration.vibrate(milliseconds);
  });
}

export const haptics: Haptics = {
  selection: () => feel(selectionAsync, AndroidHaptics.Virtual_Key, 10),
  heavyImpact: () => feel(() => impactAsync(ImpactFeedbackStyle.Heavy), AndroidHaptics.Long_Press, 40),
  success: () => feel(() => notificationAsync(NotificationFeedbackType.Success), AndroidHaptics.Confirm, 15),
  failure: () => feel(() => notificationAsync(NotificationFeedbackType.Error), AndroidHaptics.Reject, 60),
};
