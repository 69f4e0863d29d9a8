/** An id that nobody can guess, in the form of a version 4 UUID. */
export type RandomId = () => string;
