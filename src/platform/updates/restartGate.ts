import { isKeptRunning } from './holds';

/**
 * Decides when a downloaded update may replace the running script: when the member comes back after a while.
 * Script stands still while the app is away, so the swap happens at the return, before anything is touched.
 */
export class RestartGate {
  private pending = false;
  private allowed = true;
  private leftAt: number | undefined;
  private readonly restart: () => Promise<void>;

  constructor(restart: () => Promise<void>) {
    this.restart = restart;
  }

  downloaded() {
    this.pending = true;
  }

  allow() {
    this.allowed = true;
  }

  forbid() {
    this.allowed = false;
  }

  left(now: number) {
    this.leftAt = now;
  }

  /** Resolves to whether the app restarts. */
  async resumed(now: number, minimumSeconds: number): Promise<boolean> {
    const awayMs = this.leftAt === undefined ? 0 : now - this.leftAt;
    this.leftAt = undefined;
    const mayRestart = this.allowed && !isKeptRunning(now);
    if (!this.pending || !mayRestart || awayMs < minimumSeconds * 1000) return false;
    this.pending = false;
    await this.restart();
    return true;
  }
}
