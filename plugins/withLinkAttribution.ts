import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppDelegate,
  withDangerousMod,
  withInfoPlist,
  withMainActivity,
  withMainApplication,
} from 'expo/config-plugins';
import { insertAfter } from './edit.ts';

const swiftLinks = `  public override func application(
    _ app: UIApplication, open url: URL, options: [UIApplication.OpenURLOptionsKey: Any] = [:]
  ) -> Bool {
    let taken = RNBranch.application(app, open: url, options: options)
    return super.application(app, open: url, options: options) || taken
  }

  public override func application(
    _ application: UIApplication, continue userActivity: NSUserActivity,
    restorationHandler: @escaping ([UIUserActivityRestoring]?) -> Void
  ) -> Bool {
    let taken = RNBranch.continue(userActivity)
    return super.application(application, continue: userActivity, restorationHandler: restorationHandler) || taken
  }
`;

/** The address that ends a sign-in brings the member's tokens, and the SDK writes what it gets into the phone's log. */
const kotlinLinks = `  private fun endsSignIn(intent: Intent) = intent.dataString?.contains("Token=", true) == true

  override fun onStart() {
    super.onStart()
    RNBranchModule.initSession(if (endsSignIn(intent)) null else intent.data, this)
  }

  override fun onNewIntent(intent: Intent) {
    super.onNewIntent(intent)
    if (!endsSignIn(intent)) RNBranchModule.onNewIntent(intent)
  }
`;

const withIos: ConfigPlugin<{ key: string }> = (config, { key }) => {
  const keyed = withInfoPlist(config, (mod) => {
    mod.modResults.branch_key = { live: key };
    return mod;
  });
  const started = withAppDelegate(keyed, (mod) => {
    const start = '    RNBranch.initSession(launchOptions: launchOptions, isReferrable: true)';
    const within = insertAfter(
      mod.modResults.contents,
      '    reactNativeFactory = factory',
      start,
      'AppDelegate',
    );
    const opening = 'class AppDelegate: ExpoAppDelegate, ExpoReactNativeFactoryProvider {';
    mod.modResults.contents = insertAfter(within, opening, swiftLinks, 'AppDelegate');
    return mod;
  });
  return withDangerousMod(started, [
    'ios',
    async (mod) => {
      const { platformProjectRoot, projectName = '' } = mod.modRequest;
      const header = join(platformProjectRoot, projectName, `${projectName}-Bridging-Header.h`);
      const line = '#import <RNBranch/RNBranch.h>\n';
      const text = await readFile(header, 'utf8');
      if (!text.includes(line)) await writeFile(header, `${text}\n${line}`);
      return mod;
    },
  ]);
};

const withAndroid: ConfigPlugin<{ key: string }> = (config, { key }) => {
  const keyed = withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(application, 'io.branch.sdk.BranchKey', key);
    return mod;
  });
  const started = withMainApplication(keyed, (mod) => {
    mod.modResults.contents = insertAfter(
      mod.modResults.contents,
      '    loadReactNative(this)',
      '    io.branch.rnbranch.RNBranchModule.getAutoInstance(this)',
      'MainApplication',
    );
    return mod;
  });
  return withMainActivity(started, (mod) => {
    const opening = 'class MainActivity : ReactActivity() {';
    const within = insertAfter(mod.modResults.contents, opening, kotlinLinks, 'MainActivity');
    const imports = 'import android.content.Intent\nimport io.branch.rnbranch.RNBranchModule';
    mod.modResults.contents = insertAfter(within, 'package com.zelto.app', imports, 'MainActivity');
    return mod;
  });
};

/** The link-attribution SDK brings no plugin of its own. Its key stands in both native projects. */
export const withLinkAttribution: ConfigPlugin<{ key: string }> = (config, props) =>
  withAndroid(withIos(config, props), props);
