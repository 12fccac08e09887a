import { observer } from 'mobx-react-lite';
import { type FunctionComponent, useContext } from 'react';
import { drawUnlessResting, RestContext } from './Resting';

/** A view that is drawn again whenever an observable that it reads changes, unless it lies out of sight. */
export function observerFC<Props extends object>(
  displayName: string,
  view: FunctionComponent<Props>,
): FunctionComponent<Props> {
  const observing = observer((props: Props) => {
    const rest = useContext(RestContext);
    return drawUnlessResting(rest, () => view(props));
  });
  observing.displayName = displayName;
  return observing;
}
