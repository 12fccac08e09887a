import { Effect } from 'effect';
import { defaultNetworkConfig } from '@/catalogue/networkConfig';
import { Logger } from '@/core/logger/Logger';
import type { Device } from '@/devices/model/Device';
import { EffectUtils } from '../messages/EffectUtils';
import type { MeshDbNode } from './MeshDbNode';

const logger = new Logger('model:node', { level: 'trace' });

const RELAY_ON = 1;
const { networkTransmitCount, networkTransmitInterval, relayCount, relayInterval } = defaultNetworkConfig;

/** What every node needs, whatever it is: a way in, the application key, its share in passing messages on. */
export const initializeNode = (node: MeshDbNode, takeDevice: (device: Device) => void) =>
  Effect.gen(function* () {
    const begin = (step: number, what: string) => logger.verbose(`init node step ${step}: ${what}`);
    begin(1, 'set mesh proxy');
    yield* EffectUtils.retryMessage(node.mesh.setProxy(true)).pipe(Effect.withSpan('provisioning.setProxy'));
    begin(2, 'get composition data');
    yield* node.mesh.getCompositionData().pipe(Effect.withSpan('provisioning.getCompositionData'));
    begin(3, 'set app key data');
    yield* node.mesh.sendAppKey(node.network.applicationKey).pipe(Effect.withSpan('provisioning.setAppKey'));
    begin(4, 'set network transmit');
    yield* node.mesh
      .setNetworkTransmit(networkTransmitCount, networkTransmitInterval)
      .pipe(Effect.withSpan('provisioning.setNetworkTransmit'));
    begin(5, 'set network relay');
    yield* node.mesh.setRelay(RELAY_ON, relayCount, relayInterval);
    // Only now do the node's elements tell which abilities its device has.
    const { asKvoJson } = yield* Effect.fromNullishOr(node.primaryDevice);
    const device = node.ctx.deviceStore.instanciateDevice(node, asKvoJson);
    device.loadDefaultValues();
    takeDevice(device);
    yield* node.bindDeviceCoreNordic().pipe(Effect.withSpan('provisioning.initNode'));
  }).pipe(Effect.withSpan('provisioning.init'));
