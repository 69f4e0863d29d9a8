import { freePort, run } from './setup.mjs';

/** The local backend on a free port. It starts anew when its code changes; whoever is signed in stays so. */
export async function startSandbox(args, options) {
  const port = await freePort(4600);
  const program = ['--watch', '--watch-preserve-output', 'sandbox/main.ts', '--port', String(port), ...args];
  return { child: run('node', program, options), url: `http://localhost:${port}` };
}
