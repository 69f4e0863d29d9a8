import { ofSession } from '@/api/sessionState';

/**
 * For what is loaded from several places: of its answers the one counts that was asked for last, whichever comes first. Call it
 * as a request leaves; what it returns says, when the answer is there, whether to keep that. An answer for a member who has
 * left never counts.
 */
export function newestAnswer() {
  const answers = ofSession(() => ({ asked: 0, held: 0 }));

  return function ask(): () => boolean {
    const own = answers();
    own.asked += 1;
    const number = own.asked;
    return () => {
      if (own !== answers() || number < own.held) return false;
      own.held = number;
      return true;
    };
  };
}
