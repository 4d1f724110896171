// @ts-check
// Runs before the app. From 900 points on, the window shows a phone, and this tells the app that phone's size.
(() => {
  // The app takes no address without a dot. Only the page knows which one was typed: a port may be forwarded.
  if (location.hostname === 'localhost')
    return location.replace(location.href.replace('localhost', '127.0.0.1'));

  const query = new URLSearchParams(location.search);
  if (query.has('afresh')) {
    localStorage.clear();
    query.delete('afresh');
    history.replaceState(null, '', `?${query}`);
  }

  // Firefox keeps a page that was left, but loses a message for which React waits for ever.
  if (navigator.userAgent.includes('Firefox/'))
    addEventListener('pageshow', ({ persisted }) => persisted && location.reload());

  const wide = matchMedia('(min-width: 900px)');
  // The app takes its size once, at its start. A window that gets narrower keeps the phone.
  if (!wide.matches) return wide.addEventListener('change', () => location.reload());

  document.documentElement.classList.add('desk');
  // React Native asks this object how large its window is.
  const screen = Object.defineProperties(new EventTarget(), {
    width: { value: 390 },
    height: { get: () => Math.min(844, innerHeight) },
    scale: { value: 1 },
  });
  addEventListener('resize', () => screen.dispatchEvent(new Event('resize')));
  Object.defineProperty(window, 'visualViewport', { value: screen });
})();
