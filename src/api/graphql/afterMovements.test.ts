/*
 * Plays a payment that falls between two identical balance queries, with a server whose answers
 * the test releases by hand.
 */
import { ApolloClient, gql, InMemoryCache } from '@apollo/client';
import { ApolloLink } from '@apollo/client/link';
import { Observable } from 'rxjs';
import { afterMovements, noteMovement } from './afterMovements';

test('a balance that was asked for before a payment, and comes after it, is the new one for all who wait', async () => {
  let balance = 100;
  const answers: (() => void)[] = [];
  const server = new ApolloLink(
    () =>
      new Observable((observer) => {
        // The balance is fixed when the request arrives, not when it is answered, so the first
        // answer says 100 even after the payment.
        const data = { balance };
        answers.push(() => {
          observer.next({ data });
          observer.complete();
        });
      }),
  );
  const client = new ApolloClient({ cache: new InMemoryCache(), link: afterMovements.concat(server) });
  const load = () => client.query({ query: gql('{ balance }'), fetchPolicy: 'network-only' });

  const early = load();
  balance = 60;
  noteMovement();
  const late = load();
  // Releasing the outdated 100 makes the link ask again at once, which adds the second answer,
  // with 60.
  answers[0]?.();
  answers[1]?.();
  expect([(await early).data, (await late).data]).toEqual([{ balance: 60 }, { balance: 60 }]);
  // The late query joined the one under way; otherwise there would be a third.
  expect(answers).toHaveLength(2);
});
