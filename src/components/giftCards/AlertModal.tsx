/*
 * Shows a declined purchase as a sheet that slides in from the top for as long as an alert is
 * passed in. The sheet keeps no open flag of its own: its Close and dismiss buttons, like
 * Android's back button, call `removeDeclineAlert`, and it slides away once the `alert` prop is
 * gone. The wrapper remembers the props that came with the latest alert, so the inner page still
 * has its text and buttons during that slide.
 */
import { useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { removeDeclineAlert } from '@/api/declineAlerts';
import { intercom } from '@/api/helpCentre';
import type { DeclineAlert } from '@/store/records/alerts';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { Thumbnail } from '../avatars/Thumbnail';
import { CircleButton } from '../buttons/CircleButton';
import { RoundedButton } from '../buttons/RoundedButton';
import { NavBarTop } from '../headers/NavBarTop';
import { icons } from '../icons/icons';
import { legacyImages } from '../legacyImages';
import { useInsets } from '../modals/insets';
import { SlidingModal } from '../modals/SlidingModal';
import { Text } from '../primitives/Text';

interface AlertModalProps {
  alert?: DeclineAlert | null;
  actions?: {
    /** Runs once the sheet has been dismissed. */
    action?: () => void;
    actionButtonText?: string;
    /**
     * Reads "Dismiss" when left out.
     */
    dismissButtonText?: string;
  } | null;
  merchantLogo?: string | null;
  /** Takes the place of "{merchant}". */
  merchantName?: string | null;
}

/** Tells why a purchase was declined, and what the member can do about it. */
export function AlertModal(props: AlertModalProps) {
  // What slides away still has to say something.
  const [last, setLast] = useState(props);
  // Setting state while rendering makes React render again at once. Comparing alerts by identity
  // ends that loop: the second pass finds the same object in `last`. A null alert is never stored,
  // so `last` still holds the previous one when the sheet closes.
  if (props.alert && props.alert !== last.alert) setLast(props);
  // While an alert is up the live props win, so a merchant name that arrives later still shows.
  // Afterwards the remembered set is used as a whole, never a mix of the two.
  const { alert, ...rest } = props.alert ? props : last;
  return (
    <SlidingModal
      hasClose
      edge="top"
      isVisible={!!props.alert}
      backdropOpacity={0}
      onBackButtonPress={removeDeclineAlert}
      aria-label={alert?.title ?? ''}
    >
      <Ground name="light">{alert && <Decline {...rest} alert={alert} />}</Ground>
    </SlidingModal>
  );
}

function Decline({ alert, actions, merchantLogo, merchantName }: AlertModalProps & { alert: DeclineAlert }) {
  const { height } = useWindowDimensions();
  const { top, bottom } = useInsets();
  // `actions` may be null, hence the empty object. Without an `action` its button is not drawn,
  // and `actionButtonText` goes unused.
  const { action, actionButtonText, dismissButtonText = 'Dismiss' } = actions ?? {};

  function act() {
    // Removal comes first, so the alert is already being taken away when the action opens
    // something else.
    removeDeclineAlert();
    action?.();
  }

  // The placeholder is replaced along with the space after it, so a missing name leaves no double
  // gap: "Your {merchant} card" becomes "Your card". Just the first occurrence is replaced. The
  // page takes the full window height and pads itself by the insets.
  return (
    <View style={[styles.page, { height, paddingTop: top, paddingBottom: size.fixed.regular + bottom }]}>
      <NavBarTop
        alignment="center"
        accessoryLeft={
          <RoundedButton
            size="button3"
            presentation="subtle"
            buttonText="Help"
            onPress={() => void intercom.showMessenger()}
          />
        }
        accessoryRight={
          <CircleButton hasBackground accessibilityLabel="Close" onPress={removeDeclineAlert}>
            <icons.navigation.Close width={12} height={12} color={colors.quarla.functional.black_100} />
          </CircleButton>
        }
      />
      <View style={styles.details}>
        <View>
          <Thumbnail uri={merchantLogo} size={50} style={styles.logo} />
          <Image aria-hidden source={legacyImages.iconAlertCircle} style={styles.mark} />
        </View>
        <Text accessibilityRole="header" style={typo.h3}>
          {alert.title}
        </Text>
        <Text style={typo.p3}>
          {alert.message?.replace('{merchant} ', merchantName ? `${merchantName} ` : '')}
        </Text>
      </View>
      <View style={styles.buttons}>
        {action && (
          <RoundedButton
            isFullWidth
            size="button1"
            presentation="heavy"
            buttonText={actionButtonText}
            onPress={act}
          />
        )}
        <RoundedButton
          isFullWidth
          size="button1"
          presentation="subtle"
          buttonText={dismissButtonText}
          onPress={removeDeclineAlert}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  details: {
    flex: 1,
    alignItems: 'flex-start',
    gap: size.fixed.medium,
    paddingTop: size.fixed.regular,
    paddingHorizontal: size.fixed.regular,
  },
  logo: { borderWidth: 1, borderColor: colors.white },
  mark: { position: 'absolute', right: -4, bottom: -4, width: 18, height: 18 },
  buttons: { gap: size.fixed.small, paddingHorizontal: size.fixed.regular },
});
