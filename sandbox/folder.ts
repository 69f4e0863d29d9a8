import { join } from 'node:path';

/** npm, Jest and CI all run in the project's folder; `import.meta` would not survive Jest's CommonJS. */
export const sandboxFolder = join(process.cwd(), 'sandbox');
