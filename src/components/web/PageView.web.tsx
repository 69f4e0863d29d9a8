import { createElement } from 'react';
import type { PageViewProps } from './PageView';
import { isSitePage } from './siteAddress';

/**
 * The browser build's version. A frame tells nothing about what it shows: only the first address is checked,
 * a page that fails to load is not noticed, and the host stands in for an unreadable title.
 */
export function PageView({ address, onTitle }: PageViewProps) {
  if (!isSitePage(address)) return null;
  return createElement('iframe', {
    src: address,
    title: 'Web page',
    sandbox: 'allow-scripts allow-forms allow-same-origin allow-popups',
    style: { flex: 1, width: '100%', border: 0 },
    onLoad: ({ currentTarget }: { currentTarget: HTMLIFrameElement }) =>
      onTitle?.(currentTarget.contentDocument?.title || new URL(address).host),
  });
}
