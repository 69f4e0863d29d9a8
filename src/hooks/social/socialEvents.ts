import { useState } from 'react';
import {
  type FollowingStatusEvent,
  getDebouncedStreamForEvent,
  getStreamForEvent,
  type PostFieldsEvent,
} from '@/api/eventBus';
import { useFocusEffect, useNavigation } from '../app/navigationHooks';
import { useObservable } from '../generic/useObservable';
import { useSteady } from '../generic/useSteady';

const follows = getStreamForEvent('update-following-status');
const pauses = getDebouncedStreamForEvent('update-following-status');
const postChanges = getStreamForEvent('update-post-fields');

/**
 * Every follow and unfollow once, in order: at once on the page in front. One that lies behind others is told in one go,
 * after a pause or when the member comes back to it.
 */
export function useFollowUserEvent(apply: (events: FollowingStatusEvent[]) => void): void {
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
export function usePostActionsEvent(apply: (event: PostFieldsEvent) => void): void {
  useObservable(postChanges, useSteady(apply));
}
