/*
 * Draws the PIN pad and leaves its logic to usePinPad, which returns the digits typed so far, the
 * handlers for the keys, the busy and error state and the texts. Keys call press and erase, the
 * hook's new state comes back as dots, spoken progress and covering layers, and the caller hears
 * of the outcome through the callbacks in its props. The exported Pin wraps PinPad and supplies
 * the services it needs, so the pad itself receives them as plain props.
 */
import { useContext } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ButtonClose } from '@/components/buttons/ButtonClose';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { useInsets } from '@/components/modals/insets';
import { Shield } from '@/components/modals/Shield';
import { Coverable } from '@/components/overlays/Cover';
import { PinLoader } from '@/components/panels/PinLoader';
import { Text } from '@/components/primitives/Text';
import { replayPrivate } from '@/components/replayPrivacy';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { hocify } from '@/hooks/generic/hocify';
import { useTypedAnnouncement } from '@/hooks/generic/useAnnouncement';
import { sensorPictures } from '@/hooks/security/sensorPictures';
import { pinAuth, provePin } from '@/hooks/security/usePinAuth';
import { getAndUpdateUserToRedux } from '@/hooks/session/loadMember';
import { useMFA } from '@/hooks/signIn/useMFA';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { LOWEST_WITH_PICTURES, size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { goToResetPin } from './forgotPin';
import { PinBadge } from './PinBadge';
import { PinKeypad } from './PinKeypad';
import { IsInPinModal } from './PinModal';
import { SimpleLoadingIndicator } from './SimpleLoadingIndicator';
import { PIN_LENGTH } from './usePinEntry';
import { type PinPadOptions, type PinPadServices, usePinPad } from './usePinPad';

export interface PinProps extends PinPadOptions {
  /** These two replace the pad's own texts. */
  title?: string;
  /**
   * An empty text counts as none here, and the pad's own text appears.
   */
  description?: string;
  /**
   * Stands beside the loader that takes the place of the dots while loading is set.
   */
  loadingText?: string;
  /** Covers the pad while the PIN is on its way. */
  showOnSuccessLoadingIndicator?: boolean;
  /**
   * Has an effect only with the check command, where it covers the pad with the notice of logging
   * out.
   */
  manyAttempts?: boolean;
  pinColor?: string;
  /**
   * The back bar has to be asked for with false, as it is left out by default. The closing mark
   * works the other way: it shows when there is an onCancel, unless hideX is set.
   */
  noBackButton?: boolean;
  hideX?: boolean;
  /** Where the pad reaches the screen's edge: it keeps clear of what the phone shows there, and its busy layer does not. */
  edges?: ('top' | 'bottom')[];
}

/** The 4-digit pad that stands before every movement of money. */
function PinPad(props: PinProps & PinPadServices) {
  // These defaults serve the drawing alone. usePinPad below gets the props as they were passed, so
  // an option left out is still undefined there.
  const {
    command,
    navigation,
    confirmPhone,
    onCancel,
    title,
    description,
    loading = false,
    loadingText,
    showOnSuccessLoadingIndicator = true,
    manyAttempts = false,
    pinColor = colors.black_100,
    noBackButton = true,
    hideX = false,
    edges = [],
  } = props;
  // Tells whether the pad stands inside PinModal, which the way to a reset has to know.
  const isInWindow = useContext(IsInPinModal);
  const resetPin = () => goToResetPin(navigation, confirmPhone, isInWindow);
  // Our resetPin comes after the spread, so it replaces one from the props, and the hook and the
  // button for a forgotten PIN take the same way.
  const { first, current, isTyped, press, erase, cancel, isBusy, errorText, offer, texts } = usePinPad({
    ...props,
    resetPin,
  });
  // The insets are always read but applied only for the edges named by the caller. In a modal that
  // names only the bottom, the top gets no extra room.
  const { top, bottom } = useInsets();
  // On a low screen the badge is left out, which leaves its room to the texts and the keys.
  const { height } = useWindowDimensions();
  // A check has one entry and gives the badge no step. Otherwise the step counts across both
  // entries: four digits in first and two in current make 6.
  const isCheck = command === 'check';
  // Tells how many digits are in, never which. The row of dots and the spoken announcement share
  // this text, so they cannot disagree.
  const progress = `${current.length} of ${PIN_LENGTH} digits entered`;
  useTypedAnnouncement(isTyped ? progress : undefined);

  // The three loading layers come last inside Coverable, after the header and the keys they are to
  // cover. The error layer is visible for as long as the hook's errorText is not empty.
  return (
    <View
      {...replayPrivate}
      style={[
        styles.pad,
        { paddingTop: edges.includes('top') ? top : 0, paddingBottom: edges.includes('bottom') ? bottom : 0 },
      ]}
    >
      <Coverable>
        <View style={[styles.header, { pointerEvents: isBusy ? 'none' : 'auto' }]}>
          {!noBackButton && <NavBarTop goBackAction={cancel} containerStyle={styles.bar} />}
          {offer.isOffered && (
            <RoundedButton
              size="button4"
              presentation="light"
              buttonText={`Enable ${offer.name}`}
              onPress={offer.accept}
            />
          )}
          {onCancel && !hideX && <ButtonClose size={25} onPress={cancel} style={styles.close} />}
        </View>

        <View style={styles.entry}>
          {height >= LOWEST_WITH_PICTURES && (
            <PinBadge
              step={isCheck ? undefined : first.length + current.length}
              picture={offer.isAccepted && offer.sensor ? sensorPictures[offer.sensor] : undefined}
            />
          )}
          <Text center accessibilityRole="header" style={styles.title}>
            {title || texts.title}
          </Text>
          <Text center style={styles.description}>
            {description || texts.description}
          </Text>
        </View>

        <View style={styles.dots}>
          {loading ? (
            <PinLoader loading text={loadingText} />
          ) : (
            <View
              accessible
              role="img"
              aria-label={progress}
              accessibilityLiveRegion="polite"
              style={styles.dotRow}
            >
              {Array.from({ length: PIN_LENGTH }, (_, place) => (
                <View
                  // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
                  key={place}
                  style={[styles.dot, place < current.length && { backgroundColor: pinColor }]}
                />
              ))}
            </View>
          )}
        </View>

        <PinKeypad onDigit={press} onErase={erase} onCancel={cancel} />
        <View style={styles.forgot}>
          {isCheck && (
            <RoundedButton size="button3" presentation="subtle" buttonText="Forgot PIN?" onPress={resetPin} />
          )}
          {/* It lies where the button stood that opened the pad. The digits take taps at once. */}
          <Shield />
        </View>

        <SimpleLoadingIndicator isVisible={isBusy && showOnSuccessLoadingIndicator} />
        <SimpleLoadingIndicator
          isVisible={isCheck && manyAttempts}
          text="Too many wrong attempts. Logging out…"
          textStyle={styles.notice}
        />
        <SimpleLoadingIndicator isVisible={errorText !== ''} text={errorText} textStyle={styles.notice} />
      </Coverable>
    </View>
  );
}

/**
 * A hook of its own because navigation and phone confirmation come from hooks; the other services
 * are plain imports.
 */
function usePinServices(): PinPadServices {
  const navigation = useNavigation();
  const { confirmPhone } = useMFA();
  return { pinAuth, provePin, navigation, getAndUpdateUserToRedux, confirmPhone };
}

export const Pin = hocify(usePinServices)(PinPad);

/**
 * Half of it is the corner radius, so 16 by 16 with a radius of 8 gives a round dot.
 */
const DOT = 16;

/**
 * The entry block takes up the height that is left over, while the row of dots has a fixed height,
 * so the keypad does not jump when the loader replaces the dots.
 */
const styles = StyleSheet.create({
  pad: { flex: 1, backgroundColor: colors.white },
  header: {
    ...layout.row.init,
    ...layout.row.vCenter,
    minHeight: 50,
    paddingTop: size.fixed.extraSmall,
    paddingHorizontal: size.fixed.regular,
  },
  bar: { flex: 1, paddingVertical: 0, paddingHorizontal: 0 },
  // Its own room around the mark reaches into the edge.
  close: { marginLeft: 'auto', marginRight: -size.fixed.small },
  entry: {
    flexGrow: 1,
    justifyContent: 'center',
    alignItems: 'center',
    gap: size.fixed.extraSmall,
    paddingHorizontal: size.fixed.large,
  },
  title: { ...typo.h6, marginTop: size.fixed.extraSmall },
  description: { ...typo.cardBody1, color: colors.secondaryText, maxWidth: 300 },
  dots: { ...layout.center, height: size.fixed.extraLarge },
  dotRow: { ...layout.row.init, gap: size.fixed.regular },
  dot: {
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    borderWidth: 1.5,
    borderColor: colors.quarla.functional.black_100,
    backgroundColor: colors.white,
  },
  forgot: { alignItems: 'center', paddingVertical: size.fixed.extraSmall },
  notice: { ...typo.title3, color: colors.darkGrey, letterSpacing: 0 },
});
