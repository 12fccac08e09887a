import { DeviceRemoval } from './DeviceRemoval';

/** The nodes of a network and their devices. */
export class DeviceStore extends DeviceRemoval {}
