import { sessionReplay } from '@/platform/sessionReplay';
import { variablesJson } from '../redact';

/** The main service's fetch: writes each operation, and how long its answer took to read, into the session's log. */
export const loggingFetch: typeof fetch = async (input, init) => {
  const { query = '', operationName, variables } = JSON.parse(String(init?.body ?? '{}'));
  const response = await fetch(input, init);
  const kind = query.includes('mutation') ? 'mutation ' : 'query ';
  const readText = response.text.bind(response);
  response.text = async () => {
    const started = Date.now();
    const text = await readText();
    const answer = `(in ${Date.now() - started}ms) (${text.length} bytes)`;
    const sent = `variables: {${variablesJson(variables)}}`;
    sessionReplay.log('debug', `${query} ${operationName} ${kind} ${answer} ${sent}`);
    return text;
  };
  return response;
};
