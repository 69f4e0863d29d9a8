import type { ComponentType } from 'react';

export interface UpdatePolicy {
  /** How long the app must have been away before a downloaded update is installed, mandatory ones too. */
  minimumBackgroundSeconds: number;
}

/**
 * Over-the-air script updates. Only bundles signed with the key in the build are ever installed. One that failed to
 * start is rolled back and, by the library's own rule, never tried again: it takes a new one to mend it.
 */
export interface Updates {
  /** Looks for updates each time the app resumes and installs them at a later suspend. */
  wrap<P extends object>(root: ComponentType<P>, policy: UpdatePolicy): ComponentType<P>;
  /** For a sign-up, from its first page until the home page. */
  allowRestart(): void;
  forbidRestart(): void;
  /** For anything else that a restart would lose: nothing restarts the app until the answer is called. */
  keepRunning(): () => void;
  /** Null when no update is installed. Rejects when that cannot be read. */
  installedLabel(): Promise<string | null>;
}
