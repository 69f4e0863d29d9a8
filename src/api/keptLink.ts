import { store } from '@/store/store';
import { md5 } from '@/utils/md5';
import { formatParams } from './attributionLinks';
import { EventName, emitEvent, type LinkParams } from './eventBus';

const kept = new WeakMap<LinkParams, 'first' | 'repeat'>();

/**
 * Whether a link's parameters come from the backend, which keeps those that brought the member and sends them with every
 * home page: what they name opens once for good.
 */
export const keptState = (params: LinkParams) => kept.get(params);

/** Tells of the link that brought the member, as of one from outside. */
export function emitKeptLink(text: string, params: LinkParams): void {
  const formatted = formatParams(params);
  const { userId } = store.getState().user.user;
  const { followedLinks } = store.getState().homepage;
  const link = md5(text);
  const isRepeat = !!userId && followedLinks[userId] === link;
  kept.set(formatted, isRepeat ? 'repeat' : 'first');
  if (userId && !isRepeat)
    store.dispatch({ type: 'SET_FOLLOWED_LINKS', followedLinks: { ...followedLinks, [userId]: link } });
  emitEvent({
    name: EventName.DEEP_LINK,
    data: { params: formatted, source: 'branch', url: params['~referring_link'] as string | undefined },
  });
}
