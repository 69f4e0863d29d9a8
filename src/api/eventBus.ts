import { buffer, debounceTime, filter, type Observable, Subject, Subscription } from 'rxjs';

export const EventName = {
  DEEP_LINK: 'deep-link',
  REQUEST_LOCATION_PERMISSION: 'request-location-permission',
  UPDATE_FOLLOWING_STATUS: 'update-following-status',
  UPDATE_POST_FIELDS: 'update-post-fields',
} as const;

/** A value that held commas arrives as the list of its parts. */
export type LinkParams = Record<string, unknown>;

export interface DeepLink {
  params?: LinkParams;
  source: 'branch' | 'iterable';
  url?: string;
}

export interface FollowingStatusEvent {
  name: 'update-following-status';
  userId: string;
  operation: 'follow' | 'unfollow';
}

/** `fields` is merged into the post that is shown. An edit brings the whole post and no operation. */
export interface PostFieldsEvent {
  name: 'update-post-fields';
  postId: string;
  fields: Record<string, unknown>;
  operation?: 'like' | 'undo-like';
}

interface KnownEvents {
  'deep-link': { name: 'deep-link'; data?: DeepLink };
  'request-location-permission': { name: 'request-location-permission' };
  'update-following-status': FollowingStatusEvent;
  'update-post-fields': PostFieldsEvent;
}

type KnownName = keyof KnownEvents;

/** In-app messages also emit names of their own, to which nobody listens. */
export type AppEvent = KnownEvents[KnownName] | { name: string };

const bus = new Subject<AppEvent>();
let subscriptions = new Subscription();

/** Links that came before the app could open one. Others who listen for links have heard them at once. */
let early: KnownEvents['deep-link'][] | undefined = [];

/** Reaches everyone who listens now, before it returns. A link is also kept until the app can open one. */
export function emitEvent(event: AppEvent): void {
  if (early && event.name === EventName.DEEP_LINK) early.push(event as KnownEvents['deep-link']);
  bus.next(event);
}

/** Hears every link, and first those that came before anybody could. */
export function onLink(open: (link?: DeepLink) => void): () => void {
  const links = getStreamForEvent(EventName.DEEP_LINK).subscribe(({ data }) => open(data));
  const unheard = early ?? [];
  early = undefined;
  for (const { data } of unheard) open(data);
  return () => links.unsubscribe();
}

export function getStreamForEvent<Name extends KnownName>(name: Name): Observable<KnownEvents[Name]> {
  return bus.pipe(filter((event): event is KnownEvents[Name] => event.name === name));
}

/**
 * Lists of events, one for each pause after an event of this name. A list holds everything that came since the
 * last one, whatever its name.
 */
export function getDebouncedStreamForEvent(name: KnownName, quietMs = 1000): Observable<AppEvent[]> {
  return bus.pipe(buffer(getStreamForEvent(name).pipe(debounceTime(quietMs))));
}

/** Listens until `cleanup`. Whoever has to stop earlier subscribes to the stream. */
export function onEvent<Name extends KnownName>(
  name: Name,
  handler: (event: KnownEvents[Name]) => void,
): void {
  subscriptions.add(getStreamForEvent(name).subscribe(handler));
}

export function cleanup(): void {
  subscriptions.unsubscribe();
  subscriptions = new Subscription();
}
