import type { ComponentProps, ReactNode } from 'react';
import { Accordion, ListHeader, TouchableWithoutFeedback, withDefaultProps } from '@/design-system';

interface ListHeaderTouchableProps extends ComponentProps<typeof TouchableWithoutFeedback> {
  /** The title. */
  children?: ReactNode;
  rightDetailIcon?: ReactNode;
}

/** The title of a section, to press. */
export const ListHeaderTouchable = ({
  children,
  rightDetailIcon,
  ...touchableProps
}: ListHeaderTouchableProps) => (
  <TouchableWithoutFeedback {...touchableProps}>
    <ListHeader rightDetail={rightDetailIcon}>{children}</ListHeader>
  </TouchableWithoutFeedback>
);

/** A section of rows that its title opens and closes. */
export const ListAccordion = withDefaultProps(Accordion, { headerComponent: ListHeaderTouchable });
ListAccordion.displayName = 'ListAccordion';
