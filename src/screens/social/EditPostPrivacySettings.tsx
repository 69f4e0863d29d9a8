/*
 * Two settings pages on one shared layout: one for the default visibility of future posts, one for
 * that of the profile. Each takes a pair of value and setter from `useOwnPrivacy` under its own
 * key and hands it to the select. Neither gives the layout a button, so a choice goes straight to
 * that setter. The first page also leads on to past posts and to a page on the web.
 */
import { View } from 'react-native';
import { openExternal } from '@/api/openExternal';
import { SocialFormEntry } from '@/components/inputs/SocialFormEntry';
import { Text } from '@/components/primitives/Text';
import { PrivacySettingSelect } from '@/components/social/PrivacySettingSelect';
import { PROFILE_PRIVACY_SETTING } from '@/components/social/privacySettings';
import { withScheme } from '@/components/web/siteAddress';
import { settings } from '@/constants/settings';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { PrivacySettingsPage } from './PrivacySettingsPage';
import { useOwnPrivacy } from './useOwnPrivacy';

/**
 * A function travels in the parameters here, so it can come from a screen of the running app but
 * not from a link, which carries only text.
 */
export interface EditPostPrivacySettingsParams {
  /** What the way back does instead. */
  goBackAction?: () => void;
}

/** Who will see the posts that the member's purchases make from now on. */
export function EditPostPrivacySettings() {
  const navigation = useNavigation();
  // `params` is undefined when the page is opened without any, as `EditProfile` does, hence the
  // `params?.` below.
  const { params } = useRoute<'EditPostPrivacySettings'>();
  // The key is the name of the profile field that `EditProfile` reads for its own entry. The pair
  // is passed on whole, as `[value, setter]`.
  const privacy = useOwnPrivacy('postPrivacySetting');
  return (
    <PrivacySettingsPage
      title="Post Privacy Settings"
      goBackAction={params?.goBackAction}
      heading="Default Post Visibility"
      text="When you earn, it generates a post on your profile, displaying the merchant and earnings. Select your default privacy setting for all future posts. You can also change the visibility settings for each individual post before or after payment."
    >
      <PrivacySettingSelect privacySettingState={privacy} />
      <Text accessibilityRole="header" style={[typo.h7, { marginTop: size.fixed.small }]}>
        More Options
      </Text>
      <View>
        <SocialFormEntry
          value="Manage Past Posts"
          onPress={() => navigation.navigate('EditPastPostPrivacySettings')}
        />
        <SocialFormEntry
          value="Learn More About Privacy"
          onPress={() => void openExternal(withScheme(`${settings.siteHost}/commitment-to-privacy/`))}
        />
      </View>
    </PrivacySettingsPage>
  );
}

/** Who sees what a profile holds besides the name. */
export function EditProfilePrivacySettings() {
  // The other key, for the profile itself. This page gives the select its own list of settings,
  // whereas the page above leaves the list out and gets the default one.
  const privacy = useOwnPrivacy('privacySetting');
  return (
    <PrivacySettingsPage
      title="Profile Privacy Settings"
      heading="Select Profile Visibility"
      text="Choose who sees your followers, following and posts."
    >
      <PrivacySettingSelect privacySettings={PROFILE_PRIVACY_SETTING} privacySettingState={privacy} />
    </PrivacySettingsPage>
  );
}
