/**
 * Names the components and hooks that the React Compiler leaves as they are. It says nothing by itself, and each of them
 * draws anew whatever it holds: most often for an element or a function as a parameter's default, or for conditions inside
 * `try` (`utils/endAfter.ts` takes the place of `finally`). Fails for those that the whole app uses.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { transformSync } from '@babel/core';
import { root } from './lib/setup.mjs';

const source = join(root, 'src');
const leftOut = [];
let compiled = 0;

for (const path of readdirSync(source, { recursive: true })) {
  if (!/(?<!\.test|\.d)\.tsx?$/.test(path)) continue;
  const code = readFileSync(join(source, path), 'utf8');
  const logger = {
    logEvent(_, event) {
      if (event.kind === 'CompileSuccess') compiled += 1;
      if (!['CompileError', 'PipelineError'].includes(event.kind)) return;
      const { start, end } = event.fnLoc ?? {};
      const line = start?.line;
      if (start && code.slice(start.index, end.index).includes("'use no memo'")) return;
      const reason = event.detail?.reason ?? event.detail?.options?.reason ?? event.data;
      leftOut.push(`src/${path}:${line} ${reason}`);
    },
  };
  transformSync(code, {
    filename: join(source, path),
    babelrc: false,
    configFile: false,
    code: false,
    parserOpts: { plugins: ['typescript', 'jsx'] },
    plugins: [['babel-plugin-react-compiler', { panicThreshold: 'none', logger }]],
  });
}

const shared = leftOut.filter((each) => /^src\/(components|navigation|hooks\/(app|generic))\//.test(each));
for (const each of leftOut) console.log(each);
console.log(
  `${compiled} components and hooks are compiled, ${leftOut.length} are not, ${shared.length} of them shared.`,
);
if (shared.length > 0) process.exitCode = 1;
