/** The icon names by which a tab is known, also in the member's record of pressed tabs. */
export const bottomNavigationEnum = {
  MAXIMIZE: 'maximize',
  TAG: 'tag',
  CASH: 'cash',
  PRESENT: 'present',
} as const;

/** The route that carries out an account set-up task. */
export const navigationToEnum = {
  FIRST_PURCHASE: 'TabPay',
  LOCATION_AND_PUSH: 'GetPermissions',
  NETWORK_GOAL: 'SetGoalUserinputs',
  LINK_BANK_ACCOUNT: 'ACHIntroduction',
  SET_BIRTHDAY: 'UpdateDateOfBirth',
  LEARN_TO_EARN: 'LearnToEarn',
  SET_PREFERRED_ACCOUNT: 'PreferredAccount',
  BUILD_CREDIT: 'BuildCredit',
} as const;

/** What the button of an account set-up task says. */
export const titleEnum = {
  FIRST_PURCHASE: 'Pay now',
  LOCATION_AND_PUSH: 'Enable',
  NETWORK_GOAL: 'Set goal',
  LINK_BANK_ACCOUNT: 'Link account',
} as const;
