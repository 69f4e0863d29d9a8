/*
 * Loads and changes the member's agreement on the cash balance, and keeps the settings in the
 * store. A load lays changes to the agreement over the server's answer, so that it does not undo
 * what the member has just chosen. An update shows the choice through `show`, sends it, and
 * replaces it with the settings the server returns. Both operations name the change by the same
 * key, `choice`, and log failures without a notification.
 */
import { graphql } from '@/api/graphql/graphql';
import { parseError } from '@/api/parseError';
import type { UserCashBalanceSettings } from '@/store/records/limits';
import { setUserCashBalanceSettings } from '@/store/slices/userCashBalanceSettings';
import { store } from '@/store/store';
import { changeAtOnce, loadBesideChanges } from '../generic/change';
import { askQuery } from '../generic/fetchQuery';

const USER_CASH_BALANCE_SETTINGS = graphql(`
  fragment UserCashBalanceSettings on UserCashBalanceSetting {
    userCashBalanceSettingsId
    acceptedTermsAndConditions
    allowWithdraw
  }
`);

const GET_USER_CASH_BALANCE_SETTINGS = graphql(
  `
    query getUserCashBalanceSettings($input: GetUserCashBalanceSettingsInput!) {
      getUserCashBalanceSettings(input: $input) {
        userCashBalanceSettings {
          ...UserCashBalanceSettings
        }
      }
    }
  `,
  [USER_CASH_BALANCE_SETTINGS],
);

const UPDATE_USER_CASH_BALANCE_SETTINGS = graphql(
  `
    mutation updateUserCashBalanceSettings($input: UpdateUserCashBalanceSettingsInput!) {
      updateUserCashBalanceSettings(input: $input) {
        userCashBalanceSettings {
          ...UserCashBalanceSettings
        }
      }
    }
  `,
  [USER_CASH_BALANCE_SETTINGS],
);

type Settings = UserCashBalanceSettings | null | undefined;

const fileName = 'useUserCashBalanceSettings';

/**
 * Names the change in `changeAtOnce` and is compared again in the load. With two different texts,
 * a load would no longer recognise the member's choice.
 */
const choice = 'agreement on the cash balance';
/**
 * A function, so that the user id is read at each request and follows whoever is signed in.
 */
const input = () => ({ userId: String(store.getState().user.user.userId) });
const hold = (settings: Settings) => store.dispatch(setUserCashBalanceSettings(settings));

async function load(): Promise<Settings> {
  const { data } = await askQuery(GET_USER_CASH_BALANCE_SETTINGS, { input: input() }, 'no-cache');
  return data?.getUserCashBalanceSettings?.userCashBalanceSettings;
}

/** Keeps what the server says. After a failure what is known stays, and nothing comes back. */
export async function getUserCashBalanceSettings(): Promise<Settings> {
  try {
    // Applied to the loaded settings for a change named `of`. If the server still says false while
    // the member's true is on its way, the result says true, and `allowWithdraw` stays as loaded.
    // Changes of another name leave the settings alone.
    const settings = await loadBesideChanges(load, (found, of, acceptedTermsAndConditions) =>
      of === choice ? { ...found, acceptedTermsAndConditions: acceptedTermsAndConditions === true } : found,
    );
    hold(settings);
    return settings;
  } catch (error) {
    const loggerDetails = { fileName, functionName: 'getUserCashBalanceSettings' };
    parseError(error, { loggerDetails, showNotification: false });
    return undefined;
  }
}

/**
 * The server takes nothing but the agreement: whether money may leave is not for the member to say. They agree once, and the
 * server hears of it when the line is good again. Answers what it has saved, if it has said so.
 */
export async function updateUserCashBalanceSettings(settings: {
  accepted_terms_and_conditions: boolean;
}): Promise<Settings> {
  // Both `send` and `ask` write here, so the settings that came last are the ones returned.
  let saved: Settings;
  const { ending } = await changeAtOnce({
    of: choice,
    to: settings.accepted_terms_and_conditions,
    isSentLater: true,
    async send({ mutate }) {
      const data = await mutate(UPDATE_USER_CASH_BALANCE_SETTINGS, {
        input: { ...input(), userCashBalanceSettings: settings },
      });
      saved = data?.updateUserCashBalanceSettings?.userCashBalanceSettings;
      if (saved) hold(saved);
      // Three answers: true when the server saved what was wanted, false when it saved the
      // opposite, undefined when it sent no settings. Wanting true and reading back false gives
      // false.
      return saved ? saved.acceptedTermsAndConditions === settings.accepted_terms_and_conditions : undefined;
    },
    // Reads the settings again to learn where the agreement stands. Unlike `send`, this gives the
    // state itself and does not compare it with the wanted one.
    async ask({ query }) {
      const data = await query(GET_USER_CASH_BALANCE_SETTINGS, { input: input() });
      saved = data?.getUserCashBalanceSettings?.userCashBalanceSettings;
      return saved ? saved.acceptedTermsAndConditions === true : undefined;
    },
    // Spreads the settings in the store first, so that showing the choice does not wipe
    // `allowWithdraw` or the id.
    show: (acceptedTermsAndConditions) =>
      hold({ ...store.getState().userCashBalanceSettings.settings, acceptedTermsAndConditions }),
    tell(cause) {
      const loggerDetails = { fileName, functionName: 'updateUserCashBalanceSettings' };
      parseError(cause, { loggerDetails, showNotification: false });
    },
  });
  // With any other ending nothing is returned, even if settings were received on the way.
  return ending === 'holds' ? saved : undefined;
}

/**
 * Created once for the module, so the hook returns the same object on each render and its
 * functions are stable as effect dependencies. The hook does not subscribe to the store, so a
 * change of the settings does not render its caller again.
 */
const operations = { getUserCashBalanceSettings, updateUserCashBalanceSettings };

/** Whether the member has accepted the agreement on the cash balance, and may take its money out. */
export const useUserCashBalanceSettings = () => operations;
