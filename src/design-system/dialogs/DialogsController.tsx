import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { backButton } from '@/platform/backButton';
import { SecondTapShield } from '../touchables/SecondTapShield';
import { AndroidDialog } from './AndroidDialog';
import { useDialogs } from './useDialogs';

/** Draws the dialog whose turn it is. The page behind it doesn't hear of the back key. */
export const DialogsController = observer(function DialogsController() {
  const [dialog] = useDialogs().dialogs;
  useEffect(() => {
    if (!dialog) return;
    return backButton.add(() => {
      if (dialog.options?.cancelable) dialog.hide();
      return true;
    });
  }, [dialog]);
  return dialog ? <AndroidDialog key={dialog.id} {...dialog} /> : <SecondTapShield />;
});
