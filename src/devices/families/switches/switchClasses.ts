import type { DeviceClass } from '../DeviceClass';

/** The first that fits is taken. */
export const switchClasses: readonly DeviceClass[] = [];
