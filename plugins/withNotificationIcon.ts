import { mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { AndroidConfig, type ConfigPlugin, withAndroidManifest, withDangerousMod } from 'expo/config-plugins';

const NAME = 'ic_notification';

/** Android draws the shape in one colour of its own, so it may hold nothing but white. */
const shape = `<vector xmlns:android="http://schemas.android.com/apk/res/android"
    android:width="24dp" android:height="24dp" android:viewportWidth="24" android:viewportHeight="24">
  <path android:fillColor="#FFFFFF" android:pathData="M5,4h14v3.4L10.2,16.6H19V20H5v-3.4L13.8,7.4H5z" />
</vector>
`;

const users = [
  'expo.modules.notifications.default_notification_icon',
  'com.google.firebase.messaging.default_notification_icon',
];

export const withNotificationIcon: ConfigPlugin = (config) => {
  const named = withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    for (const user of users) {
      AndroidConfig.Manifest.addMetaDataItemToMainApplication(
        application,
        user,
        `@drawable/${NAME}`,
        'resource',
      );
    }
    return mod;
  });
  return withDangerousMod(named, [
    'android',
    async (mod) => {
      const folder = join(mod.modRequest.platformProjectRoot, 'app/src/main/res/drawable');
      await mkdir(folder, { recursive: true });
      await writeFile(join(folder, `${NAME}.xml`), shape);
      return mod;
    },
  ]);
};
