/**
 * A queue for windows of which only one can stand in a place at a time. The answer of `join` leaves the queue;
 * whoever waits behind is called then.
 */
export function createTurns() {
  const waiting: Array<() => void> = [];
  return {
    join(onTurn: () => void) {
      waiting.push(onTurn);
      if (waiting.length === 1) onTurn();
      return () => {
        const place = waiting.indexOf(onTurn);
        if (place < 0) return;
        waiting.splice(place, 1);
        if (place === 0) waiting[0]?.();
      };
    },
  };
}

export type Turns = ReturnType<typeof createTurns>;
