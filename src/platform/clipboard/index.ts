import { hasPage, storage } from '../standIns/storage';
import type { Clipboard } from './types';

/** Stands in where there is no page, and on pages that the browser trusts with no clipboard. */
const own = storage('clipboard');

export const clipboard: Clipboard = {
  async getText() {
    return hasPage && navigator.clipboard ? navigator.clipboard.readText() : (own.get('text') ?? '');
  },
  async setText(text) {
    if (hasPage && navigator.clipboard) await navigator.clipboard.writeText(text);
    else own.set('text', text);
  },
};
