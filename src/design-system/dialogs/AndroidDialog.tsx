/*
 * Turns one queued request into a dialog over the whole screen. Each of its buttons becomes an
 * action that runs its own handler and then takes the request out of the queue. One destructive
 * button is enough to mark the whole dialog as a warning.
 */
import { DialogAction } from './DialogAction';
import { DialogActions } from './DialogActions';
import { DialogController } from './DialogController';
import type { DialogButton, QueuedDialog } from './DialogRequest';

export type AndroidDialogProps = Omit<QueuedDialog, 'id'>;

/** Draws a request of the dialog store. */
export function AndroidDialog({ title, message, icon, buttons, options, hide }: AndroidDialogProps) {
  const isWarning = buttons?.some(({ style }) => style === 'destructive') ?? false;
  const press = ({ onPress }: DialogButton) => {
    try {
      onPress?.();
    } finally {
      // Runs even when the handler throws, so that a failing button can't leave its dialog on the
      // screen.
      hide();
    }
  };
  return (
    <DialogController
      title={title}
      supportingText={message}
      icon={icon}
      isWarning={isWarning}
      onBackdropPress={options?.cancelable ? hide : undefined}
      actions={
        buttons && (
          <DialogActions>
            {buttons.map((button) => (
              <DialogAction
                key={button.text}
                testID={button.testID}
                isWarning={button.style === 'destructive'}
                onPress={() => press(button)}
              >
                {button.text}
              </DialogAction>
            ))}
          </DialogActions>
        )
      }
    />
  );
}
AndroidDialog.displayName = 'AndroidDialog';
