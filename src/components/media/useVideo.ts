import { useEventListener } from 'expo';
import { useVideoPlayer } from 'expo-video';
import { useEffect } from 'react';
import { useOnAppReturn } from '@/hooks/app/useOnAppReturn';

interface VideoEvents {
  /** Told the playback position in seconds. */
  onProgress?: (seconds: number) => void;
  onLoad?: () => void;
  onEnd?: () => void;
  onError?: (error: unknown) => void;
}

/** A player for one address. It waits to be played. */
export function useVideo(
  address: string,
  { onProgress, onLoad, onEnd, onError }: VideoEvents,
  { muted = false } = {},
) {
  const player = useVideoPlayer(address || null, (fresh) => {
    fresh.muted = muted;
    // By itself it ends the music that the member listens to.
    fresh.audioMixingMode = 'duckOthers';
    if (onProgress) fresh.timeUpdateEventInterval = 0.25;
  });
  useEventListener(player, 'statusChange', ({ status, error }) => {
    if (status === 'readyToPlay') onLoad?.();
    if (status === 'error') onError?.(error);
  });
  useEventListener(player, 'playToEnd', () => onEnd?.());
  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.(currentTime));

  // A stored video may be ready before anybody listens.
  useEffect(() => {
    if (player.status === 'readyToPlay') onLoad?.();
  }, [player]);
  return player;
}

/** Plays from the start on. */
export function usePlaying(player: ReturnType<typeof useVideo>): void {
  // Android answers null where there is no result, and React would call that once the page is left.
  useEffect(() => void player.play(), [player]);
}

/** For a video without controls. Phones stop it while the app is away, and nobody else could start it again. */
export function usePlayingOn(player: ReturnType<typeof useVideo>): void {
  usePlaying(player);
  useOnAppReturn(() => player.play());
}
