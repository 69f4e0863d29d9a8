/** One story of the full-screen story player. */
export interface InfoVideoStory {
  url: string;
  type: 'IMAGE' | 'VIDEO';
  durationMs: number;
  order: number;
}
