/*
 * Stacks its children in a padded view, below a `ListHeader` when `title` is neither missing nor
 * empty. `style` is taken out of the view props and merged after the padding, so it adds to the
 * padding or overrides it.
 */
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { createViewStyle } from '../utilities/createStyle';
import { ListHeader } from './ListHeader';

export interface ListContainerProps extends ViewProps {
  title?: string;
  children?: ReactNode;
}

const padding = createViewStyle({ paddingVertical: 8 });

/** A group of rows, perhaps under a title. */
export function ListContainer({ title, style, children, ...viewProps }: ListContainerProps) {
  return (
    <View style={[padding, style]} {...viewProps}>
      {title ? <ListHeader>{title}</ListHeader> : null}
      {children}
    </View>
  );
}
ListContainer.displayName = 'MaterialListContainer';
