/*
 * Edits the member's bio, starting from the one in the store. A refresh of the profile brings in a
 * newer bio unless the member has already changed the field. Done sends the trimmed text and, on
 * success, leaves the page, unless the member typed on meanwhile: then the page stays and the rest
 * counts as unsaved. Leaving with unsaved text asks first.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { SocialFormInput } from '@/components/inputs/SocialFormInput';
import { KeyboardRoom } from '@/components/page/KeyboardRoom';
import { PageFooter } from '@/components/page/PageFooter';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { useAskBeforeLoss } from '@/hooks/app/useAskBeforeLoss';
import { useIsThere } from '@/hooks/generic/useIsThere';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import { useUpdateSocialUser } from '@/hooks/social/useUpdateSocialUser';
import { store } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { useFormProfile } from './useFormProfile';

/**
 * The same 150 that the page promises, counted before trimming: 150 letters and a blank make 151
 * and disable Done. Nothing is required, so an emptied bio passes and can be saved.
 */
const validation = { rules: { maxLength: 150 } };

/**
 * Reads the store at the moment of the call, so that the refresh below gets the new bio and not
 * the one from the first render. Without a profile or a bio it gives an empty text, which keeps
 * the field controlled.
 */
const heldBio = () => ({ bio: store.getState().socialNetwork.user?.bio ?? '' });

export function EditBio() {
  const { updateSocialUser } = useUpdateSocialUser(false);
  const [isSaving, saveAlone] = useOneAtATime();
  const isThere = useIsThere();
  // The initializer runs once, so later renders keep the same defaults.
  const [defaultValues] = useState(heldBio);
  const { control, formState, getValues, handleSubmit, reset, setValue } = useForm({
    mode: 'onChange',
    defaultValues,
  });
  const { errors, dirtyFields, isValid } = formState;
  // While a save runs the text is on its way and no question is asked. The returned `leave` is
  // what the save calls to close the page.
  const leave = useAskBeforeLoss(!!dirtyFields.bio && !isSaving);

  // `keepDirtyValues` lets the refresh replace an untouched field but not one the member has
  // changed.
  useFormProfile('EditBio', () => reset(heldBio(), { keepDirtyValues: true }));

  const save = handleSubmit(({ bio }) =>
    saveAlone(async () => {
      const isSaved = await updateSocialUser({ bio: bio.trim() }, 'your bio');
      // The member may have gone back already, or typed on: then the rest is still to be saved.
      if (!isSaved || !isThere()) return;
      const typed = getValues('bio');
      // `bio` is the text at the press, `typed` the text now. If "Hi" was sent and the field now
      // holds "Hi all", the page stays: `reset` makes "Hi" the new default, and `setValue` puts
      // "Hi all" back as a change. The other way round, `reset` would wipe what was typed.
      if (typed === bio) return leave();
      reset({ bio: bio.trim() });
      setValue('bio', typed, { shouldDirty: true, shouldValidate: true });
    }),
  );
  return (
    <PlainPage title="Bio" alignment="center">
      <KeyboardRoom>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <Text center accessibilityRole="header" style={typo.h7}>
            Tell us about yourself
          </Text>
          <Text center textColor={colors.secondaryText} style={styles.text}>
            Let the Zelto community know about yourself in 150 characters or less.
          </Text>
          <SocialFormInput
            control={control}
            name="bio"
            validation={validation}
            errors={{ bio: { type: errors.bio?.type } }}
            placeholder="Say something..."
            textInputProps={{
              multiline: true,
              autoFocus: true,
              submitBehavior: 'blurAndSubmit',
              returnKeyType: 'done',
              keyboardType: 'twitter',
              textAlignVertical: 'top',
            }}
            textInputStyle={styles.field}
          />
        </ScrollView>
        <PageFooter>
          <Button
            theme="blue"
            title="Done"
            disabled={!dirtyFields.bio || !isValid}
            isLoading={isSaving}
            onPress={() => void save()}
          />
        </PageFooter>
      </KeyboardRoom>
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  content: { padding: size.fixed.regular },
  text: { ...typo.subtitle3, marginTop: size.fixed.extraSmall, marginBottom: size.fixed.regular },
  field: { height: 120 },
});
