/**
 * The screens that do not exist yet, by feature. Their routes are registered and open one shared stand-in with
 * the route's name. Whoever builds a screen takes its name out of here; nothing compiles then until the route tables
 * name the real one and `routeParams.ts` says what it is opened with. This list is empty when the app is complete.
 */
export const missingScreens = {
} as const;

export type MissingScreen = (typeof missingScreens)[keyof typeof missingScreens][number];
