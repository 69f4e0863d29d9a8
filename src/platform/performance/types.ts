/** Measures how long something takes in the field. */
export interface Performance {
  /** Begins a measurement and answers how to end it. */
  startTrace(name: string): () => void;
}
