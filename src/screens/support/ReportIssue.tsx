/*
 * Offers a button that asks for consent in a dialog and then files a bug report tagged with a page
 * name. The name is worked out only when the member picks the report option, from the root
 * navigation state as it stands at that moment.
 */
import {
  NavigationContainerRefContext,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { useContext } from 'react';
import { Button } from '@/components/buttons/Button';
import { settings } from '@/constants/settings';
import { reportBug } from '@/hooks/support/reportBug';
import { system } from '@/platform/system';
import { typo } from '@/theme/typo';

type Route = (NavigationState | PartialState<NavigationState>)['routes'][number];

/** The page that the member came from, where the trouble probably was. */
function pageBelow(root: NavigationState | undefined): string {
  // With routes Home and Support and index 1 this takes Home. At index 0, or with no state,
  // nothing is found and the name falls back to 'Support'.
  let page: Route | undefined = root?.routes[root.index - 1];
  // Descends through nested navigators to the innermost page. A partial state may lack an index,
  // so its first route is taken.
  while (page?.state) page = page.state.routes[page.state.index ?? 0];
  return page?.name ?? 'Support';
}

export function ReportIssue() {
  // A page's own navigation object does not tell what lies inside the navigators below it.
  const container = useContext(NavigationContainerRefContext);

  const ask = () =>
    system.dialog(
      undefined,
      `This option will create a bug report. If you would like to reach our customer support team, please email us at ${settings.supportEmail}.`,
      [
        { text: 'Report a bug', onPress: () => void reportBug(pageBelow(container?.getRootState())) },
        { text: 'Cancel', style: 'cancel' },
      ],
      { cancelable: true },
    );

  return (
    <Button
      widthAuto
      size="small"
      theme="black_500_bg"
      title="Report a bug"
      textStyle={typo.b4}
      onPress={ask}
    />
  );
}
