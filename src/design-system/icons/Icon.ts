/*
 * Without an animation library, the icon renders IconSet directly.
 */
import { createAnimatedIcon } from './createAnimatedIcon';

export const Icon = createAnimatedIcon(null);
