import type { HostInstance } from 'react-native';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';

/** In milliseconds, so that nobody comes across an old message behind the page. */
const SPOKEN = 5000;

let region: ShadowRoot | undefined;

/** Browsers read out what is added to a live region that was there before. */
export function announce(text: string): void {
  simulatedPhone.announcements.push(text);
  region ??= addRegion();
  const line = document.createElement('p');
  line.textContent = text;
  region.append(line);
  setTimeout(() => line.remove(), SPOKEN);
}

/** Closed, since its words are no part of the page for anybody who looks for a text there. */
function addRegion(): ShadowRoot {
  const host = document.createElement('div');
  host.ariaLive = 'polite';
  host.style.cssText = 'position: fixed; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
  document.body.append(host);
  return host.attachShadow({ mode: 'closed' });
}

export function leadTo(view: HostInstance): void {
  const element = view as unknown as HTMLElement;
  element.tabIndex = -1;
  element.style.outline = 'none';
  element.focus({ preventScroll: true });
}
