import { useState } from 'react';
import { openNotificationPromptModal } from '@/hooks/appSheet/promptSheets';
import { inviteMessage, type ReferralLink } from '@/hooks/network/referralLink';
import { usePermissions } from '@/hooks/permissions/usePermissions';
import { permissions } from '@/platform/permissions';
import { share } from '@/platform/share';

/** Sends the member's link through the phone's share sheet. Whoever has invited wants to hear what comes of it. */
export function useShareLink(link: ReferralLink | undefined) {
  const { requestContactReadPermission } = usePermissions();
  const [isSharing, setIsSharing] = useState(false);

  async function shareLink() {
    if (!link || isSharing) return;
    setIsSharing(true);
    await requestContactReadPermission();
    await share(inviteMessage(link));
    setIsSharing(false);
    if ((await permissions.checkNotifications()) !== 'granted')
      await openNotificationPromptModal({ textKey: 'DontMissBonus' });
  }

  return { shareLink, isSharing };
}
