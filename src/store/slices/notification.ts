import { createReducer, replacer } from '../createReducer';

/** A pop-up about another member. */
export interface NotificationState {
  popupNotificationVisible: boolean;
  userId: string | null;
  userName: string;
}

const initialState = (): NotificationState => ({
  popupNotificationVisible: false,
  userId: null,
  userName: '',
});

const replace = replacer<NotificationState>();

export default createReducer(initialState, {
  SET_POPUP_NOTIFICATION_VISIBLE: replace('popupNotificationVisible'),
  SET_POPUP_NOTIFICATION_DATA: (state, { data }: { data?: { userId: string; userName: string } }) => ({
    ...state,
    userId: data?.userId ?? null,
    userName: data?.userName ?? '',
  }),
});
