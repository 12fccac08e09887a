export { TableViewCell } from './TableViewCell';
export { TableViewContainer } from './TableViewContainer';
export { TableViewHeader } from './TableViewHeader';
export {
  TableViewChevron,
  TableViewIcon,
  TableViewLeadingIcon,
  TableViewSelectedIcon,
} from './TableViewIcon';
