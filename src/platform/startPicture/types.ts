/** What the phone shows of the app before its script has drawn anything. */
export interface StartPicture {
  /** Until it is hidden, or some seconds have passed. Otherwise it would go with the first view, which is empty. */
  keep(): void;
  hide(): void;
}
