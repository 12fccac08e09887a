/*
 * Shows a dialog for the network held in the store's uiOverviewSelection, and nothing while that
 * is null. Setting the selection opens the dialog, and close, which sets it back to null, is
 * shared by the backdrop, the back button, the loss of focus and the actions inside. The mode
 * chosen here is local state that starts from the app's mode and is handed to the actions, which
 * apply it on connecting. As the component stays mounted between dialogs, that choice outlives a
 * closed one.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import type { AppSettings } from '@/core/app-settings/appSettings';
import { DialogController, useTheme, VStack } from '@/design-system';
import { backButton } from '@/platform/backButton';
import { NetworkHeaderTitle } from '@/ui/settings-header/NetworkHeaderTitle';
import { SettingsModeButton } from '@/ui/settings-header/SettingsMode';
import { useAppStore, useNetworkStore } from '@/ui/stores/storeHooks';
import { NetworkDialogActionsViewController } from './NetworkDialogActionsViewController';

/** What can be done with the network that was pressed. */
export const NetworkDialogViewController = observer(function NetworkDialogViewController() {
  const { spacing, tokens } = useTheme();
  const networkStore = useNetworkStore();
  const { uiOverviewSelection: network, networkActive } = networkStore;
  // Whoever sets up a home goes on with that.
  const [appMode, setAppMode] = useState<AppSettings['appMode']>(useAppStore().appMode);
  // Has to keep its identity between renders. With a new function each time, the focus effect
  // below would run its cleanup on every render and so close the dialog at once.
  const close = useCallback(() => networkStore.uiSetOverviewSelection(null), [networkStore]);
  // Another page, such as that of a file that comes in, ends the dialog.
  useFocusEffect(useCallback(() => close, [close]));
  // The back button is taken over only while a network is selected. What add returns serves as the
  // effect's cleanup, so it must be the function that removes the handler.
  useEffect(() => {
    if (!network) return;
    return backButton.add(() => {
      close();
      return true;
    });
  }, [network, close]);
  // Comes after the hooks, since React needs them to run in the same order on every render.
  if (!network) return null;
  return (
    <DialogController onBackdropPress={close}>
      <VStack spacing={spacing(3)} paddingHorizontal={12}>
        <NetworkHeaderTitle
          name={network.name}
          iconBackgroundColor={tokens['md.custom.color.surface.elevation1']}
        />
        <SettingsModeButton
          appMode={appMode}
          onPressMode={() => setAppMode(appMode === 'user' ? 'project' : 'user')}
        />
        <NetworkDialogActionsViewController
          network={network}
          appMode={appMode}
          active={networkActive?.id === network.id}
          onDone={close}
        />
      </VStack>
    </DialogController>
  );
});
