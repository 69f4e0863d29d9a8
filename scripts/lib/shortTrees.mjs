import { stripVTControlCharacters } from 'node:util';

/** What stands on a drawn page, without its boxes: the texts, and the names of what has one. */
function outline(tree) {
  const said = [];
  let isInTag = false;
  for (const line of tree) {
    const text = line.trim();
    if (isInTag) {
      const name = /^(?:accessibilityLabel|aria-label|placeholder)="(.*)"$/.exec(text)?.[1];
      if (name) said.push(`[${name}]`);
      isInTag = !/^\/?>$/.test(text);
    } else if (/^<[/\w]/.test(text)) {
      isInTag = !text.endsWith('>');
    } else if (text && !/^[\uE000-\uF8FF]$/.test(text)) {
      // What was left out is an icon.
      said.push(text);
    }
  }
  return said;
}

/** Testing Library draws the whole tree under what it did not find: 800 lines above the one that failed. */
export function withoutTrees(message) {
  const lines = message.split('\n');
  const kept = [];
  for (let at = 0; at < lines.length; at += 1) {
    const plain = stripVTControlCharacters(lines[at]);
    if (!/^\s*<\w/.test(plain)) {
      kept.push(lines[at]);
      continue;
    }
    // The tree's last line closes its first one.
    const indent = plain.match(/^\s*/)[0];
    const end = plain.endsWith('/>')
      ? at
      : lines.findIndex(
          (line, index) => index > at && /^<\/|^\/>/.test(stripVTControlCharacters(line).replace(indent, '')),
        );
    const last = end < 0 ? at : end;
    const said = outline(lines.slice(at, last + 1).map(stripVTControlCharacters));
    kept.push(`${indent}On the screen: ${said.join(' · ') || 'nothing'}`);
    at = last;
  }
  return kept.join('\n');
}

/** A reporter for Jest that stands before the one that prints. */
export default class ShortTrees {
  onTestResult(_test, result) {
    if (result.failureMessage) result.failureMessage = withoutTrees(result.failureMessage);
  }
}
