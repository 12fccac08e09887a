import { isAndroid } from '@/design-system';
import { os } from '@/platform/os';

const isAndroidFrom = (apiLevel: number) => isAndroid && os.version >= apiLevel;

/** From here on Bluetooth has permissions of its own, and needs no location. */
export const isAndroid12AndNewer = isAndroidFrom(31);
/** From here on files that the user picks need no permission. */
export const isAndroid13AndNewer = isAndroidFrom(33);
