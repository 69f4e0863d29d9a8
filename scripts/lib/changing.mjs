/**
 * Finds what a component reads of the clock or the store by a plain function while it is drawn. The React Compiler keeps
 * the first answer of such a call as long as its arguments stay the same: yesterday's "5m", or the balance from before it
 * was known. A hook is asked at every drawing.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { parse } from '@babel/parser';
import babel from '@babel/traverse';
import { root } from './setup.mjs';

const traverse = babel.default ?? babel;
const source = join(root, 'src');

/** Called with a function, these run it at once. */
const RUN_AT_ONCE =
  /^(map|filter|find|findLast|findIndex|some|every|reduce|sort|toSorted|flatMap|forEach|useMemo|useSelector)$/;
const isHook = (name) => /^use[A-Z]/.test(name);
const isDrawn = ({ path }, name) => isHook(name) || (path.endsWith('.tsx') && /^[A-Z]\w*[a-z]/.test(name));

function fileOf(from, specifier) {
  const path = specifier.startsWith('@/')
    ? join(source, specifier.slice(2))
    : specifier.startsWith('.') && join(dirname(from), specifier);
  if (!path) return undefined;
  return ['.ts', '.tsx', '/index.ts', '/index.tsx'].map((end) => path + end).find((each) => existsSync(each));
}

/** The outermost function that a path lies in, if all between runs whenever that one does. */
function runsIn(path) {
  let owner;
  for (let at = path.getFunctionParent(); at; at = at.getFunctionParent()) {
    const { parentPath } = at;
    const isTop = !at.getFunctionParent();
    if (isTop) {
      owner = at;
      break;
    }
    const callee = parentPath.isCallExpression() && parentPath.node.callee;
    const called = callee && (callee.property?.name ?? callee.name);
    if (callee !== at.node && !(called && RUN_AT_ONCE.test(called))) return undefined;
  }
  if (!owner) return undefined;
  const { node, parentPath } = owner;
  if (node.id) return node.id.name;
  // const name = (…) => …, also within memo(…) and the like.
  return (
    owner.findParent((each) => each.isVariableDeclarator())?.node.id.name ??
    (parentPath.isExportDefaultDeclaration() ? 'default' : undefined)
  );
}

/** What a call reads by itself. */
function readsItself({ node }) {
  if (node.type === 'NewExpression') return node.callee.name === 'Date' && node.arguments.length === 0;
  const { callee } = node;
  if (callee.type === 'Identifier') return callee.name === 'dayjs' && node.arguments.length === 0;
  if (callee.type !== 'MemberExpression') return false;
  const { object, property } = callee;
  // dayjs(date).fromNow() reads it too.
  return (
    (object.name === 'Date' && property.name === 'now') || /^(getState|fromNow|toNow)$/.test(property.name)
  );
}

function readFile(path) {
  const calls = [];
  const imports = new Map();
  const tree = parse(readFileSync(path, 'utf8'), { sourceType: 'module', plugins: ['typescript', 'jsx'] });
  const onCall = (call) => {
    const owner = runsIn(call);
    if (!owner) return;
    const line = call.node.loc.start.line;
    if (readsItself(call)) calls.push({ owner, line, reads: true });
    else if (call.node.callee.type === 'Identifier' && !/^log[A-Z]/.test(call.node.callee.name))
      calls.push({ owner, line, name: call.node.callee.name });
  };
  traverse(tree, {
    ImportDeclaration({ node }) {
      const file = fileOf(path, node.source.value);
      if (!file) return;
      for (const { imported, local } of node.specifiers) {
        imports.set(local.name, `${file}#${imported?.name ?? 'default'}`);
      }
    },
    CallExpression: onCall,
    NewExpression: onCall,
  });
  return { path, calls, imports };
}

export function changingReads() {
  const files = readdirSync(source, { recursive: true })
    .filter((path) => /(?<!\.test|\.d)\.tsx?$/.test(path))
    .map((path) => readFile(join(source, path)));
  const changing = new Set();
  const keyOf = ({ path, imports }, name) => imports.get(name) ?? `${path}#${name}`;
  for (let before = -1; before !== changing.size; ) {
    before = changing.size;
    for (const file of files) {
      for (const { owner, reads, name } of file.calls) {
        if (isDrawn(file, owner)) continue;
        if (reads || changing.has(keyOf(file, name))) changing.add(`${file.path}#${owner}`);
      }
    }
  }
  return files.flatMap((file) =>
    file.calls
      .filter(
        ({ owner, reads, name }) =>
          isDrawn(file, owner) && (reads || (!isHook(name) && changing.has(keyOf(file, name)))),
      )
      .map(
        ({ owner, line, name }) =>
          `src/${relative(source, file.path)}:${line} ${owner} reads ${name ? `${name}()` : 'the clock or the store'}`,
      ),
  );
}
