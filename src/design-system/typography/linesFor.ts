import { deviceInformation } from '@/platform/deviceInformation';

/** How many lines a text may take that has so many on most phones. Large letters need more for the same words. */
export const linesFor = (usualLines: number): number =>
  Math.ceil(usualLines * Math.max(1, deviceInformation.fontScale));
