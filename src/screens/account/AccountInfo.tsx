/*
 * Shows the member's details and lets them edit the email address and any legal name not yet
 * stored; the other details are rows, two of which have pages of their own. A form holds what is
 * typed and starts from the stored user, useAccountInfo loads and saves, and useEmailAvailability
 * looks at the typed address. Errors, unsaved changes and that lookup together decide whether Save
 * can be pressed. Only real changes are handed to save, and the form is then reset to the user
 * that comes back, which makes it clean again.
 */
import { useEffect, useEffectEvent } from 'react';
import { type Control, useForm, useWatch } from 'react-hook-form';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { SocialFormEntry } from '@/components/inputs/SocialFormEntry';
import { SocialFormInput } from '@/components/inputs/SocialFormInput';
import { KeyboardRoom } from '@/components/page/KeyboardRoom';
import { PlainPage } from '@/components/page/PlainPage';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { replayPrivate } from '@/components/replayPrivacy';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useAskBeforeLoss } from '@/hooks/app/useAskBeforeLoss';
import { system } from '@/platform/system';
import type { User } from '@/store/records/member';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { isEmailAddress } from '@/utils/isEmailAddress';
import { formatISODate } from './formatISODate';
import { type EditableDetails, useAccountInfo } from './useAccountInfo';
import { useEmailAvailability } from './useEmailAvailability';

/**
 * Only the letters A to Z and blanks match: "Mary Ann" passes, while "Mary2" gets the message
 * below.
 */
const nameValidation = {
  rules: { required: true, pattern: /^[A-Za-z ]+$/ },
  messages: { pattern: 'Please only enter alphabetic characters' },
};

/**
 * No rule here yields "taken". That error comes from the availability lookup, and the page passes
 * it to the input as the error type.
 */
const emailValidation = {
  rules: { required: true, maxLength: 320, validate: { isEmail: isEmailAddress } },
  messages: { isEmail: 'Not an email address', taken: 'Email is taken' },
};

type Details = { [Field in keyof EditableDetails]?: string | null };

/**
 * Missing values become empty strings. A field that is typed into and cleared again then equals
 * its default and no longer counts as changed.
 */
const fieldsOf = ({ firstName, lastName, emailAddress }: Details): EditableDetails => ({
  firstName: firstName ?? '',
  lastName: lastName ?? '',
  emailAddress: emailAddress ?? '',
});

/** What the member changed, without blanks around it and without what says the same as before. */
function changesOf(
  typed: EditableDetails,
  touched: { [Field in keyof EditableDetails]?: boolean },
  user: User,
) {
  // If "Ann " is typed where no first name is stored, the result holds firstName "Ann". An email
  // address that differs from the stored one only by a blank at its end is dirty in the form but
  // drops out here. So does an empty value, which means that a save cannot clear a field.
  const changed = (Object.keys(typed) as (keyof EditableDetails)[])
    .filter((name) => touched[name])
    .map((name) => [name, typed[name].trim()] as const)
    .filter(([name, value]) => value && value !== user[name]);
  // The keys come from the typed record, so the cast only restores what fromEntries forgets. The
  // result may be an empty object.
  return Object.fromEntries(changed) as Partial<EditableDetails>;
}

export function AccountInfo() {
  const navigation = useNavigation();
  const user = useSelector((state: RootState) => state.user.user);
  // Empty both when there is no address and when the addresses are not known yet.
  // info.areAddressesKnown tells the two apart: the row then says "Add an address" or "--".
  const legalAddress = useSelector((state: RootState) => state.user.addressLegal.streetAddressLine1);
  const info = useAccountInfo();
  // isLoading puts the loader in place of the fields only while no userId is stored. A later
  // refresh leaves the fields standing and shows on the Save button alone.
  const { initAccountInfo, handleVerifyEmail, save, isLoading, isSaving, isVerifying } = info;

  const { control, formState, getValues, reset } = useForm({
    mode: 'onChange',
    defaultValues: fieldsOf(user),
  });
  // The form tracks only those parts of formState that are read while rendering. A part that is no
  // longer read here would stop redrawing the page.
  const { dirtyFields, errors, isDirty, isValidating } = formState;
  // Watching the field redraws the page with each change, so the lookup below gets the current
  // text.
  const typedAddress = useWatch({ control, name: 'emailAddress' });
  const { isChecking, isTaken } = useEmailAvailability(typedAddress, user.emailAddress);
  // The form writes to its record of errors; only the texts in it tell a change. What the member leaves as it is may be missing.
  const firstNameError = dirtyFields.firstName ? errors.firstName?.type : undefined;
  const lastNameError = dirtyFields.lastName ? errors.lastName?.type : undefined;
  // A taken address goes before an error of form, and neither shows while the field is at its
  // default.
  const emailError = dirtyFields.emailAddress && (isTaken ? 'taken' : errors.emailAddress?.type);
  // Counts only fields that were changed, so a missing last name that is left alone does not keep
  // a new email address from being saved.
  const isWrong = !!firstNameError || !!lastNameError || !!emailError;
  // The form stays dirty until the reset that follows a save. Without the second condition,
  // leaving in between would ask about changes that are already on their way.
  useAskBeforeLoss(isDirty && !isSaving);
  // What was changed on another phone comes a moment after the page, or when it is pulled down.
  const follow = useEffectEvent(() => {
    // Stored values replace the typed ones only while the form is clean; otherwise a refresh would
    // wipe out an edit.
    if (!isDirty) reset(fieldsOf(user));
  });
  // Runs for a new user record only. As an effect event, follow reads the latest isDirty without
  // being triggered by it.
  useEffect(() => follow(), [user]);

  // Reads the values directly, since the form's own handleSubmit would validate untouched fields
  // too and stop at a missing name. The saved user becomes the new default, so Save is disabled
  // until the next edit.
  function onEditProfileSubmit() {
    system.dismissKeyboard();
    return save(changesOf(getValues(), dirtyFields, user), (saved) => reset(fieldsOf(saved)));
  }

  return (
    <PlainPage
      title="Account Info"
      alignment="center"
      buttonAction={{
        title: 'Save',
        disabled: !isDirty || isWrong || isValidating || isChecking,
        isLoading: isSaving || isLoading,
        onPress: () => void onEditProfileSubmit(),
      }}
    >
      <KeyboardRoom>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          refreshControl={<PullToRefresh refreshing={false} onRefresh={() => void initAccountInfo()} />}
          contentContainerStyle={styles.content}
        >
          {isLoading && !user.userId ? (
            <Loader style={styles.loader} />
          ) : (
            <View {...replayPrivate}>
              <Text style={styles.caption}>Account Info</Text>
              <LegalName
                name="firstName"
                title="Legal First Name"
                stored={user.firstName}
                control={control}
                error={firstNameError}
              />
              <LegalName
                name="lastName"
                title="Legal Last Name"
                stored={user.lastName}
                control={control}
                error={lastNameError}
              />
              <SocialFormInput
                control={control}
                name="emailAddress"
                validation={emailValidation}
                errors={{ emailAddress: { type: emailError } }}
                placeholder="Enter Email"
                fieldHeader="Email"
                loading={isChecking}
                textInputProps={{ keyboardType: 'email-address', textContentType: 'emailAddress' }}
                rightComponent={
                  user.emailAddressVerified === false && (
                    <RoundedButton
                      presentation="dynamic"
                      size="button4"
                      backgroundColor={colors.orange_100}
                      textColor={colors.white}
                      buttonText="Verify"
                      loading={isVerifying}
                      onPress={() => void handleVerifyEmail()}
                    />
                  )
                }
              />
              <SocialFormEntry
                locked={!!user.phoneNumber}
                fieldHeader="Phone Number"
                value={user.phoneNumber}
              />
              <SocialFormEntry
                locked={!!user.dateOfBirth}
                fieldHeader="Date of Birth"
                value={formatISODate(user.dateOfBirth)}
                onPress={() => navigation.navigate('UpdateDateOfBirth')}
              />
              <SocialFormEntry
                locked={!!legalAddress}
                fieldHeader="Legal Address"
                value={
                  legalAddress ||
                  (info.areAddressesKnown ? <Text style={styles.missing}>Add an address</Text> : '--')
                }
                onPress={() =>
                  navigation.navigate('SelectAddress', {
                    addressDetails: { type: 'LEGAL' },
                    paymentDetails: null,
                  })
                }
              />
            </View>
          )}
        </ScrollView>
      </KeyboardRoom>
    </PlainPage>
  );
}

interface LegalNameProps {
  /**
   * Also the key of the field in the form and in its errors.
   */
  name: 'firstName' | 'lastName';
  title: string;
  stored?: string | null;
  control: Control<EditableDetails>;
  /**
   * The type of the error, such as "pattern", and not its text, which stands in nameValidation.
   */
  error?: string;
}

/** May be given once. */
function LegalName({ name, title, stored, control, error }: LegalNameProps) {
  // With a stored name no input is drawn, so the name rules matter only until the first one is
  // saved.
  if (stored) return <SocialFormEntry locked fieldHeader={title} value={stored} />;
  return (
    <SocialFormInput
      control={control}
      name={name}
      validation={nameValidation}
      errors={{ [name]: { type: error } }}
      placeholder={title}
      fieldHeader={title}
      textInputProps={{ autoCapitalize: 'words' }}
    />
  );
}

const grey = colors.secondaryText;

const styles = StyleSheet.create({
  content: { padding: size.fixed.regular },
  loader: { maxHeight: 180 },
  caption: { ...typo.title5, color: grey, marginBottom: size.fixed.regular },
  missing: { color: grey },
});
