export { Accordion } from './Accordion';
export { ListContainer, ListContainer as MaterialListContainer } from './ListContainer';
export { ListHeader, ListHeader as MaterialListHeader } from './ListHeader';
export { ListItem, ListItem as MaterialListItem } from './ListItem';
export { ListItemChips } from './ListItemChips';
export { ListItemDivider } from './ListItemDivider';
export { ListItemChevron, ListItemIcon, ListItemLeadingIcon } from './ListItemIcon';
export { ListItemNavigationLink } from './ListItemNavigationLink';
export { ListItemProgressBar } from './ListItemProgressBar';
export { ListItemRightDetailLabel } from './ListItemRightDetailLabel';
export {
  ListItemSliderInput,
  type ListItemSliderInputProps,
  type SliderTransform,
  type SliderUnit,
} from './ListItemSliderInput';
export { ListItemText } from './ListItemText';
export { SectionCollapsible } from './SectionCollapsible';
export { SectionHeader } from './SectionHeader';
export { SelectableListItem, type SelectableListItemProps } from './SelectableListItem';
