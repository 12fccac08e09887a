export { TableViewCell } from './TableViewCell';
export { TableViewContainer } from './TableViewContainer';
export { TableViewHeader } from './TableViewHeader';
export { TableViewChevron, TableViewIcon, TableViewSelectedIcon } from './TableViewIcon';
export { TableViewLeadingIcon } from './TableViewLeadingIcon';
