import type { DemoResponder } from '@/bluetooth-mesh/BleMeshLibrary';
import type { DemoHome } from '@/simulator/devices/DemoHome';
import type { Network } from './Network';

/** Lets simulated devices answer a demo network. They are loaded with its first message. */
export function demoResponderOf(network: Network): DemoResponder {
  let home: Promise<DemoHome> | undefined;
  return async (...message) => {
    home ??= import('@/simulator/devices/DemoHome').then(
      ({ DemoHome }) => new DemoHome(() => network.asKvoJson),
    );
    return (await home).respond(...message);
  };
}
