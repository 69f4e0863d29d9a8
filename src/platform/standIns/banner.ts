/**
 * Shows a message either as a browser notification or as a button laid over the page, and runs the
 * caller's `press` when it is clicked. The button is used whenever the page is visible, and also
 * when notifications are missing or not granted, so that a message still appears without that
 * permission. `dismissBanners` finds the buttons by their data attribute alone, so browser
 * notifications stay out of its reach.
 */
interface Banner {
  title?: string;
  body?: string;
  picture?: string;
}

const SHOWN_MS = 8000;

function inPage({ title, body, picture }: Banner, press: () => void) {
  const banner = document.createElement('button');
  banner.dataset.standIn = 'notification';
  banner.style.cssText =
    'position:fixed;top:12px;left:12px;right:12px;width:calc(100% - 24px);max-width:420px;margin:0 auto;z-index:2147482000;padding:14px 16px;' +
    'border:0;border-radius:16px;background:#fff;box-shadow:0 4px 24px rgba(0,0,0,.3);text-align:left;cursor:pointer;' +
    'font:15px/1.4 system-ui,sans-serif;color:#111';
  const head = document.createElement('strong');
  head.textContent = title ?? 'Zelto';
  const text = document.createElement('div');
  text.textContent = body ?? '';
  banner.append(head, text);
  if (picture) {
    const image = document.createElement('img');
    image.src = picture;
    image.alt = '';
    image.style.cssText =
      'display:block;width:100%;max-height:200px;object-fit:cover;margin-top:8px;border-radius:8px';
    banner.append(image);
  }
  // A banner that nobody clicks goes after 8000 ms, and `press` is then not called.
  const timer = setTimeout(() => banner.remove(), SHOWN_MS);
  banner.addEventListener('click', () => {
    clearTimeout(timer);
    banner.remove();
    press();
  });
  document.body.append(banner);
}

export function dismissBanners() {
  for (const banner of document.querySelectorAll('[data-stand-in="notification"]')) banner.remove();
}

/** In front of the member the phone drops a banner from the top; away from the page the browser notifies. */
export function showBanner(banner: Banner, press: () => void) {
  if (document.hidden && typeof Notification !== 'undefined' && Notification.permission === 'granted') {
    const notification = new Notification(banner.title ?? 'Zelto', {
      body: banner.body,
      icon: banner.picture,
    });
    notification.onclick = () => {
      // The page was hidden when this was created, so it comes forward before `press` acts on it.
      window.focus();
      press();
    };
    return;
  }
  inPage(banner, press);
}
