import { useEffect, useState } from 'react';
import { isRefusal } from '@/api/isRefusal';
import { logError } from '@/api/logger';
import { failureJson } from '@/api/redact';
import { settings } from '@/constants/settings';
import { getErrorStatus } from '@/errors/errorRecords';
import { useKeepFresh } from '../app/useKeepFresh';
import { useAskAgain } from './useAskAgain';

interface Fetched<Body> {
  /** An empty list until an answer has come. */
  response: Body | never[];
  error?: unknown;
  isLoading: boolean;
}

async function ask(path: string) {
  const answer = await fetch(`${settings.contentHost}/api/v1${path}`, {
    headers: {
      Authorization: `Basic ${btoa(settings.contentCredential)}`,
      'Content-Type': 'application/json',
    },
  });
  return answer.json();
}

/**
 * One GET from the content server, when the component mounts, and again for whoever comes back later or had no network. A later
 * change of the path asks nothing.
 */
export function useFetch<Body = unknown>(path: string): Fetched<Body> {
  const [fetched, setFetched] = useState<Fetched<Body>>({ response: [], isLoading: true });

  async function load(): Promise<boolean> {
    try {
      setFetched({ response: await ask(path), isLoading: false });
      return true;
    } catch (error) {
      logError(`REST endpoint: ${path}${failureJson(error)}`);
      const failure: Fetched<Body> = { response: [], error, isLoading: false };
      // What is held stays.
      setFetched((held) => (held.isLoading ? failure : held));
      return false;
    }
  }
  useEffect(() => void load(), []);
  useKeepFresh(load, !fetched.isLoading && !fetched.error);
  // What the server has refused it would refuse again, unless it was only asked too often.
  const { error } = fetched;
  useAskAgain(!!error && (!isRefusal(error) || getErrorStatus(error) === 429), load);

  return fetched;
}
