/** The name under which the native projects look up the root component, and the one that people read. */
export const appName = { name: 'rozazezuzod', displayName: 'Zelto' } as const;
