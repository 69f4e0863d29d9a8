/** Names of the campaigns through which features open to members in phases. */
export const PARTIES = 'PARTIES';
export const VIRTUAL_CARDS = 'VIRTUAL_CARDS';
export const SCHEDULED_TASKS = 'SCHEDULED_TASKS';
export const MAXIMIZE_ROYALTIES = 'MAXIMIZE_ROYALTIES';
export const CASH_BALANCE_DEPOSIT = 'CASH_BALANCE_DEPOSIT';
export const TOKENIZED_VIRTUAL_CARDS = 'TOKENIZED_VIRTUAL_CARDS';
export const MULTI_USE_VIRTUAL_CARDS = 'MULTI_USE_VIRTUAL_CARDS';
/** Digital-wallet cards of any issuing bank; the three below open one bank each. */
export const MULTIPLE_VIRTUAL_CARD_BINS = 'MULTIPLE_VIRTUAL_CARD_BINS';
export const VC_Pathward_Bank = 'VC_Pathward_Bank';
export const VC_CFSB_Bank = 'VC_CFSB_Bank';
export const VC_Sutton_Bank = 'VC_Sutton_Bank';

/** How the offer of a digital-wallet card names its issuing bank. */
export const VC_Pathward_Bank_Redemption_Information = 'Pathward Bank';
export const VC_CFSB_Bank_Redemption_Information = 'Community Federal Savings Bank';
export const VC_Sutton_Bank_Redemption_Information = 'Sutton Bank';
