import { type ConfigPlugin, withAppDelegate, withMainActivity } from 'expo/config-plugins';
import { insertAfter } from './edit.ts';

const kotlin = `    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) setRecentsScreenshotEnabled(false)`;

/** An iPhone takes its picture right after the app has gone to the background. */
const swift = `  private lazy var cover = UIView()

  public override func applicationDidEnterBackground(_ application: UIApplication) {
    super.applicationDidEnterBackground(application)
    guard let window = window else { return }
    cover.backgroundColor = .white
    cover.frame = window.bounds
    window.addSubview(cover)
  }

  public override func applicationWillEnterForeground(_ application: UIApplication) {
    super.applicationWillEnterForeground(application)
    cover.removeFromSuperview()
  }
`;

/**
 * Keeps balances, codes and names out of the phone's list of open apps. Android has a switch for it from 13 on; before, pages
 * with secrets cover themselves.
 */
export const withHiddenPages: ConfigPlugin = (config) => {
  const onAndroid = withMainActivity(config, (mod) => {
    const { contents } = mod.modResults;
    mod.modResults.contents = insertAfter(contents, '    super.onCreate(null)', kotlin, 'MainActivity');
    return mod;
  });
  return withAppDelegate(onAndroid, (mod) => {
    const opening = 'class AppDelegate: ExpoAppDelegate, ExpoReactNativeFactoryProvider {';
    mod.modResults.contents = insertAfter(mod.modResults.contents, opening, swift, 'AppDelegate');
    return mod;
  });
};
