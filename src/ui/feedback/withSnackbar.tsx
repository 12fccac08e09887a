import { type ComponentType, type FunctionComponent, useState } from 'react';
import { SnackbarStore } from './SnackbarStore';
import { SnackbarStoreContext } from './SnackbarViewContainer';

export interface SnackbarProps {
  snackbar: SnackbarStore;
}

/** The page with messages of its own, for as long as it is open. */
export function withSnackbar<Props extends object>(
  Page: ComponentType<Props & SnackbarProps>,
): FunctionComponent<Props> {
  return (props) => {
    const [snackbar] = useState(() => new SnackbarStore());
    return (
      <SnackbarStoreContext value={snackbar}>
        <Page {...props} snackbar={snackbar} />
      </SnackbarStoreContext>
    );
  };
}
