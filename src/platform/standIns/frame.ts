import { coverApp } from './outside';

interface FramePage {
  facility: string;
  title: string;
  url: string;
  /** The `type` of the one message with which the page ends. */
  endsWith: string;
}

export interface OpenFrame<T> {
  /** Null when the member closed the page. */
  ended: Promise<T | null>;
  close(): void;
}

/** Any window may post a message to ours: only the page that we opened, still on its own host, may end it. */
export function isEndOfPage(
  event: Pick<MessageEvent, 'data' | 'origin' | 'source'>,
  page: { window: unknown; origin: string; endsWith: string },
) {
  return event.source === page.window && event.origin === page.origin && event.data?.type === page.endsWith;
}

/** Shows an outside page over the app, as the phone's browser sheet does. */
export function openFrame<T>({ facility, title, url, endsWith }: FramePage): OpenFrame<T> {
  const sheet = document.createElement('div');
  sheet.dataset.standIn = facility;
  sheet.setAttribute('role', 'dialog');
  sheet.setAttribute('aria-label', title);
  sheet.style.cssText =
    'position:fixed;inset:0;z-index:2147483000;display:flex;flex-direction:column;background:#fff';
  const cancel = document.createElement('button');
  cancel.textContent = 'Cancel';
  cancel.style.cssText =
    'align-self:flex-start;min-height:44px;padding:8px 16px;border:0;background:none;color:#0a58ca;' +
    'font:600 16px system-ui,sans-serif;cursor:pointer';
  const frame = document.createElement('iframe');
  frame.title = title;
  frame.src = url;
  frame.style.cssText = 'flex:1;width:100%;border:0;border-top:1px solid #ddd';
  sheet.append(cancel, frame);

  let finish: (value: T | null) => void = () => {};
  const answered = new Promise<T | null>((resolve) => {
    finish = resolve;
  });
  const origin = new URL(url, window.location.href).origin;
  const listener = (event: MessageEvent) => {
    if (isEndOfPage(event, { window: frame.contentWindow, origin, endsWith })) end(event.data);
  };
  const cancelled = () => end(null);
  function end(value: T | null) {
    window.removeEventListener('message', listener);
    window.removeEventListener('popstate', cancelled);
    sheet.remove();
    finish(value);
  }
  window.addEventListener('message', listener);
  // Whoever goes back leaves this page, not only the one that lies unseen below it.
  window.addEventListener('popstate', cancelled);
  cancel.addEventListener('click', cancelled);
  document.body.append(sheet);
  return { ended: coverApp(() => answered), close: cancelled };
}
