export { AnimatedIcon } from './AnimatedIcon';
export { CompatIcon } from './CompatIcon';
export { glyphMap } from './glyphMap';
export { Icon } from './Icon';
export type { IconKind } from './IconKind';
