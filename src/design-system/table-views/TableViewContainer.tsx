import { Children, cloneElement, isValidElement, type ReactNode, useMemo } from 'react';
import { type StackProps, VStack } from '../utilities/Stack';
import { TableViewCell, type TableViewCellProps } from './TableViewCell';
import { TableViewHeader } from './TableViewHeader';

export interface TableViewContainerProps extends StackProps {
  title?: string;
}

/** Cells in one group, whose first and last have round corners. */
export function TableViewContainer({ title, children, ...stackProps }: TableViewContainerProps) {
  const items = useMemo(() => markEnds(children), [children]);
  return (
    <VStack paddingHorizontal={16} paddingTop={title ? 16 : 24} {...stackProps}>
      {title ? <TableViewHeader>{title.toUpperCase()}</TableViewHeader> : null}
      {items}
    </VStack>
  );
}
TableViewContainer.displayName = 'TableViewContainer';

function markEnds(content: ReactNode): ReactNode {
  return Children.toArray(content).map((item, position, { length }) =>
    isValidElement<TableViewCellProps>(item) && item.type === TableViewCell
      ? cloneElement(item, { isFirst: position === 0, isLast: position === length - 1 })
      : item,
  );
}
