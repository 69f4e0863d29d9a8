import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { type ReactElement, useEffect, useEffectEvent, useState } from 'react';
import { Coverable } from '@/components/overlays/Cover';
import { PlainPage } from '@/components/page/PlainPage';
import { Loader } from '@/components/panels/Loader';
import { getCampaignsWithAccessLevel } from '@/hooks/campaigns/useCampaignsWithAccessLevel';
import { getAndUpdateUserToRedux, isMemberFresh } from '@/hooks/session/loadMember';
import { store } from '@/store/store';
import { soon } from '@/utils/within';
import {
  type Audience,
  audienceIsKnown,
  audiences,
  isAudienceKnown,
  isByRecord,
  otherPageFor,
} from './doors';
import { NavigationService } from './NavigationService';

interface Page {
  navigation: Pick<NavigationProp<ParamListBase>, 'goBack' | 'isFocused'>;
  children: ReactElement;
}

/**
 * Shows a page to those whom it is for, and leads all others elsewhere, however they have come. Nobody is turned away by an
 * old record: what led here may know more of the member than the phone.
 */
function Door({ opensFor, navigation, children }: Page & { opensFor: Audience }) {
  const judge = () => otherPageFor(store.getState().user.user, opensFor);
  // Asked when the page opens, and no more: who succeeds on a page that proves something must still see its end.
  const [otherPage, setOtherPage] = useState(judge);

  const leadOn = (page: ReturnType<typeof judge>) => {
    setOtherPage(page);
    if (page === undefined) return;
    const isInFront = navigation.isFocused();
    navigation.goBack();
    // A link may have led here over something that the member has begun.
    if (page && isInFront) void NavigationService.openOver(page as 'LimitsAndVerifications');
  };

  const decide = useEffectEvent(async (isGone: () => boolean) => {
    const isLetIn = otherPage === undefined;
    if (!isByRecord(opensFor)) {
      if (isAudienceKnown(opensFor)) return leadOn(otherPage);
      // On a slow line this takes long, right after a start. The way back is there, and the way to ask at once.
      await audienceIsKnown(opensFor);
      return isGone() ? undefined : leadOn(judge());
    }
    if (isLetIn && isMemberFresh()) return;
    await soon(getAndUpdateUserToRedux());
    if (!isGone() && (!isLetIn || isMemberFresh())) leadOn(judge());
  });
  useEffect(() => {
    let isGone = false;
    void decide(() => isGone);
    return () => {
      isGone = true;
    };
  }, []);

  if (otherPage === undefined) return children;
  return (
    <PlainPage isDark={!isByRecord(opensFor)}>
      <Loader onRetry={isByRecord(opensFor) ? undefined : () => void getCampaignsWithAccessLevel()} />
    </PlainPage>
  );
}

type Layout = (page: Page) => ReactElement;

const behindDoor = (audience: Audience): Layout => {
  return (page) => (
    <Coverable>
      <Door opensFor={audience} {...page} />
    </Coverable>
  );
};

/** What stands around the pages, by whom they are for. A navigator draws a page anew when it gets another one. */
export const layouts = {
  everybody: ({ children }: Page) => <Coverable>{children}</Coverable>,
  ...(Object.fromEntries(audiences.map((audience) => [audience, behindDoor(audience)])) as Record<
    Audience,
    Layout
  >),
};
