import { mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { AndroidConfig, type ConfigPlugin, withAndroidManifest, withDangerousMod } from 'expo/config-plugins';

const affinity = (name: string) =>
  `<resources><string name="task_affinity" translatable="false">${name}</string></resources>\n`;

/**
 * Until Android 11 an app that names our task's affinity as its own can lay a page into it, which then looks like ours. Without
 * one it can't. From there on the usual one stays: by it a browser's answer finds the page of the SDK that waits for it.
 */
export const withOwnTask: ConfigPlugin = (config) => {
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
