import { useEffect, useState } from 'react';
import { logError } from '@/api/logger';
import { failureJson } from '@/api/redact';
import { settings } from '@/constants/settings';

interface Fetched<Body> {
  /** An empty list until an answer has come. */
  response: Body | never[];
  error?: unknown;
  isLoading: boolean;
}

/** One GET from the content server, when the component mounts. A later change of the path asks nothing. */
export function useFetch<Body = unknown>(path: string): Fetched<Body> {
  const [fetched, setFetched] = useState<Fetched<Body>>({ response: [], isLoading: true });

  useEffect(() => {
    async function load() {
      try {
        const answer = await fetch(`${settings.contentHost}/api/v1${path}`, {
          headers: {
            Authorization: `Basic ${btoa(settings.contentCredential)}`,
            'Content-Type': 'application/json',
          },
        });
        setFetched({ response: await answer.json(), isLoading: false });
      } catch (error) {
        logError(`REST endpoint: ${path}${failureJson(error)}`);
        setFetched({ response: [], error, isLoading: false });
      }
    }
    void load();
  }, []);

  return fetched;
}
