import { startSandbox } from './lib/sandbox.mjs';
import { installPackages } from './lib/setup.mjs';

installPackages();
await startSandbox(process.argv.slice(2), { stdio: 'inherit' });
