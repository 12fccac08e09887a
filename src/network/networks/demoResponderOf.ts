import type { DemoResponder } from '@/bluetooth-mesh/BleMeshLibrary';
import type { DemoHome } from '@/simulator/devices/DemoHome';
import type { NetworkModel } from './NetworkModel';

/** Lets simulated devices answer a demo network. They are loaded with its first message. */
export function demoResponderOf(network: NetworkModel): DemoResponder {
  let home: Promise<DemoHome> | undefined;
  return async (...message) => {
    home ??= import('@/simulator/devices/DemoHome').then(
      ({ DemoHome }) => new DemoHome(() => network.asKvoJson),
    );
    return (await home).respond(...message);
  };
}
