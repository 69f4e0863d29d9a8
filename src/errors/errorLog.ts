type Log = (error: unknown) => void;

let log: Log = () => {};

/** The logger lies above the error tables and hands itself down when it loads. */
export function setErrorLog(next: Log) {
  log = next;
}

export function reportError(error: unknown) {
  log(error);
}
