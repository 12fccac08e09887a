import { concatMap, filter, from, takeUntil, timer } from 'rxjs';
import type { ToldMessage } from '@/bluetooth-mesh/MeshBridge';
import { isUnicast } from '@/bluetooth-mesh/stack/addresses';
import { type Command, isCommand, messageIn } from '@/mesh/messages/Command';
import type { Network } from './Network';

/** Milliseconds from one copy to the next. */
const PAUSES = [150, 300];

/**
 * Sends a command that nobody confirms more than once: some messages get lost. Whoever has heard it does nothing the
 * second time, unless he was told something else in between. So the next command, whoever gives it, ends this. Resolves
 * when the first copy has left.
 */
export async function sendRepeatedly(network: Network, command: Command, destination: number): Promise<void> {
  const { bleMeshLibrary, applicationKey, demoMode } = network;
  const { opcode, payload } = command;
  const key = Array.from(applicationKey.raw);
  const send = () =>
    bleMeshLibrary.asyncSendAccessMessageUnacknowledged(destination, opcode.value, payload, false, key);
  const next = bleMeshLibrary.rxTold.pipe(filter((told) => mayReplace(told, command, destination)));
  const copies = from(demoMode ? [] : PAUSES)
    .pipe(
      concatMap((pause) => timer(pause)),
      takeUntil(next),
    )
    .subscribe(() => {
      // The phone may have another network by now.
      if (!network.isClosed) send().catch(() => {});
    });
  try {
    await send();
  } catch (error) {
    copies.unsubscribe();
    throw error;
  }
}

/** Nobody looks up who belongs to which group. */
function mayReplace(told: ToldMessage, command: Command, destination: number): boolean {
  const isSameAddress = told.destination === destination;
  if (!isSameAddress && isUnicast(told.destination) && isUnicast(destination)) return false;
  const message = messageIn(told.pdu);
  if (!message || !isCommand(message)) return false;
  return !isSameAddress || message.transactionId !== command.transactionId;
}
