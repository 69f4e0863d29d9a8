import { store } from '@/store/store';
import { logoutUser } from '../session/logout';

/**
 * For a member who has just changed what they sign in with: nobody may find the old session open behind the login
 * screen. It shows the walkthrough at once; where to go from there is the caller's next step.
 */
export function leaveSession(): void {
  if (store.getState().user.user.userId) void logoutUser();
}
