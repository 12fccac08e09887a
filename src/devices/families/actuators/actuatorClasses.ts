import type { DeviceClass } from '../DeviceClass';

/** The first that fits is taken. */
export const actuatorClasses: readonly DeviceClass[] = [];
