/*
 * Joins the reducers of the slices into the one reducer that makes up the store's state.
 * `combineReducers` sends every action to every slice reducer and hands each one only the state
 * under its own key, so one action may change several slices and no reducer sees its neighbours
 * here. The keys are therefore the names by which selectors reach a slice. Two reducers are
 * exported under other names and get their key by hand: `biometryReducer` stands under `biometry`,
 * `calendarEventReducer` under `calendarEvents`. If no slice changes, the state object stays the
 * same one.
 */
import { combineReducers } from 'redux';
import accountResolutionCenter from './slices/accountResolutionCenter';
import accountSeats from './slices/accountSeats';
import ach from './slices/ach';
import alerts from './slices/alerts';
import attribution from './slices/attribution';
import auth from './slices/auth';
import banking from './slices/banking';
import { biometryReducer } from './slices/biometry';
import { calendarEventReducer } from './slices/calendarEvents';
import campaigns from './slices/campaigns';
import challenges from './slices/challenges';
import contacts from './slices/contacts';
import declineAlert from './slices/declineAlert';
import documentVerification from './slices/documentVerification';
import earn from './slices/earn';
import giftCard from './slices/giftCard';
import homepage from './slices/homepage';
import idempotentTransactions from './slices/idempotentTransactions';
import introTooltip from './slices/introTooltip';
import limitsAndStats from './slices/limitsAndStats';
import merchants from './slices/merchants';
import moveMoney from './slices/moveMoney';
import nativePayment from './slices/nativePayment';
import navigation from './slices/navigation';
import network from './slices/network';
import networkList from './slices/networkList';
import newAddress from './slices/newAddress';
import newCard from './slices/newCard';
import notification from './slices/notification';
import party from './slices/party';
import pay from './slices/pay';
import payment from './slices/payment';
import pendingActions from './slices/pendingActions';
import pendingMessages from './slices/pendingMessages';
import permissions from './slices/permissions';
import privacy from './slices/privacy';
import registration from './slices/registration';
import selectedAccount from './slices/selectedAccount';
import socialNetwork from './slices/socialNetwork';
import spendPower from './slices/spendPower';
import user from './slices/user';
import userCashBalanceSettings from './slices/userCashBalanceSettings';
import userVirtualCardSettings from './slices/userVirtualCardSettings';
import validationErrors from './slices/validationErrors';
import virtualCards from './slices/virtualCards';
import wallet from './slices/wallet';

/** Every slice of the store. A new one also gets its line in `owners.ts`, which says whose it is. */
export const slices = combineReducers({
  accountSeats,
  accountResolutionCenter,
  documentVerification,
  wallet,
  network,
  networkList,
  pay,
  moveMoney,
  registration,
  payment,
  earn,
  alerts,
  challenges,
  privacy,
  merchants,
  selectedAccount,
  user,
  banking,
  newCard,
  newAddress,
  giftCard,
  virtualCards,
  userVirtualCardSettings,
  introTooltip,
  contacts,
  socialNetwork,
  campaigns,
  attribution,
  limitsAndStats,
  ach,
  userCashBalanceSettings,
  permissions,
  auth,
  party,
  notification,
  pendingMessages,
  nativePayment,
  navigation,
  biometry: biometryReducer,
  calendarEvents: calendarEventReducer,
  validationErrors,
  homepage,
  pendingActions,
  spendPower,
  idempotentTransactions,
  declineAlert,
});

/**
 * Read off the reducer, so that it follows the slices by itself. The table in `owners.ts` is
 * checked against its keys: a slice without an owner does not compile, nor does an owner whose
 * slice is gone. Each `keeps` there also takes its slice's type from here, so renaming a field
 * that one of them picks shows up as a type error.
 */
export type RootState = ReturnType<typeof slices>;
