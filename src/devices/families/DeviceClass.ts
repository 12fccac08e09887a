import type { TypePredicate } from '@/catalogue/typePredicates';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { Device } from '../model/Device';
import type { DeviceContext } from '../model/record/DeviceContext';

/** Which devices a class is for, and the class. */
export type DeviceClass = readonly [
  fits: TypePredicate,
  Class: new (ctx: DeviceContext, record: KvoDeviceJson) => Device,
];
