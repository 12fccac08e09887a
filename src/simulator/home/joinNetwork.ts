import { filter, firstValueFrom, merge } from 'rxjs';
import type { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import type { SimulatedDevice } from './SimulatedDevice';

const ATTENTION_SECONDS = 5;
const ENDS = ['PROVISIONING_FAILED', 'onDeviceDisconnected'];

/**
 * Makes a device a member of the library's network, without any set-up, and stays connected to it. Rejects with the
 * type of the event that ends the attempt.
 */
export async function joinNetwork(library: BleMeshLibrary, device: SimulatedDevice, networkKey: string) {
  const events = merge(library.rxProvisioningEventsShared, library.rxConnectionEventsShared);
  const next = async (type: string) => {
    const event = await firstValueFrom(events.pipe(filter((each) => [type, ...ENDS].includes(each.type))));
    if (event.type !== type) throw event.type;
    return event;
  };
  device.wake();
  await library.connectDevice(device.id);
  const capabilities = next('PROVISIONING_CAPABILITIES');
  library.identifyNode(networkKey, ATTENTION_SECONDS, device.record.uuid);
  await capabilities;
  const complete = next('PROVISIONING_COMPLETE');
  library.startProvisioningWithNoOOB();
  const { data } = (await complete) as { data: { source: number; deviceKey: string } };
  await library.disconnect();
  await library.connectDevice(device.id);
  return data;
}
