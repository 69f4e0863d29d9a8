import { NavigationService } from '@/navigation/NavigationService';
import { askedTogether } from '../generic/askedTogether';
import { askInDialog } from '../generic/askInDialog';
import { areUnfinished } from './useUnfinished';

/** They are asked once on a page, however much would lead them away meanwhile: the last one leads on. */
const mayLeave = askedTogether(async (page: string | undefined): Promise<boolean> => {
  const answer = await askInDialog({
    title: 'Leave this page?',
    message: 'What you have begun here is not finished yet.',
    buttons: [{ text: 'Stay', style: 'cancel' }, { text: 'Leave' }],
  });
  // A payment may have ended meanwhile: its result is no page that they wanted to leave.
  return answer === 'Leave' && page === NavigationService.keyInFront();
});

/** Whether these pages, which are named by their keys, may close. Whoever is in the middle of something on them is asked. */
export const mayClose = async (pages: readonly string[]): Promise<boolean> =>
  !areUnfinished(pages) || mayLeave(NavigationService.keyInFront());
