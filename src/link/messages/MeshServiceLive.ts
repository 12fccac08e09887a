import { Effect, Layer, Semaphore } from 'effect';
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
    const permit = Semaphore.makeUnsafe(1);
    const listeners = new Set<MeshMessageListener>();
    let waiting: { sendId: number; end(hasLeft: boolean): void } | undefined;

    const receive = ({ source, data }: ReceivedEvent) => {
      const pdu = parsePdu(data.accessPdu);
      if (!pdu) return logger.verbose('could not split up pdu');
      const message = parseAccessMessage(pdu.opcode, pdu.payload);
      if (!message) return;
      message.source = MeshAddress.fromNumber(source);
      // Its text leaves out what may be secret, unlike its payload.
      logger.verbose(`parsed message from ${message.source}: ${message}`);
      for (const listener of listeners) listener(message);
    };

    bridge.onDiagnostic = (message, cause) => logger.warn(message, cause);
    bridge.addListener('bleMeshMessageUpdate', (event) => {
      if (event.type === MeshMessageType.AccessMessageReceived) receive(event);
      // A message that has been given up may still leave: it must not confirm the next one.
      else if (event.data.sendId === waiting?.sendId) {
        waiting.end(event.type === MeshMessageType.AccessMessageSent);
      }
    });

    return {
      send: (...message) =>
        Effect.callback<boolean>((resume) => {
          const sendId = bridge.sendAccessMessage(...message);
          waiting = { sendId, end: (hasLeft) => resume(Effect.succeed(hasLeft)) };
        }).pipe(
          Effect.timeoutOrElse({ duration: SEND_TIMEOUT, orElse: () => Effect.fail(timeout()) }),
          permit.withPermits(1),
          // Others go on. Who sent this one tries again, by when there may be a link.
          Effect.flatMap((hasLeft) =>
            hasLeft ? Effect.void : Effect.delay(Effect.fail(timeout()), SEND_TIMEOUT),
          ),
        ),
      setClearCacheRequired:
        os.name === 'android' ? Effect.promise(() => bridge.setClearCacheRequired()) : Effect.void,
      addMessageListener: (listener) => void listeners.add(listener),
      removeMessageListener: (listener) => void listeners.delete(listener),
    };
  });
