import { clearTimers } from 'mobx-react-lite';
import { openInOneTab } from '@/simulator/openTabs';
import type { Reason } from '@/simulator/panel/closedHome';
import { APP_PARAMETER } from '@/simulator/panel/phone/appParameter';
import type { Entry } from './createApp';
import { register } from './register';

/** As wide as the phone and a column of the home. */
const WIDE = '(min-width: 900px)';

/**
 * A wide window shows the simulated home with a phone in it, whose screen is a page of its own: that runs the app.
 * A narrow window is the phone itself. Stories of the design system take any window whole.
 */
export function start(entry: Entry): void {
  if (!canStore()) {
    showWhyClosed('nothing can be stored');
    return;
  }
  // What this page leaves in memory may be cleaned up when the next one is there, and would then end timers of that.
  window.addEventListener('pagehide', clearTimers);
  const openHere = () => open(entry);
  // The phone in the home is a page within that, and stories have their own homes.
  if (window.parent !== window || new URLSearchParams(location.search).has('story')) openHere();
  else openInOneTab(openHere, () => showWhyClosed('open elsewhere'));
}

/** A browser that refuses cookies throws as soon as somebody asks for the store. */
function canStore(): boolean {
  try {
    return Boolean(window.localStorage);
  } catch {
    return false;
  }
}

const showWhyClosed = (reason: Reason) =>
  import('@/simulator/panel/closedHome').then(({ closedHome }) => register(closedHome(reason)));

function open(entry: Entry): void {
  const address = new URLSearchParams(location.search);
  const isApp = address.has(APP_PARAMETER) || address.has('story');
  const wide = window.matchMedia(WIDE);
  if (wide.matches && !isApp) {
    import('@/simulator/panel/SimulatedHome').then(({ SimulatedHome }) => register(SimulatedHome));
    return;
  }
  if (!isApp) wide.addEventListener('change', () => location.reload(), { once: true });
  // Not imported above: the app opens the home, and two pages must not have it open at once.
  const { createApp }: typeof import('./createApp') = require('./createApp');
  register(createApp(entry));
}
