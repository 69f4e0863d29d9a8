/** What a key feels like under the thumb. All follow the phone's own setting. */
export interface Haptics {
  /** A light tick: the key was taken. */
  selection(): void;
  /** A heavy knock: the key was refused. */
  heavyImpact(): void;
  /** What the member wanted has been done. */
  success(): void;
  /** It has been taken back. */
  failure(): void;
}
