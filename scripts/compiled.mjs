/**
 * Names the components and hooks that the React Compiler leaves as they are, which it does without a word: each of them
 * draws anew whatever it holds. Looks at those that the whole app uses, and fails for them; `--all` also names the pages'.
 * And names what it would freeze: calls that read the clock or the store while a component is drawn.
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { transformSync } from '@babel/core';
import { changingReads } from './lib/changing.mjs';
import { root } from './lib/setup.mjs';

const source = join(root, 'src');
const shared = ['components', 'navigation', 'hooks/app', 'hooks/generic'];
const folders = process.argv.includes('--all') ? [''] : shared;
const files = folders.flatMap((folder) =>
  readdirSync(join(source, folder), { recursive: true }).map((path) => join(folder, path)),
);
/** What came of each file the last time: only changed ones are compiled anew. */
const memory = join(root, 'node_modules', '.cache', 'compiled.json');
const known = existsSync(memory) ? JSON.parse(readFileSync(memory, 'utf8')) : {};
const { version } = createRequire(import.meta.url)('babel-plugin-react-compiler/package.json');

function compile(path, code) {
  const outcome = { compiled: 0, leftOut: [] };
  const logger = {
    logEvent(_, event) {
      if (event.kind === 'CompileSuccess') outcome.compiled += 1;
      if (!['CompileError', 'PipelineError'].includes(event.kind)) return;
      const { start, end } = event.fnLoc ?? {};
      if (start && code.slice(start.index, end.index).includes("'use no memo'")) return;
      const reason = event.detail?.reason ?? event.detail?.options?.reason ?? event.data;
      outcome.leftOut.push(`src/${path}:${start?.line} ${reason}`);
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
  return outcome;
}

const outcomes = {};
for (const path of files) {
  if (!/(?<!\.test|\.d)\.tsx?$/.test(path)) continue;
  const code = readFileSync(join(source, path), 'utf8');
  // Neither hooks nor elements: the compiler has nothing to do.
  if (!/\buse[A-Z]|<[A-Z>]/.test(code)) continue;
  const key = createHash('sha1').update(`${version} ${path} ${code}`).digest('hex');
  outcomes[key] = known[key] ?? compile(path, code);
}
mkdirSync(dirname(memory), { recursive: true });
writeFileSync(memory, JSON.stringify(outcomes));

const leftOut = Object.values(outcomes).flatMap((outcome) => outcome.leftOut);
const compiled = Object.values(outcomes).reduce((sum, outcome) => sum + outcome.compiled, 0);
const failing = leftOut.filter((each) => shared.some((folder) => each.startsWith(`src/${folder}/`)));
for (const each of leftOut) console.log(each);
console.log(`${compiled} components and hooks are compiled, ${leftOut.length} are not.`);
if (failing.length > 0) {
  process.exitCode = 1;
  console.log(`
Many pages share ${failing.length} of them, so write them in a way that the React Compiler takes:
- an element, function or field as a parameter's default: make it a constant above the component, or choose it inside;
- "finally", "throw" or conditions inside "try": move them to a plain function outside, or use utils/endAfter.ts;
- anything else: move what the line names out of the component. 'use no memo' in it says that it is meant so.`);
}

const frozen = changingReads();
if (frozen.length > 0) {
  process.exitCode = 1;
  console.log(`
${frozen.join('\n')}
The compiler keeps the first answer of such a call as long as its arguments stay the same. What goes by the clock is read by
\`useByClock(() => …)\`, what the store holds by \`useSelector\` or one of the hooks of \`store/known.ts\`.`);
}
