import { useState } from 'react';
import { loadFirstParties, outdateParties } from './loadParties';

/** Loads what the pages about parties show, and tells how it went. */
export function useFirstParties(before: 'loading' | 'loaded' = 'loading') {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>(before);

  async function load() {
    setState('loading');
    setState((await loadFirstParties()) ? 'loaded' : 'failed');
  }

  /** For whoever has waited long: whatever an earlier request still waits for. */
  function askAtOnce() {
    outdateParties();
    void load();
  }

  return { state, load, askAtOnce };
}
