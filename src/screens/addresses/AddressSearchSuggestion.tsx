/*
 * Turns a few typed words into a postal address for the entry form. Typed text passes through a
 * settling hook to the suggestion lookup, and a tapped suggestion is looked up once more for its
 * parts, which go into the Redux store before the form opens. Entering by hand opens the same form
 * on a reset store. The store carries the address and the route params carry the rest of the flow,
 * so both ways dispatch first and navigate last. A separate hook moves the heading away once
 * typing begins.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { getAddressDetailsByPlaceId, getAddressSuggestions, type Prediction } from '@/api/placeLookup';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Icon } from '@/components/icons/Icon';
import { TextInput } from '@/components/inputs/TextInput';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { replayPrivate } from '@/components/replayPrivacy';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useSettled } from '@/hooks/generic/useSettled';
import { store } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { deviceHeight, size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { AddressSuggestionList } from './AddressSuggestionList';
import { placeSession } from './placeSession';

/** Answers to what was typed last. Earlier ones may arrive later and count no more. */
function useSuggestions(typed: string): Prediction[] {
  const [suggestions, setSuggestions] = useState<Prediction[]>([]);
  const settled = useSettled(typed, 300);

  // Runs on mount too, before anything is typed. It hangs on settled and not on typed, so a
  // keystroke by itself asks for nothing.
  useEffect(() => {
    // Each run has its own flag, and the cleanup lowers it before the next run starts. If the
    // answer for "har" comes after "harbor" has settled, its flag is already false and the list
    // stays as it is.
    let isLatest = true;
    void getAddressSuggestions({ addressToSearch: settled, sessionUUID: placeSession() }).then((found) => {
      if (isLatest) setSuggestions(found ?? []);
    });
    return () => {
      isLatest = false;
    };
  }, [settled]);

  return suggestions;
}

/** The search field begins under the heading and moves to the top when the member types. */
function useSlide() {
  // Turns true only after the fade, because it unmounts the heading and the promise below the
  // field.
  const [hasSlid, setHasSlid] = useState(false);
  const opacity = useSharedValue(1);
  // Room above the field for the heading, which is positioned absolutely and pushes nothing down.
  // A screen 800 high gives 128.
  const offset = useSharedValue(deviceHeight * 0.16);

  return {
    hasSlid,
    fading: useAnimatedStyle(() => ({ opacity: opacity.get() })),
    rising: useAnimatedStyle(() => ({ paddingTop: offset.get() })),
    /** On a low phone the heading is higher than what is kept for it. */
    makeRoom: (height: number) => {
      // A heading measured at 150 raises 128 to 150, while one of 100 changes nothing.
      if (height > offset.get() && !hasSlid) offset.set(height);
    },
    slide() {
      if (hasSlid) return;
      // The fade takes 150 ms and the rise 350 ms, so the heading is out of sight while the field
      // is still moving.
      offset.set(withTiming(15, { duration: 350 }));
      opacity.set(
        withTiming(0, { duration: 150 }, () => {
          // The animation callback runs on the UI thread, and React state has to be set from the
          // React Native thread.
          scheduleOnRN(setHasSlid, true);
        }),
      );
    },
  };
}

/** Finds a new address by a few of its words. */
export function AddressSearchSuggestion() {
  const navigation = useNavigation();
  const params = useRoute<'AddressSearchSuggestion'>().params ?? {};
  const isLegal = params.addressDetails?.type === 'LEGAL';
  const [typed, setTyped] = useState('');
  const suggestions = useSuggestions(typed);
  const { hasSlid, fading, rising, makeRoom, slide } = useSlide();
  // Kept in a ref so that a lookup still waiting sees the newest tap, which a state value caught
  // in its closure would not.
  const latestChoice = useRef<Prediction>(undefined);

  const openForm = () => navigation.navigate('AddressEntryForm', params);

  async function handleSelectAddress(place: Prediction) {
    latestChoice.current = place;
    const details = await getAddressDetailsByPlaceId({
      placeId: place.place_id,
      sessionUUID: placeSession(),
      streetLine1: place.structured_formatting.main_text,
    });
    // Tapping A and then B makes A's late answer fail the first test. The second drops an answer
    // that arrives after the member has left this screen. Both come before any dispatch, so a
    // dropped answer leaves the store alone.
    if (latestChoice.current !== place || !navigation.isFocused()) return;
    store.dispatch({ type: 'RESET_ADDRESS_STATES' });
    if (details) {
      store.dispatch({
        type: 'SET_ADDRESS_DEFAULT_DETAILS',
        addressId: null,
        streetAddressLine1: details.street_address_line_1,
        city: details.city,
        state: details.state,
        country: { name: details.country ?? '', cca2: details.cca2 ?? '' },
        postalCode: details.postalCode,
        addressAutoCompleted: true,
      });
    } else {
      // The service has no more to say, and the member adds the rest.
      const streetAddressLine1 = place.structured_formatting.main_text;
      store.dispatch({ type: 'SET_STREET_ADDRESS_LINE_1', streetAddressLine1 });
    }
    openForm();
  }

  function enterByHand() {
    // No place equals undefined, so a lookup still under way can't overwrite the form or open it
    // again.
    latestChoice.current = undefined;
    store.dispatch({ type: 'RESET_ADDRESS_STATES' });
    openForm();
  }

  return (
    <PlainPage
      accessoryRight={
        hasSlid && (
          <RoundedButton
            presentation="subtle"
            size="button4"
            buttonText="Can’t find your address?"
            onPress={enterByHand}
          />
        )
      }
    >
      <Animated.View style={rising}>
        {!hasSlid && (
          <Animated.View
            onLayout={({ nativeEvent }) => makeRoom(nativeEvent.layout.height)}
            style={[styles.heading, fading]}
          >
            <Text center accessibilityRole="header" style={typo.h6}>
              {`Enter ${isLegal ? 'Legal' : 'Billing'} Address`}
            </Text>
            {isLegal && (
              <Text center style={styles.note}>
                We are required by law to collect this information.
              </Text>
            )}
          </Animated.View>
        )}
        <TextInput
          {...replayPrivate}
          autoFocus
          accessibilityLabel="Search address"
          placeholder={isLegal ? 'Your legal address' : 'Enter your billing address'}
          textContentType="fullStreetAddress"
          autoComplete="street-address"
          value={typed}
          onChangeText={(text) => {
            setTyped(text);
            // Called for each change, and does nothing once hasSlid is true. Emptying the field
            // doesn't bring the heading back.
            slide();
          }}
          style={styles.field}
        />
        {!hasSlid && (
          <Animated.View style={[styles.promise, fading]}>
            <Icon type="Feather" name="lock" size={16} color={colors.secondaryText} />
            <Text style={[styles.note, styles.promiseText]}>
              We will never share this information with marketers or send you spam content.
            </Text>
          </Animated.View>
        )}
      </Animated.View>
      {hasSlid && suggestions.length > 0 && (
        <View style={styles.suggestions}>
          <AddressSuggestionList searchResults={suggestions} handleSelectAddress={handleSelectAddress} />
        </View>
      )}
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  heading: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    gap: size.fixed.extraSmall,
    padding: size.fixed.regular,
  },
  note: { ...typo.p3, color: colors.secondaryText },
  field: { marginHorizontal: size.fixed.regular, textAlign: 'center' },
  promise: { ...layout.row.init, gap: size.fixed.extraSmall, padding: size.fixed.large },
  promiseText: { flexShrink: 1, lineHeight: 19 },
  suggestions: { flex: 1, marginTop: size.fixed.small },
});
