import { useState } from 'react';
import {
  type AppEvent,
  type FollowingStatusEvent,
  getDebouncedStreamForEvent,
  getStreamForEvent,
  type PostFieldsEvent,
} from '@/api/eventBus';
import { useFocusEffect, useIsFocused, useNavigation } from '../app/navigationHooks';
import { useObservable } from '../generic/useObservable';
import { useSteady } from '../generic/useSteady';

const follows = getStreamForEvent('update-following-status');
const pauses = getDebouncedStreamForEvent('update-following-status');
const postChanges = getStreamForEvent('update-post-fields');

/**
 * Every follow and unfollow once, in order: at once on the page in front. One that lies behind others is told in one go,
 * after a pause or when the member comes back to it.
 */
export function useFollows(apply: (events: FollowingStatusEvent[]) => void): void {
  const navigation = useNavigation();
  const [waiting] = useState<FollowingStatusEvent[]>(() => []);
  const applyWaiting = useSteady(() => {
    if (waiting.length > 0) apply(waiting.splice(0));
  });
  const take = useSteady((event: FollowingStatusEvent) => {
    waiting.push(event);
    if (navigation.isFocused()) applyWaiting();
  });
  useObservable(follows, take);
  useObservable(pauses, applyWaiting);
  useFocusEffect(applyWaiting);
}

/** Every change of a post once, in order, also on a page that lies behind others. */
export function usePostChanges(apply: (event: PostFieldsEvent) => void): void {
  useObservable(postChanges, useSteady(apply));
}

/** The latest follow by itself for the page in front, and for one behind others the latest that came together. */
export function useFollowUserEvent() {
  const isFocused = useIsFocused();
  const [latest, setLatest] = useState<FollowingStatusEvent>();
  const [batch, setBatch] = useState<AppEvent[]>();
  useObservable(follows, setLatest);
  useObservable(pauses, setBatch);
  return {
    followEventsStream: isFocused ? latest : null,
    followEventsBackground: isFocused ? null : batch,
  };
}

/** The latest change of a post. */
export function usePostActionsEvent() {
  const [postUpdateEventsStream, setLatest] = useState<PostFieldsEvent>();
  useObservable(postChanges, setLatest);
  return { postUpdateEventsStream };
}
