import { observer } from 'mobx-react-lite';
import { AndroidDialog } from './AndroidDialog';
import { useDialogs } from './useDialogs';

/** Draws the dialog whose turn it is. */
export const DialogsController = observer(function DialogsController() {
  const [dialog] = useDialogs().dialogs;
  return dialog ? <AndroidDialog key={dialog.id} {...dialog} /> : null;
});
