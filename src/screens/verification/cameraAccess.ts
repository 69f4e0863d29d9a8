import { logError } from '@/api/logger';
import { permissions } from '@/platform/permissions';
import { system } from '@/platform/system';
import { IS_IOS } from '@/utils/device';

async function openSettings(): Promise<void> {
  try {
    await system.openSettings();
  } catch (error) {
    logError(error, { fileName: 'IDTypeSelection', functionName: 'openSettings' });
    system.dialog('Unable to open settings', undefined);
  }
}

/** Goes on once the member lets the app use the camera; otherwise says what keeps it from that. */
export async function checkCameraAccess(goOn: () => void): Promise<void> {
  let state: Awaited<ReturnType<typeof permissions.request>>;
  try {
    state = await permissions.request(IS_IOS ? 'ios.camera' : 'android.camera');
  } catch (error) {
    logError(error, { fileName: 'IDTypeSelection', functionName: 'checkCameraAccess' });
    return;
  }
  if (state === 'granted') goOn();
  else if (state === 'unavailable') {
    system.dialog('Sorry, your device does not support camera', undefined);
  } else {
    system.dialog(
      'Sorry',
      'Access to camera has been denied',
      [
        { text: 'Not now', style: 'cancel' },
        { text: 'Go to Settings', onPress: () => void openSettings() },
      ],
      { cancelable: true },
    );
  }
}
