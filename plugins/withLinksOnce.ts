import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';
import { replaceOnce } from './edit.ts';

const creation = '    super.onCreate(null)';

/** Either Android has ended the app in the background, or the member has picked it from the list of open apps. */
const kotlin = `    val isFromRecents = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecents) intent.data = null
`;

/** Android starts the app again with the link that started it the first time. It has been followed. */
export const withLinksOnce: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    const { contents } = mod.modResults;
    mod.modResults.contents = replaceOnce(contents, creation, `${kotlin}${creation}`, 'MainActivity');
    return mod;
  });
