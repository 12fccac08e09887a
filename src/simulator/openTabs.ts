const KEY = 'simulator.tab';
const QUESTION = 'Is anybody there?';
const ANSWER = 'Yes';
/** In milliseconds: by then a tab has answered, unless it ended without a word. */
const PATIENCE = 1000;

/**
 * Opens the home unless another tab has it open: each of them would overwrite what the other stores. As soon as that
 * tab is closed, this one starts anew.
 */
export function openInOneTab(open: () => void, refuse: () => void): void {
  const channel = new BroadcastChannel(KEY);
  const enter = () => {
    try {
      localStorage.setItem(KEY, 'open');
    } catch {
      // A full phone opens its app all the same; then no other tab hears of this one.
    }
    channel.onmessage = ({ data }) => {
      if (data === QUESTION) channel.postMessage(ANSWER);
    };
    window.addEventListener('pagehide', () => localStorage.removeItem(KEY));
    // The browser may bring back a page as it was left, whoever has been in the home since.
    window.addEventListener('pageshow', ({ persisted }) => {
      if (persisted) location.reload();
    });
    open();
  };
  if (localStorage.getItem(KEY) === null) {
    enter();
    return;
  }
  const giveUpWaiting = setTimeout(enter, PATIENCE);
  channel.onmessage = ({ data }) => {
    if (data !== ANSWER) return;
    clearTimeout(giveUpWaiting);
    channel.onmessage = null;
    window.addEventListener('storage', ({ key, newValue }) => {
      if (key === KEY && newValue === null) location.reload();
    });
    refuse();
  };
  channel.postMessage(QUESTION);
}
