import graphqlClient from '@/api/graphql/client';
import { graphql } from '@/api/graphql/graphql';
import { parseError } from '@/api/parseError';
import type { UserCashBalanceSettings } from '@/store/records/limits';
import { setUserCashBalanceSettings } from '@/store/slices/userCashBalanceSettings';
import { store } from '@/store/store';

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

/** Keeps what the server says. After a failure what is known stays, and nothing comes back. */
async function keep(functionName: string, ask: (userId: string) => Promise<Settings>): Promise<Settings> {
  try {
    const settings = await ask(String(store.getState().user.user.userId));
    store.dispatch(setUserCashBalanceSettings(settings));
    return settings;
  } catch (error) {
    const loggerDetails = { fileName: 'useUserCashBalanceSettings', functionName };
    parseError(error, { loggerDetails, showNotification: false });
    return undefined;
  }
}

const operations = {
  getUserCashBalanceSettings: () =>
    keep('getUserCashBalanceSettings', async (userId) => {
      const { data } = await graphqlClient.query({
        query: GET_USER_CASH_BALANCE_SETTINGS,
        variables: { input: { userId } },
        fetchPolicy: 'no-cache',
      });
      return data?.getUserCashBalanceSettings?.userCashBalanceSettings;
    }),
  /** The server takes nothing but the agreement: whether money may leave is not for the member to say. */
  updateUserCashBalanceSettings: (userCashBalanceSettings: { accepted_terms_and_conditions: boolean }) =>
    keep('updateUserCashBalanceSettings', async (userId) => {
      const { data } = await graphqlClient.mutate({
        mutation: UPDATE_USER_CASH_BALANCE_SETTINGS,
        variables: { input: { userId, userCashBalanceSettings } },
      });
      return data?.updateUserCashBalanceSettings?.userCashBalanceSettings;
    }),
};

/** Whether the member has accepted the agreement on the cash balance, and may take its money out. */
export const useUserCashBalanceSettings = () => operations;
