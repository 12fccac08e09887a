export { CompatIcon as TabBarIcon } from '../icons/CompatIcon';
