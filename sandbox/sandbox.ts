import { createWorld } from './createWorld.ts';
import { Events } from './events.ts';
import { Faults } from './faults.ts';
import type { RecordedRequest } from './recorder.ts';
import type { World } from './world/world.ts';

/** One running backend: its world and what a test or a person can ask of it besides. */
export interface Sandbox {
  world: World;
  faults: Faults;
  events: Events;
  requests: RecordedRequest[];
  /** Where the app itself is served: links open it there. */
  appUrl: string;
  /** Who comes in next without a password. */
  nextSignIn?: string;
}

export function createSandbox(appUrl: string): Sandbox {
  return { world: createWorld(), faults: new Faults(), events: new Events(), requests: [], appUrl };
}

export function resetSandbox(sandbox: Sandbox): void {
  sandbox.world = createWorld();
  sandbox.faults.releaseAll();
  sandbox.faults = new Faults();
  sandbox.requests = [];
}
