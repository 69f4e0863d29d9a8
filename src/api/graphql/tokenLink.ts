import { ApolloLink } from '@apollo/client/link';
import { Observable, type Subscription } from 'rxjs';
import { getToken, isTokenValid } from '../tokens';

/** Holds operations back while the access token is renewed, and then lets them go in the order they came. */
export class TokenLink extends ApolloLink {
  private refreshing = false;
  private queue: (() => void)[] = [];

  override request(operation: ApolloLink.Operation, forward: ApolloLink.ForwardFunction) {
    return new Observable<ApolloLink.Result>((observer) => {
      let subscription: Subscription | undefined;
      const send = () => {
        subscription = forward(operation).subscribe(observer);
      };
      if (isTokenValid()) {
        send();
      } else {
        this.queue.push(send);
        if (!this.refreshing) void this.refresh();
      }
      return () => {
        // Whoever gave up while waiting must not have the operation sent after all.
        this.queue = this.queue.filter((waiting) => waiting !== send);
        subscription?.unsubscribe();
      };
    });
  }

  /** A token that could not be had is asked for once more where the request gets its headers. */
  private async refresh() {
    this.refreshing = true;
    await getToken();
    this.refreshing = false;
    const waiting = this.queue;
    this.queue = [];
    for (const send of waiting) send();
  }
}
