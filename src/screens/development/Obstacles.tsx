/*
 * Shows the first thing that stands between the app and a Bluetooth scan, with a button that helps
 * to remove it. The adapter's state comes first, the permissions after it. Both are read from
 * observable stores, so once one obstacle is gone the next render shows the following one, or
 * nothing.
 */
import { observer } from 'mobx-react-lite';
import type { Stores } from '@/app/stores';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ErrorBox, ErrorBoxButton, InfoBox, InfoBoxButton, isIOS, useTheme } from '@/design-system';
import { BleAdapterState } from '@/link/phone/BleAdapterState';
import { links } from '@/platform/links';
import { bluetoothSwitchLabel } from '@/ui/feedback/bluetoothSwitchLabel';
import { useVersionBlePermissionTranslations } from '@/ui/feedback/useVersionBlePermissionTranslations';

type Props = Pick<Stores, 'bleAdapterStore' | 'permissionsStore'>;

/** What keeps the app from finding devices, and the way to change it. */
export const Obstacles = observer(function Obstacles({ bleAdapterStore, permissionsStore }: Props) {
  const { t } = useTranslation();
  const { title, info, buttonLabel, missTitle } = useVersionBlePermissionTranslations();
  const { spacing } = useTheme();
  const margins = { marginHorizontal: spacing(2), marginTop: spacing(2) };
  const { adapterState } = bleAdapterStore;

  // Only one box shows at a time. With Bluetooth off and permissions missing, this one comes
  // first, and the request for permissions follows once the adapter is on.
  if (adapterState === BleAdapterState.poweredOff)
    return (
      <ErrorBox
        detailIcon="ui/noBluetooth"
        title={t(tk.alert.ble.title)}
        description={t(tk.alert.no_ble.message)}
        action1={
          <ErrorBoxButton onPress={() => bleAdapterStore.enableAdapter()}>
            {t(bluetoothSwitchLabel)}
          </ErrorBoxButton>
        }
        style={margins}
      />
    );

  // Here the adapter reports that location is missing, which is apart from the app's own
  // permissions below.
  if (adapterState === BleAdapterState.locationMissing)
    return (
      <ErrorBox
        detailIcon="ui/noLocation"
        title={t(tk.alert.location.title)}
        description={t(tk.permissions.location.description)}
        action1={
          <ErrorBoxButton onPress={() => bleAdapterStore.enableLocation()}>
            {t(tk.alert.location.settings)}
          </ErrorBoxButton>
        }
        style={margins}
      />
    );

  // Adapter states other than the two above end up here as well, so drawing nothing means that
  // there is nothing for the user to do here, not that the adapter is ready.
  if (permissionsStore.isBleMeshPermissionsGranted) return null;
  // Phones ask once, iPhones by themselves. After a refusal only the system settings help.
  return permissionsStore.didAskForBlePermissionsOnce || isIOS ? (
    <ErrorBox
      title={missTitle}
      description={info}
      action1={
        <ErrorBoxButton onPress={() => links.openAppSettings()}>
          {t(tk.permissions.ble_scan.settings)}
        </ErrorBoxButton>
      }
      style={margins}
    />
  ) : (
    <InfoBox
      title={title}
      description={info}
      action1={
        <InfoBoxButton onPress={permissionsStore.onPressRequestBlePermissions}>{buttonLabel}</InfoBoxButton>
      }
      style={margins}
    />
  );
});
