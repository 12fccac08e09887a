export { SegmentedButton } from './SegmentedButton';
export { SegmentedButtonContainer } from './SegmentedButtonContainer';
export { SegmentedButtons } from './SegmentedButtons';
export { SegmentedControl, SegmentedControl as MaterialSegmentedControl } from './SegmentedControl';
