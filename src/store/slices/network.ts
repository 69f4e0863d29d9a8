import { createReducer, replacer } from '../createReducer';
import type { NetworkOverview } from '../records/network';

/** What the referral-network screens show. */
export interface NetworkState {
  activeTab: string;
  routes: { key: string; title: string }[];
  /** The statistic on the rows of each list. */
  invites: { stateView: string };
  full: { stateView: string };
  /** The statistics to choose from, by key, with their labels. */
  inviteFilters: Record<string, string>;
  fullFilters: Record<string, string>;
  /** The tab "Referred by" shows the referrer, offers to move under one, or stays empty. */
  referredView: 'details' | 'move' | 'invisible' | null;
  referrerSeatId: string | null;
  isFilterModalVisible: boolean;
  overview: NetworkOverview;
  /** Flips when the network goal was changed; its value means nothing. */
  networkGoalCallBack: boolean;
}

const initialState = (): NetworkState => ({
  activeTab: 'full',
  routes: [
    { key: 'invites', title: 'My invites' },
    { key: 'full', title: 'Full network' },
    { key: 'referred', title: 'Referred by' },
  ],
  invites: { stateView: 'inviteCount' },
  full: { stateView: 'inviteCount' },
  inviteFilters: {
    inviteCount: 'Invite count',
    lastInvite: 'Last invite',
    yourEarn: 'Your earn',
    lastPurchase: 'Last purchase',
    totalTransactions: 'Purchase count',
    totalSpentAmount: 'Total spent',
  },
  fullFilters: {
    inviteCount: 'Invite count',
    lastInvite: 'Last invite',
    yourEarn: 'Your earn',
    totalTransactions: 'Purchase count',
    totalSpentAmount: 'Total spent',
    referrerName: 'Invited by',
  },
  referredView: null,
  referrerSeatId: null,
  isFilterModalVisible: false,
  overview: { invitesQuantity: null, networkQuantity: null, inviteEffortGoal: null, growthGoalPercent: null },
  networkGoalCallBack: false,
});

const replace = replacer<NetworkState>();

export default createReducer(initialState, {
  SET_NETWORK_ACTIVE_TAB: replace('activeTab'),
  SET_NETWORK_INVITES_STATE_VIEW: (state, { invitesStateView }: { invitesStateView: string }) => ({
    ...state,
    invites: { stateView: invitesStateView },
  }),
  SET_NETWORK_FULL_STATE_VIEW: (state, { invitesStateView }: { invitesStateView: string }) => ({
    ...state,
    full: { stateView: invitesStateView },
  }),
  SET_NETWORK_MODAL_VISIBLE: replace('isFilterModalVisible'),
  SET_NETWORK_REFERRED_VIEW: replace('referredView'),
  SET_NETWORK_REFERRED_SEAT_ID: replace('referrerSeatId'),
  SET_NETWORK_OVERVIEW_DATA: replace('overview'),
  SET_NETWORK_GOAL: (state) => ({ ...state, networkGoalCallBack: !state.networkGoalCallBack }),
});
