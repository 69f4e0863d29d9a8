import { BottomSheet } from '@/components/modals/BottomSheet';
import { Text } from '@/components/primitives/Text';
import { PrivacySettingSelect } from '@/components/social/PrivacySettingSelect';
import { PURCHASE_PRIVACY_SETTING, type UserPrivacySetting } from '@/components/social/privacySettings';
import { updatePost } from '@/hooks/social/usePostActions';
import type { Post } from '@/store/records/social';
import { typo } from '@/theme/typo';

export interface PostPrivacyModalProps {
  /** Stays while the sheet closes, and after it. */
  post?: Post;
  visibleState: readonly [boolean, (isVisible: boolean) => void];
}

/** Changes who sees a post that is there already. The mark may be from before another phone has changed it: each tap is sent. */
export function PostPrivacyModal({ post, visibleState: [isVisible, setIsVisible] }: PostPrivacyModalProps) {
  const close = () => setIsVisible(false);
  function change(privacySetting: UserPrivacySetting) {
    close();
    if (post) void updatePost(post, { privacySetting });
  }
  return (
    <BottomSheet aria-label="Post Visibility" isVisible={isVisible} onClose={close}>
      <Text center accessibilityRole="header" style={typo.h7}>
        Post Visibility
      </Text>
      <PrivacySettingSelect
        privacySettings={PURCHASE_PRIVACY_SETTING}
        privacySettingState={[post?.privacySetting, change]}
      />
    </BottomSheet>
  );
}
