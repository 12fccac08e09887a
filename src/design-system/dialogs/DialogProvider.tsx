/*
 * Creates one dialog store, hands it to the views below and covers them while a dialog is queued.
 * Off iOS it also draws the queue; on iOS the queue stays empty.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { CoveredView } from '../overlays/CoveredView';
import { isIOS } from '../utilities/platform';
import { DialogStore } from './DialogStore';
import { DialogsController } from './DialogsController';
import { DialogContext, useDialogs } from './useDialogs';

/** Draws the dialogs that the views below ask for above everything else. */
export function DialogProvider({ children }: { children?: ReactNode }) {
  const [store] = useState(() => new DialogStore());
  return (
    <DialogContext value={store}>
      <BelowDialogs>{children}</BelowDialogs>
      {isIOS ? null : <DialogsController />}
    </DialogContext>
  );
}
DialogProvider.displayName = 'DialogProvider';

/**
 * Observes the queue on its own, so that a change redraws the cover and not the provider.
 */
const BelowDialogs = observer(({ children }: { children?: ReactNode }) => (
  <CoveredView isCovered={useDialogs().dialogs.length > 0}>{children}</CoveredView>
));
