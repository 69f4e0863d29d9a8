import { useState } from 'react';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { Text } from '@/components/primitives/Text';
import { PrivacySettingSelect } from '@/components/social/PrivacySettingSelect';
import { PURCHASE_PRIVACY_SETTING } from '@/components/social/privacySettings';
import { afterChanges } from '@/hooks/generic/change';
import { choiceOf } from '@/hooks/social/socialChoices';
import { usePostChanges } from '@/hooks/social/socialEvents';
import { getPostPrivacy, updatePost } from '@/hooks/social/usePostActions';
import { usePrivacyPick } from '@/hooks/social/usePrivacyPick';
import type { Post } from '@/store/records/social';
import { typo } from '@/theme/typo';

export interface PostPrivacyModalProps {
  /** Stays while the sheet closes, and after it. */
  post?: Post;
  visibleState: readonly [boolean, (isVisible: boolean) => void];
}

/** Changes who sees a post that is there already. */
export function PostPrivacyModal({ post, visibleState: [isVisible, setIsVisible] }: PostPrivacyModalProps) {
  const close = () => setIsVisible(false);
  // The post is a copy from when the sheet opened, and the setting may be decided since.
  const [changed, setChanged] = useState<{ of: Post; to: Post['privacySetting'] }>();
  usePostChanges(({ postId, fields }) => {
    if (post && postId === post.postId && 'privacySetting' in fields)
      setChanged({ of: post, to: fields.privacySetting as Post['privacySetting'] });
  });
  const current = changed && changed.of === post ? changed.to : post?.privacySetting;
  const pick = usePrivacyPick(
    // What was tapped before may still be on its way.
    () => afterChanges(choiceOf.postPrivacy(post?.postId)).then(() => getPostPrivacy(post?.postId)),
    (privacySetting) => {
      close();
      if (post) void updatePost(post, { privacySetting });
    },
  );
  return (
    <BottomSheet aria-label="Post Visibility" isVisible={isVisible} onClose={close}>
      <Text center accessibilityRole="header" style={typo.h7}>
        Post Visibility
      </Text>
      <PrivacySettingSelect
        privacySettings={PURCHASE_PRIVACY_SETTING}
        privacySettingState={[current, (setting) => pick(setting, current)]}
      />
    </BottomSheet>
  );
}
