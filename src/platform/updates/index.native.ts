import * as ExpoUpdates from 'expo-updates';
import { createElement, useEffect } from 'react';
import { sessionReplay } from '@/platform/sessionReplay';
import { system } from '@/platform/system';
import { keepRunning } from './holds';
import { forgetRestart, hasRestarted, noteRestart } from './restarted';
import { RestartGate } from './restartGate';
import type { Updates } from './types';

const gate = new RestartGate(async () => {
  await noteRestart();
  try {
    await ExpoUpdates.reloadAsync();
  } catch (error) {
    await forgetRestart();
    throw error;
  }
});

/** Also where a bundle with a wrong signature ends: it is not stored, and the running script stays. */
function logFailure(error: unknown) {
  sessionReplay.log('error', `App update failed: ${error}`);
}

async function lookForUpdate() {
  const found = await ExpoUpdates.checkForUpdateAsync();
  // An update that was taken back is no new one: the phone returns to the script of its build.
  if (!found.isAvailable && !found.isRollBackToEmbedded) return;
  const fetched = await ExpoUpdates.fetchUpdateAsync();
  if (fetched.isNew || fetched.isRollBackToEmbedded) gate.downloaded();
}

export const updates: Updates = {
  wrap(Root, { minimumBackgroundSeconds }) {
    if (!ExpoUpdates.isEnabled) return Root;
    void hasRestarted();
    return function UpdatedRoot(props) {
      useEffect(
        () =>
          system.onAppState((state) => {
            if (state === 'background') gate.left(Date.now());
            if (state !== 'active') return;
            gate
              .resumed(Date.now(), minimumBackgroundSeconds)
              .then((restarting) => (restarting ? undefined : lookForUpdate()))
              .catch(logFailure);
          }),
        [],
      );
      return createElement(Root, props);
    };
  },
  allowRestart: () => gate.allow(),
  forbidRestart: () => gate.forbid(),
  keepRunning,
  async installedLabel() {
    if (!ExpoUpdates.isEnabled || ExpoUpdates.isEmbeddedLaunch) return null;
    return ExpoUpdates.updateId;
  },
};
