/*
 * Draws an alert from its route's params: an icon, title and message, then the alert's buttons and
 * a dismiss button below them. The page is a route in the navigator, so closing it means going
 * back. A button with a screen destination closes the page before its action runs, a button
 * without one leaves it open, and the dismiss button tells the caller and then closes it.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { resolveAlertButtonOnPress } from '@/api/alertButtons';
import { NotificationButtonDestinationType, type ZeltoNotificationLevel } from '@/constants/appEnums';
import type { AlertButton } from '@/store/records/alerts';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import { RoundedButton } from '../buttons/RoundedButton';
import { PageHeader } from '../headers/PageHeader';
import { icons } from '../icons/icons';
import { Page } from '../page/Page';
import { PageContainer } from '../page/PageContainer';
import { PageSafeArea } from '../page/PageSafeArea';

export interface FullScreenAlertParams {
  level?: ZeltoNotificationLevel;
  title?: string;
  message?: string;
  buttons?: AlertButton[];
  /**
   * Replaced by 'Dismiss' only when undefined; an empty string is used as it is.
   */
  dismissText?: string;
  /**
   * Called for the dismiss button only; pressing one of the alert's own buttons does not call it
   * from here.
   */
  onDismiss?: () => void;
}

const { black_100, black_150, red } = colors.quarla.functional;

/** An alert that needs a page of its own. */
export function FullScreenAlert() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<{ FullscreenAlert: FullScreenAlertParams | undefined }>>();
  // The route may be opened without params, and then the page still shows its dismiss button.
  const { title, message, buttons, dismissText = 'Dismiss', onDismiss } = params ?? {};

  const press = ({ onPress, destination }: AlertButton) => {
    // The page makes way for the screen that the button opens.
    if (destination?.type === NotificationButtonDestinationType.SCREEN) navigation.goBack();
    // The resolver answers with a function, which is called at once. It has to run after goBack:
    // for the destination 'back', the first step removes this page and the second the one beneath
    // it.
    resolveAlertButtonOnPress(onPress, destination)();
  };
  // The callback runs while the page is still open; if it throws, the page does not go back.
  const dismiss = () => {
    onDismiss?.();
    navigation.goBack();
  };

  // Whether the buttons are an array is checked while drawing, as the type alone does not ensure
  // it for params from elsewhere. A button's text is also its key, so the texts within one alert
  // have to differ.
  return (
    <PageSafeArea>
      <Page>
        <ScrollView contentContainerStyle={styles.fill}>
          <PageContainer resetTop style={styles.fill}>
            <View style={styles.icon}>
              <icons.status.AlertFilled width={40} height={40} color={black_100} />
            </View>
            <PageHeader
              isHeaderNavigationHidden
              escapeSafeArea
              resetHorizontalSpacing
              resetTop
              title={title}
              titleStyle={[typo.h3, styles.text]}
              titleContainerStyle={styles.title}
              subTitle={message}
              subTitleStyle={[typo.p4, styles.text, styles.message]}
              subTitleContainerStyle={styles.underTitle}
            />
            <View style={styles.buttons}>
              {Array.isArray(buttons) &&
                buttons.map((button: AlertButton) => (
                  <RoundedButton
                    key={button.text}
                    isFullWidth
                    size="button1"
                    presentation="dynamic"
                    backgroundColor={red}
                    buttonText={button.text}
                    onPress={() => press(button)}
                  />
                ))}
              <RoundedButton
                isFullWidth
                size="button3"
                presentation="none"
                textColor={black_150}
                buttonText={dismissText}
                onPress={dismiss}
              />
            </View>
          </PageContainer>
        </ScrollView>
      </Page>
    </PageSafeArea>
  );
}

/**
 * The growing containers let a short alert fill the screen, which leaves room for flex-end to push
 * the buttons to the bottom; a longer one scrolls instead.
 */
const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  icon: { marginTop: 130, alignItems: 'flex-start' },
  title: { marginTop: 13, marginBottom: 0 },
  text: { color: black_100 },
  underTitle: { marginTop: 7 },
  message: { lineHeight: 25 },
  buttons: { flexGrow: 1, justifyContent: 'flex-end', gap: 10, paddingBottom: 15 },
});
