/*
 * Names the one thing that is to be mended first on the phone and offers a button for it.
 * useMissingRequirement picks it from the stores in the order location, permissions, adapter, so
 * mending one brings up the next until nothing is left. Callers decide whether the toast is due;
 * which message it shows is settled here.
 */
import type { ComponentProps } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, isIOS, observerFC } from '@/design-system';
import { links } from '@/platform/links';
import { useStores } from '../stores/StoreContext';
import { testIds } from '../testIds';
import { bluetoothSwitchLabel } from './bluetoothSwitchLabel';
import { SnackBarWrapped } from './SnackBarWrapped';
import { useMissingRequirement } from './useMissingRequirement';
import { useVersionBlePermissionTranslations } from './useVersionBlePermissionTranslations';

/** What the phone lacks, and the way to mend it. */
export const ToastSystemRequirementsViewController = observerFC(
  'ToastSystemRequirementsViewController',
  () => {
    const { t } = useTranslation();
    const { missTitle } = useVersionBlePermissionTranslations();
    const { bleAdapterStore, permissionsStore } = useStores();
    const { didAskForBlePermissionsOnce } = permissionsStore;
    // The hook runs in each render, before any branch. Its reads of the stores are tracked because
    // this component is an observer.
    switch (useMissingRequirement()) {
      // The button goes in as detailRight, which SnackBarWrapped spreads last, so it takes the
      // place that an action would fill.
      case 'location':
        return (
          <SnackBarWrapped
            label={t(tk.alert.location.title)}
            detailRight={
              <PhoneButton onPress={() => bleAdapterStore.enableLocation()}>
                {t(tk.alert.location.settings)}
              </PhoneButton>
            }
          />
        );
      case 'adapter':
        return (
          <SnackBarWrapped
            testID="alert.noBluetooth"
            label={t(tk.alert.ble.title)}
            detailRight={
              <PhoneButton onPress={() => bleAdapterStore.enableAdapter()}>
                {t(bluetoothSwitchLabel)}
              </PhoneButton>
            }
          />
        );
      // On Android the first request can be made right here. Once that was done, or on iOS, the
      // button leads to the app's settings instead, since the system may not show its dialog again
      // after a refusal.
      case 'permissions':
        return (
          <SnackBarWrapped
            label={missTitle}
            detailRight={
              didAskForBlePermissionsOnce || isIOS ? (
                <PhoneButton onPress={() => links.openAppSettings()}>
                  {t(tk.permissions.ble_scan.settings)}
                </PhoneButton>
              ) : (
                <PhoneButton
                  testID={testIds.permissions.button.allow}
                  onPress={permissionsStore.onPressRequestBlePermissions}
                >
                  {t(tk.permissions.allow_button_short)}
                </PhoneButton>
              )
            }
          />
        );
      default:
        return null;
    }
  },
);

const PhoneButton = (buttonProps: ComponentProps<typeof Button>) => (
  <Button variant="text-inverse" {...buttonProps} />
);
