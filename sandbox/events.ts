/** What the outside world does to the app. `sandbox/README.md` tells how the app's stand-ins take it. */
export type OutsideEvent =
  | { type: 'push'; message: Record<string, unknown>; opened: boolean }
  | { type: 'link'; params: Record<string, unknown> }
  | { type: 'inApp'; action?: { type: string; data?: string }; url?: string };

export class Events {
  readonly #listeners = new Set<(event: OutsideEvent) => void>();

  listen(listener: (event: OutsideEvent) => void): () => void {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  }

  get listeners(): number {
    return this.#listeners.size;
  }

  /** How many apps heard it. */
  emit(event: OutsideEvent): number {
    for (const listener of this.#listeners) listener(event);
    return this.#listeners.size;
  }
}
