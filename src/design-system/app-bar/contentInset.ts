import { isIOS } from '../utilities/platform';

/**
 * Whether an enlarged app bar gets its room by an inset of the scroll view, whose offset at rest is then
 * negative, or by a padding of the content.
 */
export const usesContentInset = isIOS;
