import { startSandbox } from './lib/sandbox.mjs';
import { endTogether, installPackages } from './lib/setup.mjs';

installPackages();
const { child } = await startSandbox(process.argv.slice(2), { stdio: 'inherit' });
endTogether(child);
