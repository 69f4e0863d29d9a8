import { useState } from 'react';
import { loadFirstParties } from './loadParties';

/** Loads what the pages about parties show, and tells how it went. */
export function useFirstParties(before: 'loading' | 'loaded' = 'loading') {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>(before);

  async function load() {
    setState('loading');
    setState((await loadFirstParties()) ? 'loaded' : 'failed');
  }

  return { state, load };
}
