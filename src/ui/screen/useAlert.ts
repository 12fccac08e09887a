import { useCallback } from 'react';
import { type DialogRequest, useDialogs, useTheme } from '@/design-system';
import { testIds } from '../testIds';

export type Alert = DialogRequest;
/** Answers what takes the alert back. */
export type ShowAlert = (alert: Alert) => () => void;

/** The one way to ask or tell in an alert. It takes the place of one that is open. */
export function useAlert(): ShowAlert {
  const dialogs = useDialogs();
  const { dark } = useTheme();
  return useCallback(
    ({ buttons, options, ...alert }) => {
      dialogs.hideAll();
      return dialogs.show({
        ...alert,
        buttons: buttons?.map((button) => ({
          ...button,
          testID: button.testID ?? testIds.dialog.option,
        })),
        options: { userInterfaceStyle: dark ? 'dark' : 'light', cancelable: false, ...options },
      });
    },
    [dialogs, dark],
  );
}
