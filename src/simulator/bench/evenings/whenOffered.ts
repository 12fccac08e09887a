import { when } from 'mobx';
import type { Surroundings } from './Deed';
import type { deedsOfOwner } from './deedsOfOwner';

/** Without a connection, no page lets anybody do that. */
const NEED_LINK: ReadonlySet<string> = new Set<keyof typeof deedsOfOwner>([
  'switchLamp',
  'dimLamp',
  'switchGroup',
  'dimGroup',
  'colorGroup',
  'recallScene',
  'tryPreset',
  'deleteDevice',
  'moveDevice',
  'toggleSchedule',
  'setButton',
  'setSceneButton',
]);
const PATIENCE = 60_000;

/** With a phone that connects slowly, somebody waits until the page of what they are about to do lets them. */
export function whenOffered(deed: string, { owner, home }: Surroundings): Promise<void> | undefined {
  if (home.radio.lossTime === 0 || !NEED_LINK.has(deed)) return undefined;
  return when(() => owner.app.network.link.isConnected, { timeout: PATIENCE }).catch(() => {});
}
