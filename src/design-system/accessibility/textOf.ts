import { Children, isValidElement, type ReactNode } from 'react';

/** The words of a text, those of the pieces nested in it included. */
export const textOf = (content: ReactNode): string =>
  Children.toArray(content)
    .map((piece) =>
      isValidElement<{ children?: ReactNode }>(piece) ? textOf(piece.props.children) : String(piece),
    )
    .join('');
