/*
 * Stacks cells below an optional title and tells each child, through a context, whether it opens
 * or closes the group. The context also reaches a cell that is nested inside a component of the
 * caller's.
 */
import { Children, isValidElement, type ReactNode, useMemo } from 'react';
import { inCapitals } from '@/platform/writing';
import { type StackProps, VStack } from '../utilities/Stack';
import { CellPlaceContext } from './CellPlaceContext';
import { TableViewHeader } from './TableViewHeader';

export interface TableViewContainerProps extends StackProps {
  title?: string;
}

/** Cells in one group, whose first and last have round corners. */
export function TableViewContainer({ title, children, ...stackProps }: TableViewContainerProps) {
  const items = useMemo(() => markEnds(children), [children]);
  return (
    <VStack paddingHorizontal={16} paddingTop={title ? 16 : 24} {...stackProps}>
      {title ? <TableViewHeader>{inCapitals(title)}</TableViewHeader> : null}
      {items}
    </VStack>
  );
}
TableViewContainer.displayName = 'TableViewContainer';

/** A cell may be drawn by a view of its own. */
function markEnds(content: ReactNode): ReactNode {
  // `Children.toArray` drops null, undefined and booleans, so a cell left out by a condition is
  // never taken for the first or last. A fragment counts as one item: all cells inside it get the
  // same place.
  return Children.toArray(content).map((item, position, { length }) => (
    <CellPlaceContext
      key={isValidElement(item) ? item.key : position}
      value={{ isFirst: position === 0, isLast: position === length - 1 }}
    >
      {item}
    </CellPlaceContext>
  ));
}
