export { Chip } from './Chip';
export { ChipSelection } from './ChipSelection';
