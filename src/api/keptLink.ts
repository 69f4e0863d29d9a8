import { formatParams } from './attributionLinks';
import { EventName, emitEvent, type LinkParams } from './eventBus';
import { ofSession } from './sessionState';

/** The text that the app has acted on in this session. */
const actedOn = ofSession(() => ({ text: undefined as string | undefined }));

const kept = new WeakMap<LinkParams, 'first' | 'repeat'>();

/**
 * Whether a link's parameters come from the backend, which keeps those that brought the member and sends them with every
 * home page: what they name opens once a session.
 */
export const keptState = (params: LinkParams) => kept.get(params);

/** Tells of the link that brought the member, as of one from outside. */
export function emitKeptLink(text: string, params: LinkParams): void {
  const formatted = formatParams(params);
  kept.set(formatted, actedOn().text === text ? 'repeat' : 'first');
  actedOn().text = text;
  emitEvent({
    name: EventName.DEEP_LINK,
    data: { params: formatted, source: 'branch', url: params['~referring_link'] as string | undefined },
  });
}
