import type { NavigationState, PartialState } from '@react-navigation/native';
import { Button } from '@/components/buttons/Button';
import { settings } from '@/constants/settings';
import { useNavigation } from '@/hooks';
import { reportBug } from '@/hooks/support/reportBug';
import { system } from '@/platform/system';
import { typo } from '@/theme/typo';

type Route = (NavigationState | PartialState<NavigationState>)['routes'][number];

/** The page that the member came from, where the trouble probably was. */
function pageBelow(state: NavigationState | undefined): string {
  let page: Route | undefined = state?.routes[state.index - 1];
  while (page?.state) page = page.state.routes[page.state.index ?? 0];
  return page?.name ?? 'Support';
}

export function ReportIssue() {
  const navigation = useNavigation();

  const ask = () =>
    system.dialog(
      undefined,
      `This option will create a bug report. If you would like to reach our customer support team, please email us at ${settings.supportEmail}.`,
      [
        { text: 'Report a bug', onPress: () => void reportBug(pageBelow(navigation.getState())) },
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
