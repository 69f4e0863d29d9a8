/*
 * Asks for push messages, either by the phone's own question or by way of its settings. The stored
 * permission decides which, and a grant that arrives in the store while the page is open closes
 * it.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { parseError } from '@/api/parseError';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { Icon } from '@/components/icons/Icon';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { usePermissions } from '@/hooks/permissions/usePermissions';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { AskingPage } from './AskingPage';

export function EnablePushNotifications() {
  const navigation = useNavigation();
  const pushPermission = useSelector(({ privacy }: RootState) => privacy.pushPermission);
  const { requestPushPermission, openSettings, RESULTS } = usePermissions();

  // A grant can call this twice, from enable and from the effect below. The focus check keeps the
  // second call from closing one more page.
  const leave = () => {
    if (navigation.isFocused()) navigation.goBack();
  };

  // Whoever comes back from the settings has nothing left to do here.
  const [wasGranted] = useState(pushPermission === RESULTS.GRANTED);
  // Compared with the state at opening, so a page opened with the permission already granted does
  // not close itself at once.
  const isNewlyGranted = !wasGranted && pushPermission === RESULTS.GRANTED;
  useEffect(() => {
    if (isNewlyGranted) leave();
  }, [isNewlyGranted]);

  /** The phone asks only once; after that its settings page has the switch. */
  async function enable() {
    try {
      // Awaited before returning, so that a failure to open the settings is still caught below.
      if (pushPermission !== RESULTS.DENIED) return await openSettings();
      await requestPushPermission();
      leave();
    } catch (error) {
      parseError(error, {
        loggerDetails: { fileName: 'EnablePushNotifications', functionName: 'enable' },
        isAwaited: true,
      });
    }
  }

  return (
    <AskingPage
      bar={<NavBarTop />}
      icon={<Icon type="Zelto" name="Bell" size={47} color={colors.green_100} />}
      title="Enable Push Notifications"
      subTitle="You can always enable push notifications in Settings ->  Notifications -> Zelto."
      accept={{ buttonText: 'Enable notifications', onPress: enable }}
      decline={{ buttonText: 'Not now', onPress: leave }}
    />
  );
}
