import { filter, take } from 'rxjs';
import type { ToldMessage } from '@/bluetooth-mesh/MeshBridge';
import { isUnicast } from '@/bluetooth-mesh/stack/addresses';
import { isMovingType } from '@/catalogue/deviceTypes';
import { stdlib } from '@/core/stdlib/stdlib';
import { isCommand, messageIn, type Order } from '@/mesh/messages/Command';
import type { Network } from '../networks/Network';

/** Milliseconds from one copy to the next. */
const PAUSES = [150, 300];
/** Milliseconds in which all copies leave, as a rule. */
export const REPETITION = 500;
/** After which nobody expects a copy any more: phones stop the timers of an app that nobody sees. */
const LATEST = 1000;
/** So many times as long with Bluetooth 4, where the phone's first questions over a new link hold up what is said again. */
const SLOW = 3;

/** What was said in vain before gives way to what people tap now, and its copies to the copies of that. */
interface Again {
  /** What is said with it, and contradicts none of it. */
  beside: readonly Order[];
  /** Asked when its turn has come. */
  isWanted(): boolean;
}

/**
 * Sends commands that nobody confirms more than once: some messages get lost. Whoever has heard one does nothing the
 * second time, unless he was told something else in between. So the next command, whoever gives it, ends this. But first
 * all get their first copy, before whatever this phone sends next: it may be for others. Resolves when these have left,
 * with the end of the others. That tells whether they have left, too.
 */
export async function sendRepeatedly(
  network: Network,
  orders: readonly Order[],
  again?: Again,
): Promise<{ end: Promise<boolean> }> {
  const repeated = network.demoMode ? [] : orders.filter((order) => !mayMove(network, order));
  let isReplaced = false;
  const isNext = (told: ToldMessage) => mayReplace(told, orders, again?.beside);
  const next = network.bleMeshLibrary.rxTold.pipe(filter(isNext), take(1)).subscribe(() => {
    isReplaced = true;
  });
  const repeat = async () => {
    for (const pause of repeated.length > 0 ? PAUSES : []) {
      const due = Date.now() + pause;
      await stdlib.promise.timeout(pause);
      const latest = due + (again && network.bleMeshLibrary.isSlow ? SLOW : 1) * LATEST;
      const isOutdated = () => isReplaced || again?.isWanted() === false;
      const isWanted = () => !isOutdated() && Date.now() <= latest;
      for (const [command, address] of repeated)
        await network.link.tell(command, address, { urgency: again ? 'late copy' : 'copy', isWanted });
      if (isOutdated()) return false;
      if (!isWanted()) break;
    }
    return true;
  };
  const end = () => next.unsubscribe();
  try {
    await Promise.all(
      orders.map(([command, address]) => network.link.tell(command, address, { isWanted: again?.isWanted })),
    );
  } catch (error) {
    end();
    throw error;
  }
  if (again?.isWanted() === false) isReplaced = true;
  return {
    end: repeat()
      .catch(() => false)
      .finally(end),
  };
}

/**
 * Something that is pushed twice may move twice. At an address that the app doesn't know, anything may listen. Only lights
 * know what a brightness is.
 */
export function mayMove({ groupStore, deviceStore }: Network, [command, address]: Order): boolean {
  if ('lightness' in command) return false;
  const devices =
    groupStore.findGroupAt(address)?.output.switchedDevices ??
    deviceStore.nodes.flatMap((node) => node.devicesAt(address));
  return devices.length === 0 || devices.some(({ type }) => isMovingType(type));
}

/** Nobody looks up who belongs to which group. */
function mayReplace({ destination, pdu }: ToldMessage, orders: readonly Order[], beside = orders): boolean {
  const isRelated = orders.some(
    ([, address]) => address === destination || !isUnicast(address) || !isUnicast(destination),
  );
  const message = isRelated && messageIn(pdu);
  if (!message || !isCommand(message)) return false;
  return !beside.some(
    ([{ transactionId }, address]) => address === destination && transactionId === message.transactionId,
  );
}
