/*
 * Sends access messages through the bridge and hands received ones to the listeners. The bridge
 * tells of both in one stream of events: a received message is parsed and passed on, while any
 * other event is matched by its sendId to the send that waits for it. A send ends when its message
 * has left, when its time is up or when its caller interrupts it.
 */
import { Effect, Layer } from 'effect';
import { appBridge } from '@/bluetooth-mesh/appBridge';
import { type MeshMessageEvent, MeshMessageType } from '@/bluetooth-mesh/client/events';
import type { MeshBridge } from '@/bluetooth-mesh/MeshBridge';
import { parseAccessMessage, parsePdu } from '@/bluetooth-mesh/messages/parse';
import { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import { Logger } from '@/core/logger/Logger';
import { type MeshMessageListener, MeshService } from '@/core/services/MeshService';
import { MeshSendTimeoutError } from '@/core/services/meshErrors';
import { os } from '@/platform/os';

const logger = new Logger('@layer/mesh');

const SEND_TIMEOUT = 5000;
const timeout = () => new MeshSendTimeoutError();

type ReceivedEvent = Extract<MeshMessageEvent, { source: number }>;
type Bridge = Pick<
  MeshBridge,
  'addListener' | 'sendAccessMessage' | 'setClearCacheRequired' | 'onDiagnostic'
>;

export const meshServiceLive = (bridge: Bridge = appBridge): Layer.Layer<MeshService> =>
  Layer.sync(MeshService, () => {
    const listeners = new Set<MeshMessageListener>();
    // Holds an entry from the sending until the outcome. An event whose entry is gone is ignored,
    // such as a confirmation after the timeout.
    const waiting = new Map<number, (hasLeft: boolean) => void>();

    const receive = ({ source, destination, data }: ReceivedEvent) => {
      const pdu = parsePdu(data.accessPdu);
      if (!pdu) return logger.verbose('could not split up pdu');
      const message = parseAccessMessage(pdu.opcode, pdu.payload);
      // Messages that can't be parsed are dropped without a log entry.
      if (!message) return;
      message.source = MeshAddress.fromNumber(source);
      message.destination = destination;
      // Its text leaves out what may be secret, unlike its payload.
      logger.verbose(`parsed message from ${message.source}: ${message}`);
      for (const listener of listeners) listener(message);
    };

    bridge.onDiagnostic = (message, cause) => logger.warn(message, cause);
    bridge.addListener('bleMeshMessageUpdate', (event) => {
      if (event.type === MeshMessageType.AccessMessageReceived) receive(event);
      else waiting.get(event.data.sendId)?.(event.type === MeshMessageType.AccessMessageSent);
    });

    return {
      send: (destination, opcode, payload, useDeviceKey, key, { urgency, isWanted, begun } = {}) =>
        Effect.callback<boolean, MeshSendTimeoutError>((resume) => {
          // Unset until the message has its turn, so the wait in the queue has no limit here.
          let timer: ReturnType<typeof setTimeout> | undefined;
          let isGivenUp = false;
          const sendId = bridge.sendAccessMessage(destination, opcode, payload, useDeviceKey, key, {
            urgency,
            // Lets the bridge drop a message whose sender has given up. A caller without a
            // condition of its own counts as still wanting it.
            isWanted: () => !isGivenUp && (isWanted?.() ?? true),
            // The phone has so much time for each part of a long message.
            begun: () => {
              // Each call starts the 5 s afresh: with parts begun at 0 s and 4 s, the time is up
              // at 9 s.
              clearTimeout(timer);
              timer = setTimeout(() => end(Effect.fail(timeout())), SEND_TIMEOUT);
              begun?.();
            },
          });
          const giveUp = () => {
            isGivenUp = true;
            clearTimeout(timer);
            waiting.delete(sendId);
          };
          const end = (result: Effect.Effect<boolean, MeshSendTimeoutError>) => {
            // Cleans up first, so that neither the timer nor a later event can end the same send
            // again.
            giveUp();
            resume(result);
          };
          // A failure, too, is a result here, namely false. The step after the callback turns it
          // into a timeout error 5 s later.
          waiting.set(sendId, (hasLeft) => end(Effect.succeed(hasLeft)));
          // Runs when the caller is interrupted: the timer stops, and isWanted answers false from
          // then on.
          return Effect.sync(giveUp);
        }).pipe(
          // Who sent this one tries again, by when there may be a link.
          Effect.flatMap((hasLeft) =>
            hasLeft ? Effect.void : Effect.delay(Effect.fail(timeout()), SEND_TIMEOUT),
          ),
        ),
      setClearCacheRequired:
        os.name === 'android' ? Effect.promise(() => bridge.setClearCacheRequired()) : Effect.void,
      // A listener that is added twice is still called once per message.
      addMessageListener: (listener) => void listeners.add(listener),
      removeMessageListener: (listener) => void listeners.delete(listener),
    };
  });
