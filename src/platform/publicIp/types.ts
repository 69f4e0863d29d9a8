/**
 * Finds the public IPv4 address, given a time limit in milliseconds.
 */
export interface PublicIp {
  v4(timeoutMs: number): Promise<string>;
}
