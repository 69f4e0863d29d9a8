/*
 * Draws one in-app alert as a card that slides in from above the screen, and reports back through
 * onSeen and onDismiss. Each way of closing it ends in dismiss, which tells the caller and then
 * dispatches dismissAlert for the id. That id also marks where one alert ends and the next begins,
 * so the timer and the seen report start over with it. While isTransparent is set the card stays
 * mounted but is hidden, silent and without buttons.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { resolveAlertButtonOnPress } from '@/api/alertButtons';
import { useIsAppActive } from '@/hooks/app/useIsAppActive';
import type { AlertButton, InAppAlert } from '@/store/records/alerts';
import { dismissAlert } from '@/store/slices/alerts';
import { store } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { IS_IOS } from '@/utils/device';
import { RoundedButton } from '../buttons/RoundedButton';
import { Icon } from '../icons/Icon';
import { innerActions } from '../lists/innerAction';
import { useHasNotch, useInsets } from '../modals/insets';
import { warningRef } from '../primitives/headings';
import { LiveRegion } from '../primitives/LiveRegion';
import { platformShadow } from '../primitives/platformShadow';
import { Text } from '../primitives/Text';
import { Touchable } from '../primitives/Touchable';
import { alertLevelColors } from './alertLevelColors';
import { BannerLayer } from './BannerLayer';
import { useTouchElsewhere } from './touches';

export { NotificationButtonDestinationType } from '@/constants/appEnums';

export interface AlertProps extends InAppAlert {
  id: string;
}

/** Until the card has been measured. */
const SLIDE_FROM = 200;

const CLOSE_SIZE = 24;

/**
 * The banner at the top of the screen. It closes itself, unless told not to. So does a touch anywhere else, which also
 * does what it was meant for.
 */
export function Alert({
  id,
  level = 'info',
  icon,
  title,
  message,
  onPress,
  onSeen,
  onDismiss,
  autoDismiss = true,
  manualDismiss = true,
  duration = 5000,
  buttons,
  isTransparent = false,
}: AlertProps) {
  const { top } = useInsets();
  const hasNotch = useHasNotch();
  // On iOS the margin is fixed, 66 with a notch and 12 without. Elsewhere it grows with the inset,
  // so a top of 24 gives 36.
  const marginTop = IS_IOS ? (hasNotch ? 66 : 12) : top + 12;

  // byUser is true for the closing mark, a touch elsewhere and the accessibility escape, and false
  // when the time runs out or a button was pressed. onDismiss is called before the store is told.
  const dismiss = (byUser: boolean) => {
    onDismiss?.(byUser);
    store.dispatch(dismissAlert(id));
  };
  const dismissByUser = () => dismiss(true);

  // Only another alert starts the time anew, not another drawing of this one. What came while the member was in another app
  // waits for them.
  const isAppActive = useIsAppActive();
  const runOut = useEffectEvent(() => dismiss(false));
  // Leaving the app clears the timer, and coming back starts the full duration again: after 3 of 5
  // seconds the member still gets 5000 ms. A changed duration or autoDismiss under the same id
  // counts only when this effect next runs.
  useEffect(() => {
    if (!autoDismiss || !isAppActive) return;
    const timer = setTimeout(runOut, duration);
    return () => clearTimeout(timer);
  }, [id, isAppActive]);

  const noteSeen = useEffectEvent(() => onSeen?.());
  // Runs again on each return to the app and when a transparent alert becomes visible, so onSeen
  // can be called more than once for one id.
  useEffect(() => {
    if (isAppActive && !isTransparent) noteSeen();
  }, [id, isAppActive, isTransparent]);

  // The button's action runs before the alert is dismissed, so an action that throws at once
  // leaves the banner open.
  const press = (button: AlertButton) => {
    resolveAlertButtonOnPress(button.onPress, button.destination)();
    dismiss(false);
  };

  // A browser would give touches to the buttons of an unseen banner.
  const shownButtons = isTransparent ? [] : (buttons ?? []);
  // One list serves the drawn buttons and, when the whole body can be pressed, the inner actions
  // of that body. The label doubles as the React key, so the texts within one alert must differ.
  const actions = shownButtons.map((button) => ({ label: button.text, onPress: () => press(button) }));

  const elsewhere = useTouchElsewhere(dismissByUser);
  const openness = useSharedValue(0);
  const height = useSharedValue(SLIDE_FROM);
  // Runs once per mount: an alert that takes over the same mounted banner does not slide in again.
  useEffect(() => {
    openness.set(withTiming(1, { duration: 300, easing: Easing.out(Easing.cubic) }));
  }, []);
  // The card starts its own height plus the margin above its place. With a height of 200 and a
  // margin of 12 it begins at -212, is at -106 when openness is 0.5 and rests at 0, where a newly
  // measured height no longer moves it.
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: (openness.get() - 1) * (height.get() + marginTop) }],
  }));

  return (
    <BannerLayer>
      <LiveRegion
        isUrgent
        says={isTransparent ? undefined : [title, message].filter(Boolean).join('. ')}
        occasion={id}
        style={styles.banner}
      >
        <Animated.View
          {...elsewhere}
          role="alert"
          // What nobody sees is not read out either: the request may still succeed.
          aria-hidden={isTransparent}
          onAccessibilityEscape={dismissByUser}
          onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
          style={[
            styles.card,
            styles.shadow,
            {
              marginTop,
              backgroundColor: alertLevelColors[level] ?? alertLevelColors.info,
            },
            isTransparent && styles.unseen,
            slide,
          ]}
        >
          <Touchable
            keepsTouches
            {...(onPress && innerActions(actions))}
            onPress={onPress}
            style={styles.body}
          >
            {icon && <View style={styles.icon}>{icon}</View>}
            <View style={styles.texts}>
              <View
                key={id}
                ref={autoDismiss || isTransparent ? undefined : warningRef}
                // Heard as one. Where all of it can be pressed, the button is what is heard.
                accessible={!onPress}
              >
                {!!title && <Text style={typo.caption1}>{title}</Text>}
                {!!message && <Text style={[typo.caption2, !!title && styles.underTitle]}>{message}</Text>}
              </View>
              {actions.length > 0 && (
                <View style={styles.buttons}>
                  {actions.map((action) => (
                    <RoundedButton
                      key={action.label}
                      size="button4"
                      presentation="heavy"
                      buttonText={action.label}
                      onPress={action.onPress}
                    />
                  ))}
                </View>
              )}
            </View>
          </Touchable>
          {manualDismiss && (
            <Icon
              type="AntDesign"
              name="close"
              size={CLOSE_SIZE}
              color={colors.quarla.functional.black_100}
              containerStyle={styles.close}
              aria-label="Close"
              onPress={dismissByUser}
            />
          )}
        </Animated.View>
      </LiveRegion>
    </BannerLayer>
  );
}

const styles = StyleSheet.create({
  banner: { pointerEvents: 'box-none' },
  // What nobody sees is in nobody's way.
  unseen: { opacity: 0, pointerEvents: 'none' },
  shadow: platformShadow({ y: 4, radius: 12, elevation: 6 }),
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    marginHorizontal: size.fixed.extraSmall,
    padding: 16,
    borderRadius: 15,
  },
  body: { flex: 1, flexDirection: 'row', alignItems: 'flex-start' },
  icon: { marginRight: 8 },
  // A single line stands beside the middle of the closing mark.
  texts: { flex: 1, justifyContent: 'center', minHeight: CLOSE_SIZE },
  underTitle: { marginTop: 4 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 5, marginTop: 9 },
  close: { marginLeft: 8 },
});
