/*
 * Edits the display name and username in a form, and leads to the picture, the bio and the privacy
 * pages, which are changed apart from it. The form starts from the stored profile and takes in a
 * refreshed one without touching what the member has changed. Save sends only the changed names,
 * then makes the saved profile the new starting point and puts back what was typed in the
 * meantime. Save is blocked while a changed name breaks a rule or the username is still being
 * checked.
 */
import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Avatar } from '@/components/avatars/Avatar';
import { Icon } from '@/components/icons/Icon';
import { SocialFormEntry } from '@/components/inputs/SocialFormEntry';
import { SocialFormInput } from '@/components/inputs/SocialFormInput';
import { KeyboardRoom } from '@/components/page/KeyboardRoom';
import { PlainPage } from '@/components/page/PlainPage';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { POST_PRIVACY_SETTING } from '@/components/social/privacySettings';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useAskBeforeLoss } from '@/hooks/app/useAskBeforeLoss';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import { useUpdateSocialUser } from '@/hooks/social/useUpdateSocialUser';
import { system } from '@/platform/system';
import type { SocialUser } from '@/store/records/social';
import { type RootState, store } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { CropLayer } from './CropLayer';
import { shownName } from './socialNames';
import { useFormProfile } from './useFormProfile';
import { useUsernameAvailability } from './useUsernameAvailability';

const nameValidation = { rules: { required: true, maxLength: 25 } };

/**
 * The pattern accepts an empty text, which `required` catches. 'abc1' fits the pattern but is one
 * short of five characters; 'Anna1' is long enough but fails for its capital. `taken` is no rule
 * of the form: the component sets that type itself from the availability check.
 */
const usernameValidation = {
  rules: { required: true, pattern: /^[a-z\d]*$/, maxLength: 25, minLength: 5 },
  messages: { pattern: 'Username must be alphanumeric in lowercase', taken: 'Username is taken' },
};

/**
 * The keys are also the field names of the form, which lets `changesOf` look them up among the
 * dirty fields.
 */
interface Names {
  displayName: string;
  username: string;
}

/** Of a whole profile only what the form edits. */
function namesOf(profile: SocialUser | null | undefined): Names {
  // Read from the store at the call, because this also runs after a refresh or a save, when the
  // account of an earlier render may be out of date.
  const account = store.getState().user.user.selectedAccount;
  return { displayName: shownName(profile, account), username: profile?.username ?? '' };
}

/** What the member changed, without blanks around it. */
function changesOf(typed: Names, touched: { [Name in keyof Names]?: boolean }): Partial<Names> {
  const names = (Object.keys(typed) as (keyof Names)[]).filter((name) => touched[name]);
  // With ' Ann ' typed as the display name and the username left alone, the result is `{
  // displayName: 'Ann' }`. A name of nothing but blanks is empty once trimmed and drops out, so it
  // is not sent.
  const changed = names.map((name) => [name, typed[name].trim()]).filter(([, value]) => value);
  return Object.fromEntries(changed);
}

export function EditProfile() {
  const navigation = useNavigation();
  const profile = useSelector(({ socialNetwork }: RootState) => socialNetwork.user);
  const account = useSelector(({ user }: RootState) => user.user.selectedAccount);
  const { updateSocialUser, isUsernameTaken, updateUserAvatar, cropping } = useUpdateSocialUser();
  const [isSaving, saveAlone] = useOneAtATime();

  // Taken once, from the profile of the first render. If none is there yet, the refresh below
  // fills the form in.
  const [defaultValues] = useState(() => namesOf(profile));
  const { control, formState, getValues, reset, setValue } = useForm({ mode: 'onChange', defaultValues });
  const { dirtyFields, errors, isDirty, isValidating } = formState;
  // Watching renders the page again at each change, so the availability check follows what is
  // being typed.
  const typedUsername = useWatch({ control, name: 'username' });
  const { isChecking, isTaken } = useUsernameAvailability(typedUsername, profile?.username, isUsernameTaken);
  // What the member leaves as it is need not fit the rules of today.
  const nameError = dirtyFields.displayName ? errors.displayName?.type : undefined;
  // A broken rule comes before 'taken', so one message shows at a time. Save looks at these two
  // errors and not at the validity of the whole form: a member with an old username of four
  // letters can still save a new display name.
  const usernameError = dirtyFields.username
    ? (errors.username?.type ?? (isTaken ? 'taken' : undefined))
    : undefined;
  // Unlike on the bio page the returned function is not used, since a save keeps the member here.
  useAskBeforeLoss(isDirty && !isSaving);

  // The callback reads the store itself, because `profile` in this closure is the one from before
  // the refresh. `keepDirtyValues` spares the names the member has already changed.
  const { isLoading, refresh } = useFormProfile('EditProfile', () =>
    reset(namesOf(store.getState().socialNetwork.user), { keepDirtyValues: true }),
  );

  function save() {
    system.dismissKeyboard();
    return saveAlone(async () => {
      // A copy of the names at the press, to tell later what was typed while the request ran. The
      // fields stay open for typing during that time.
      const sent = getValues();
      const saved = await updateSocialUser(changesOf(sent, dirtyFields));
      // After a failure nothing is reset, so the changes stay in the form and can be saved again.
      if (!saved) return;
      const typed = getValues();
      // Makes the saved names the new defaults, so the form no longer counts as changed. It has to
      // come after `typed` was read and before the loop, since it overwrites both fields.
      reset(namesOf(saved));
      // If 'anna1' was sent and the field held 'anna12' when the reply came, 'anna12' goes back in
      // as an unsaved change and is checked against the rules again. A field that did not change
      // since the press keeps the saved value.
      for (const name of ['displayName', 'username'] as const) {
        // What was typed since the press is still to be saved.
        if (typed[name] !== sent[name])
          setValue(name, typed[name], { shouldDirty: true, shouldValidate: true });
      }
    });
  }

  // Without a profile both are undefined, and the two privacy entries below are left out, so the
  // table of titles is not asked for a missing key.
  const { postPrivacySetting, privacySetting } = profile ?? {};
  return (
    <PlainPage
      title="Edit profile"
      alignment="center"
      buttonAction={{
        title: 'Save',
        disabled: !isDirty || !!nameError || !!usernameError || isValidating || isChecking,
        isLoading: isSaving || isLoading,
        onPress: () => void save(),
      }}
    >
      <KeyboardRoom>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          refreshControl={<PullToRefresh refreshing={false} onRefresh={refresh} />}
          contentContainerStyle={styles.content}
        >
          {isLoading && !profile ? (
            <Loader onRetry={refresh} style={styles.loader} />
          ) : (
            <>
              <Touchable
                accessibilityLabel="Change picture"
                onPress={() => void updateUserAvatar()}
                style={styles.picture}
              >
                <Avatar
                  size={80}
                  uri={profile?.avatarUrl}
                  firstName={account?.displayName}
                  userId={account?.accountId}
                />
                <View style={styles.camera}>
                  <Icon type="Feather" name="camera" size={16} color={colors.black_100} />
                </View>
              </Touchable>
              <Text accessibilityRole="header" style={styles.heading}>
                Public Profile
              </Text>
              <SocialFormInput
                control={control}
                name="displayName"
                validation={nameValidation}
                errors={{ displayName: { type: nameError } }}
                fieldHeader="Display Name"
                placeholder="Enter Display Name"
              />
              <SocialFormInput
                control={control}
                name="username"
                validation={usernameValidation}
                errors={{ username: { type: usernameError } }}
                fieldHeader="Username"
                placeholder="Enter Username"
                loading={isChecking}
                textInputProps={{ autoCapitalize: 'none', autoCorrect: false }}
              />
              <SocialFormEntry
                fieldHeader="Bio"
                numberOfLines={4}
                value={
                  profile?.bio || (
                    <Text textColor={colors.secondaryText} style={typo.p4}>
                      Add a bio to your profile
                    </Text>
                  )
                }
                onPress={() => navigation.navigate('EditBio')}
              />
              {postPrivacySetting ? (
                <SocialFormEntry
                  fieldHeader="Post Privacy Settings"
                  value={POST_PRIVACY_SETTING[postPrivacySetting].title}
                  onPress={() => navigation.navigate('EditPostPrivacySettings')}
                />
              ) : null}
              {privacySetting ? (
                <SocialFormEntry
                  fieldHeader="Profile Privacy Settings"
                  value={POST_PRIVACY_SETTING[privacySetting].title}
                  onPress={() => navigation.navigate('EditProfilePrivacySettings')}
                />
              ) : null}
            </>
          )}
        </ScrollView>
      </KeyboardRoom>
      {cropping ? <CropLayer {...cropping} /> : null}
    </PlainPage>
  );
}

/**
 * The camera badge is 30 by 30 with a radius of 15, which makes it a circle, and the offsets of -4
 * let it stick out over the lower right corner of the picture.
 */
const styles = StyleSheet.create({
  content: { padding: size.fixed.regular, paddingBottom: size.fixed.large },
  loader: { maxHeight: 180, flexGrow: 1 },
  picture: { alignSelf: 'center' },
  camera: {
    ...layout.center,
    position: 'absolute',
    right: -4,
    bottom: -4,
    width: 30,
    height: 30,
    borderWidth: 1,
    borderColor: colors.black_500,
    borderRadius: 15,
    backgroundColor: colors.white,
  },
  heading: { ...typo.p6, color: colors.black_300, marginVertical: size.fixed.regular },
});
