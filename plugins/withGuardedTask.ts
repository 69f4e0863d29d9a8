import { mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withDangerousMod,
  withMainActivity,
} from 'expo/config-plugins';
import { insertAfter } from './edit.ts';

/** Holds the window's content back from the list of open apps. Older phones are left to the pages' own covers. */
const NO_PICTURE = `    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) setRecentsScreenshotEnabled(false)`;

const affinity = (name: string) =>
  `<resources><string name="task_affinity" translatable="false">${name}</string></resources>\n`;

/**
 * Until Android 11 an app that names our task's affinity as its own can lay a page into it, which then looks like ours. Without
 * one it can't. From there on the usual one stays: by it a browser's answer finds the page of the SDK that waits for it.
 */
const withAffinity: ConfigPlugin = (config) => {
  const named = withAndroidManifest(config, (mod) => {
    AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults).$['android:taskAffinity'] =
      '@string/task_affinity';
    return mod;
  });
  return withDangerousMod(named, [
    'android',
    async (mod) => {
      const resources = join(mod.modRequest.platformProjectRoot, 'app/src/main/res');
      for (const [folder, name] of [
        ['values', ''],
        ['values-v30', mod.android?.package ?? ''],
      ] as const) {
        await mkdir(join(resources, folder), { recursive: true });
        await writeFile(join(resources, folder, 'task.xml'), affinity(name));
      }
      return mod;
    },
  ]);
};

/** What other apps, and whoever looks through the open ones, get of the app on Android. */
export const withGuardedTask: ConfigPlugin = (config) =>
  withMainActivity(withAffinity(config), (mod) => {
    const { contents } = mod.modResults;
    mod.modResults.contents = insertAfter(contents, '    super.onCreate(null)', NO_PICTURE, 'MainActivity');
    return mod;
  });
