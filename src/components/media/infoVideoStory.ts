/** One picture or video of a story sequence. */
export interface InfoVideoStory {
  url: string;
  /** Anything but "IMAGE" is a video. */
  type: 'IMAGE' | 'VIDEO' | (string & Record<never, never>);
  /** How long it stays, counted from when it has loaded. */
  durationMs: number;
  /** Its place in its campaign. Lists come sorted. */
  order: number;
}
