import type { SharedContent } from './types';

export function prepare({ title, subject = title, message, url }: SharedContent) {
  const added = url && !message.includes(url) ? url : undefined;
  return {
    subject,
    message,
    url: added,
    /** For those who take nothing but text. */
    text: [message, added].filter(Boolean).join('\n'),
  };
}
