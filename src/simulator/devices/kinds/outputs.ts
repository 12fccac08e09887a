import { OnOffServer } from '../behaviours/OnOffServer';
import { PowerUpServer } from '../behaviours/PowerUpServer';
import { SceneServer } from '../behaviours/SceneServer';
import { Relay } from '../outputs/Relay';
import { scheduledOutput } from './lights';
import type { Part } from './Part';

export const relay: Part = (device) => [scheduledOutput(device, new Relay(device))];

export const plainRelay: Part = (device) => [[new OnOffServer(new Relay(device))]];

/** Runs for a while whenever it is switched on. */
export const motor: Part = (device) => [[new OnOffServer(new Relay(device, 2000))]];

/** On is open. */
const lockWith =
  (offAfter?: number): Part =>
  (device) => {
    const lock = new Relay(device, offAfter);
    return [[new OnOffServer(lock), new PowerUpServer(device, lock), new SceneServer(device, lock)]];
  };
export const lock = lockWith();
export const closingLock = lockWith(5000);

/** One element moves it up, the other one down, a little for each message. */
export const lift: Part = (device) => [
  [new OnOffServer(new Relay(device, 1000))],
  [new OnOffServer(new Relay(device, 1000))],
];

/** Takes no element of its own. */
export const permanentPower: Part = () => [];
