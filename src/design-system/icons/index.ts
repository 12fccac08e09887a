export { AnimatedIcon } from './AnimatedIcon';
export { CompatIcon } from './CompatIcon';
