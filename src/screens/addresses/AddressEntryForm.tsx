/*
 * Shows the address form, filled from useAddressForm, and hands the finished address to
 * useSaveAddress. Each text field is an AddressInput that watches its own value and reports it
 * through onSettled once typing has paused; the form answers with a message for that field, if
 * there is one. The country is chosen in a separate picker and goes into the form by
 * chooseCountry. Confirming first calls finish, and only if that agrees is the address saved.
 */
import type { CountryCode } from 'libphonenumber-js';
import { useEffect, useState } from 'react';
import { type Control, useWatch } from 'react-hook-form';
import { Platform, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { MainButton } from '@/components/buttons/MainButton';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { Icon } from '@/components/icons/Icon';
import { CountryPicker } from '@/components/inputs/CountryPicker';
import { SocialFormEntry } from '@/components/inputs/SocialFormEntry';
import { SocialFormInput } from '@/components/inputs/SocialFormInput';
import type { TextInputProps } from '@/components/inputs/TextInput';
import { KeyboardRoom } from '@/components/page/KeyboardRoom';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { plainPage } from '@/components/page/plainPage';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { replayPrivate } from '@/components/replayPrivacy';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import { countryNames } from '@/constants/countryNames';
import { useRoute } from '@/hooks/app/navigationHooks';
import { useSettled } from '@/hooks/generic/useSettled';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import type { AddressField, AddressTexts } from './addressRules';
import { formTitles } from './addressTexts';
import { useAddressForm } from './useAddressForm';
import { useSaveAddress } from './useSaveAddress';

/** By their names in browsers, React Native would have Android fill state and city into these two. */
const [line1, line2] = Platform.select({
  android: ['street-address', 'postal-address-extended'] as const,
  default: ['address-line1', 'address-line2'] as const,
});

/**
 * One entry for each AddressField; the Record type makes the compiler ask for a new entry when a
 * field is added. The name serves as header and as placeholder, the hints tell iOS and Android
 * what to fill in.
 */
const inputs: Record<AddressField, { name: string; hints: TextInputProps }> = {
  streetAddressLine1: {
    name: 'Street Address',
    hints: { textContentType: 'streetAddressLine1', autoComplete: line1 },
  },
  streetAddressLine2: {
    name: 'Apt',
    hints: { textContentType: 'streetAddressLine2', autoComplete: line2 },
  },
  city: { name: 'City', hints: { textContentType: 'addressCity', autoComplete: 'postal-address-locality' } },
  state: {
    name: 'State',
    hints: { textContentType: 'addressState', autoComplete: 'postal-address-region' },
  },
  postalCode: { name: 'ZIP', hints: { textContentType: 'postalCode', autoComplete: 'postal-code' } },
};

/** The last step of adding or changing an address. */
export function AddressEntryForm() {
  // The page may be opened without parameters, in which case there are no addressDetails either.
  const params = useRoute<'AddressEntryForm'>().params ?? {};
  const { addressDetails } = params;
  const form = useAddressForm();
  // Two flags with different uses: isSaving locks the inputs, the country and the button for the
  // second line, while isBusy shows the main button as loading.
  const { saveAddress, isSaving, isBusy } = useSaveAddress(params);
  // Read once, at the first render: an address that already has a second line opens with that
  // input visible. Nothing sets it back to false, so an input that has been opened stays, even
  // when it is emptied.
  const [hasSecondLine, setHasSecondLine] = useState(!!form.address.streetAddressLine2);
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  // A type without texts gives undefined; the heading is then left out and the bar has no title.
  // Otherwise the heading reads Confirm for an address that was completed automatically and Enter
  // for one that is typed.
  const texts = formTitles[addressDetails?.type ?? ''];

  // A plain function that returns an element, and it should stay one. Used as a component it would
  // be a new type on each render, and React would mount the inputs anew, losing the focus while
  // the member types.
  const field = (name: AddressField) => (
    <AddressInput
      name={name}
      control={form.control}
      message={form.messageOf(name)}
      isLocked={isSaving}
      onSettled={form.onSettled}
    />
  );

  return (
    <PageSafeArea style={plainPage.page}>
      <KeyboardRoom>
        <SmartScroll
          showHeaderAfter={65}
          keyboardShouldPersistTaps="handled"
          header={<NavBarTop title={texts?.title} alignment="center" />}
        >
          <NavBarTop />
          {texts && (
            <View style={styles.heading}>
              <Text center accessibilityRole="header" style={typo.h6}>
                {`${form.address.addressAutoCompleted ? 'Confirm' : 'Enter'} ${texts.title}`}
              </Text>
              <Text center style={styles.subtitle}>
                {texts.subtitle}
              </Text>
            </View>
          )}
          <View {...replayPrivate} style={styles.fields}>
            <SocialFormEntry
              fieldHeader="Country"
              value={form.address.country.name || 'Select your country'}
              onPress={() => !isSaving && setIsPickerOpen(true)}
            />
            {field('streetAddressLine1')}
            {hasSecondLine ? (
              field('streetAddressLine2')
            ) : (
              <Touchable disabled={isSaving} onPress={() => setHasSecondLine(true)} style={styles.more}>
                <Icon type="Feather" name="plus" size={16} />
                <Text style={typo.p4Bold}>Add address line 2</Text>
              </Touchable>
            )}
            {field('city')}
            {field('state')}
            {field('postalCode')}
          </View>
        </SmartScroll>
        <SafeAreaView edges={['bottom']} style={styles.footer}>
          <MainButton
            theme="multi2"
            buttonText="Confirm Address"
            loading={isBusy}
            disabled={!form.isValid}
            onPress={() => form.finish() && void saveAddress()}
          />
        </SafeAreaView>
      </KeyboardRoom>
      <CountryPicker
        hasCallingCodes={false}
        visible={isPickerOpen}
        selected={form.address.country.cca2 as CountryCode}
        onClose={() => setIsPickerOpen(false)}
        onSelect={(code) => {
          // The form takes both the name and the code: the name is shown in the country field, the
          // code marks the selected entry when the picker opens again.
          form.chooseCountry(countryNames[code], code);
          setIsPickerOpen(false);
        }}
      />
    </PageSafeArea>
  );
}

interface AddressInputProps {
  name: AddressField;
  control: Control<AddressTexts>;
  /**
   * Left out when the field has nothing to complain about.
   */
  message?: string;
  isLocked: boolean;
  /**
   * Called with the first text after mounting too, not only after an edit.
   */
  onSettled: (name: AddressField, text: string) => void;
}

function AddressInput({ name, control, message, isLocked, onSettled }: AddressInputProps) {
  // Watching here instead of in the form means that a keystroke renders this input again and not
  // the whole page. The 700 is the pause that keeps half-typed text from being judged.
  const settled = useSettled(useWatch({ control, name }), 700);
  // Depends on the settled text alone, so a new onSettled function from a render of the page does
  // not report the same text again. The arrow returns what onSettled returns, and React would take
  // a returned function for a cleanup, so onSettled has to return nothing.
  useEffect(() => onSettled(name, settled), [settled]);

  // The message travels in two props that belong together: errors says that this field breaks
  // 'rule', and validation gives the text for 'rule'. The two keys must stay the same.
  return (
    <SocialFormInput
      control={control}
      name={name}
      validation={message ? { messages: { rule: message } } : {}}
      errors={message ? { [name]: { type: 'rule' } } : undefined}
      placeholder={inputs[name].name}
      fieldHeader={inputs[name].name}
      textInputProps={{ ...inputs[name].hints, autoCapitalize: 'words', editable: !isLocked }}
    />
  );
}

const styles = StyleSheet.create({
  heading: { gap: size.fixed.extraSmall, padding: size.fixed.regular },
  subtitle: { ...typo.p3, color: colors.secondaryText },
  fields: { padding: size.fixed.regular },
  more: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.extraSmall,
    paddingVertical: size.fixed.extraSmall,
    marginBottom: size.fixed.regular,
  },
  footer: { padding: size.fixed.regular },
});
