/*
 * Lets the member pick one privacy and apply it to the posts that already exist. The pick lives in
 * this page alone until Update sends it. Once it has been applied, the button stays disabled for
 * that same pick.
 */
import { useState } from 'react';
import { PrivacySettingSelect } from '@/components/social/PrivacySettingSelect';
import { PAST_POSTS_PRIVACY_SETTING, type UserPrivacySetting } from '@/components/social/privacySettings';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import { useUpdateSocialUser } from '@/hooks/social/useUpdateSocialUser';
import { GreyText, PrivacySettingsPage } from './PrivacySettingsPage';

/** Gives all posts that are there one privacy. */
export function EditPastPostPrivacySettings() {
  const { updatePastPosts } = useUpdateSocialUser();
  const [selected, setSelected] = useState<UserPrivacySetting>();
  const [applied, setApplied] = useState<UserPrivacySetting>();
  const [isSending, sendAlone] = useOneAtATime();

  // A second tap on the chosen setting takes the choice back, which disables Update again.
  const toggle = (setting: UserPrivacySetting) => setSelected(setting === selected ? undefined : setting);
  const update = () =>
    sendAlone(async () => {
      // `applied` is set only after success, so a failed update can be pressed again. `selected`
      // is the choice at the press: if the member picks another one meanwhile, the one that was
      // sent is marked as applied and the new one can still be sent.
      if (selected && (await updatePastPosts(selected))) setApplied(selected);
    });
  return (
    <PrivacySettingsPage
      title="Manage Past Post"
      heading="Visibility For Past Posts"
      buttonAction={{
        title: 'Update',
        disabled: !selected || selected === applied,
        isLoading: isSending,
        onPress: () => void update(),
      }}
    >
      <PrivacySettingSelect
        privacySettings={PAST_POSTS_PRIVACY_SETTING}
        privacySettingState={[selected, toggle]}
      />
      <GreyText text="You can also change the privacy settings for each payment individually. Just go to the payment post you want to change and edit the visibility settings." />
    </PrivacySettingsPage>
  );
}
