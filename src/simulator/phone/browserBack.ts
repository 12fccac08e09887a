const INSIDE = 'inside the app';

/**
 * The browser's back button would leave the site. It goes back in the app instead, as long as that has a page to go
 * back to: behind the page lies an entry that the browser reaches first, and comes back from.
 */
export function takeBrowserBack(goBack: () => boolean): void {
  const stepInside = () => {
    if (history.state !== INSIDE) history.pushState(INSIDE, '');
  };
  // Browsers skip entries that a page has added by itself.
  window.addEventListener('pointerup', stepInside, true);
  window.addEventListener('keyup', stepInside, true);
  window.addEventListener('popstate', ({ state }) => {
    if (state === INSIDE) return;
    if (goBack()) history.forward();
    else history.back();
  });
}
