import { DeviceUIController } from './DeviceUIController';

/** What every family of devices is built on. */
export abstract class Device extends DeviceUIController {}
