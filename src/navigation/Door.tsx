import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { type ReactElement, useEffect, useEffectEvent, useState } from 'react';
import { store } from '@/store/store';
import { type Audience, audiences, otherPageFor } from './doors';
import { NavigationService } from './NavigationService';

interface Page {
  navigation: Pick<NavigationProp<ParamListBase>, 'goBack'>;
  children: ReactElement;
}

/** Shows a page to those whom it is for, and leads all others elsewhere, however they have come. */
function Door({ opensFor, navigation, children }: Page & { opensFor: Audience }) {
  // Asked once: who succeeds on a page that proves something must still see its end.
  const [otherPage] = useState(() => otherPageFor(store.getState().user.user, opensFor));

  const leadOn = useEffectEvent(() => {
    if (otherPage === undefined) return;
    navigation.goBack();
    if (otherPage) void NavigationService.navigate(otherPage as 'LimitsAndVerifications');
  });
  useEffect(() => leadOn(), []);

  return otherPage === undefined ? children : null;
}

/** The layouts of the pages by whom they are for. A navigator draws a page anew when it gets another one. */
export const doors = Object.fromEntries(
  audiences.map((audience) => [audience, (page: Page) => <Door opensFor={audience} {...page} />]),
) as Record<Audience, (page: Page) => ReactElement>;
