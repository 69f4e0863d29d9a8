const told = new Set<string>();

/** Says once, in the phone's own log, that a service is off: the app's logger lies above this layer. */
export function sayOff(service: string, missing: string) {
  if (told.has(service)) return;
  told.add(service);
  // biome-ignore lint/suspicious/noConsole: the app's logger lies above this layer
  console.info(`${service} is off: ${missing} is not set.`);
}

/** Whether a service has its key. The caller leaves the SDK alone when it has none. */
export function isOn(service: string, key: string, setting: string): boolean {
  if (!key) sayOff(service, setting);
  return key !== '';
}
