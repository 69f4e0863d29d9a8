/**
 * Everything the backend knows. Facts only: a balance, a network size or a lock is worked out from them. Each domain
 * adds its part in its own file, and its functions ask only for the parts they use.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the domains fill it.
export interface World {}

/** What a member can be given for a test, by kind. The domains fill it in the same way. */
// biome-ignore lint/suspicious/noEmptyInterface: the domains fill it.
export interface Gifts {}
