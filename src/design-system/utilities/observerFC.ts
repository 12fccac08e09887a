import { observer } from 'mobx-react-lite';
import type { FunctionComponent } from 'react';

/** A view that is drawn again whenever an observable that it reads changes. */
export function observerFC<Props extends object>(
  displayName: string,
  view: FunctionComponent<Props>,
): FunctionComponent<Props> {
  const observing = observer(view);
  observing.displayName = displayName;
  return observing;
}
