/*
 * Draws a flag button, a phone field and the list of countries as one control, while the text and
 * the country live in the caller's `phone`. The local `step` follows the list: a press on the flag
 * opens it, a choice stores the country and hides it, and once the list reports that it is gone
 * the field takes the focus. Closing it without a choice leads back to 'idle', and the field is
 * not focused.
 */
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Flag } from '@/components/icons/Flag';
import { icons } from '@/components/icons/icons';
import { Touchable } from '@/components/primitives/Touchable';
import { replayPrivate } from '@/components/replayPrivacy';
import { countryNames } from '@/constants/countryNames';
import type { PhoneNumberState } from '@/hooks/generic/usePhoneNumber';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { IS_IOS } from '@/utils/device';
import { CountryPicker } from './CountryPicker';
import type { FieldRef } from './Field';
import { TextInput } from './TextInput';

interface Props {
  /** From `usePhoneNumber`, which also tells whether the number is valid. */
  phone: PhoneNumberState;
  autoFocus?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A phone number with its country's flag, which opens the list of countries. */
export function PhoneInput({ phone, autoFocus = true, style }: Props) {
  const field = useRef<FieldRef>(null);
  // The list shows in 'picking' alone, so 'chosen' already hides it while the field still waits
  // for 'typing'.
  const [step, setStep] = useState<'idle' | 'picking' | 'chosen' | 'typing'>('idle');
  const { text, country, changeText, selectCountry } = phone;

  // Not before the list is gone: it keeps the focus, and then gives it back to where it came from.
  useEffect(() => {
    // A second choice focuses the field again, since `step` passes through 'picking' and 'chosen'
    // before it returns to 'typing'.
    if (step === 'typing') field.current?.focus();
  }, [step]);

  return (
    <View {...replayPrivate} style={[styles.row, style]}>
      <Touchable
        accessibilityLabel={`Country: ${countryNames[country]}`}
        hitSlop={size.fixed.extraSmall}
        onPress={() => setStep('picking')}
        style={styles.country}
      >
        <Flag country={country} />
        <icons.navigation.ChevronDown width={16} height={16} />
      </Touchable>
      <TextInput
        ref={field}
        autoFocus={autoFocus}
        defaultStyle={false}
        accessibilityLabel="Phone number"
        placeholder="Phone number"
        autoComplete="tel"
        textContentType="telephoneNumber"
        keyboardType={IS_IOS ? 'numbers-and-punctuation' : 'phone-pad'}
        value={text}
        onChangeText={changeText}
        style={styles.field}
      />
      <CountryPicker
        visible={step === 'picking'}
        selected={country}
        onClose={() => setStep('idle')}
        onSelect={(chosen) => {
          selectCountry(chosen);
          // The picker must not call `onClose` after this, or 'idle' would replace 'chosen' and
          // the field would stay without focus. `onClosed` reads the step in an updater, so it
          // sees this value even when called from an earlier render.
          setStep('chosen');
        }}
        onClosed={() => setStep((last) => (last === 'chosen' ? 'typing' : last))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.small },
  country: { ...layout.row.init, ...layout.row.vCenter, gap: 4 },
  field: { ...typo.subtitle1, flex: 1, minWidth: 0, height: 44, padding: 0 },
});
