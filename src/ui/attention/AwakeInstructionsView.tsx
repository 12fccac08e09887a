import type { DeviceType } from '@/catalogue/vendorMap';
import { AnimationPlayer } from '../pictures/animations/AnimationPlayer';
import type { Artboard } from '../pictures/animations/artboards';

const artboards = new Map<string, Artboard>(
  Object.entries({
    'com.orvanta.wallswitch': 'Wall Switch',
    'com.orvanta.remote': 'Remote Control',
    'com.orvanta.remote.v2': 'Remote Control',
    'com.orvanta.remote.eco': 'Remote Control Eco',
    'com.orvanta.wallswitch.us': 'Wall Switch US',
    'com.orvanta.furniture.sensor.mains': 'GIRMA',
    'com.orvanta.furniture.sensor.battery': 'GIRBO Back',
    'com.orvanta.furniture.switch': 'Furniture Switch',
    'com.orvanta.enocean.switch.single': 'EnOcean Switch 2 Buttons',
    'com.orvanta.enocean.switch.double': 'EnOcean Switch 4 Buttons',
  } satisfies { [type in DeviceType]?: Artboard }),
);

/** Shows how to wake a device of this type. */
export const AwakeInstructionsView = ({ type }: { type: string }) => (
  <AnimationPlayer resource="wakeup" artboard={artboards.get(type) ?? 'Jung Switch 4 Buttons'} />
);
