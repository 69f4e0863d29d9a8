/**
 * A queue for windows of which only one can stand in a place at a time. The answer of `join` leaves the queue;
 * whoever waits behind is called then. `onTaken` hears when the place is taken, and when nobody is left.
 */
export function createTurns(onTaken: (isTaken: boolean) => void = () => {}) {
  const waiting: Array<() => void> = [];
  return {
    join(onTurn: () => void) {
      waiting.push(onTurn);
      if (waiting.length === 1) {
        onTaken(true);
        onTurn();
      }
      return () => {
        const place = waiting.indexOf(onTurn);
        if (place < 0) return;
        waiting.splice(place, 1);
        if (place === 0) waiting[0]?.();
        if (waiting.length === 0) onTaken(false);
      };
    },
  };
}

export type Turns = ReturnType<typeof createTurns>;
