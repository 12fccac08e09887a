import { observer } from 'mobx-react-lite';
import type { Stores } from '@/app/stores';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ErrorBox, ErrorBoxButton, InfoBox, InfoBoxButton, useTheme } from '@/design-system';
import { BleAdapterState } from '@/link/phone/BleAdapterState';
import { bluetoothAdapter } from '@/platform/bluetoothAdapter';
import { links } from '@/platform/links';
import { os } from '@/platform/os';

const ANDROID_12 = 31;

type Props = Pick<Stores, 'bleAdapterStore' | 'permissionsStore' | 'scanStore'>;

/** The owner may refuse: then the notice stays. */
const askForBluetooth = () => {
  bluetoothAdapter.requestOn().catch(() => {});
};

/** What keeps the app from finding devices, and the way to change it. */
export const Obstacles = observer(function Obstacles({
  bleAdapterStore,
  permissionsStore,
  scanStore,
}: Props) {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const margins = { marginHorizontal: spacing(2), marginTop: spacing(2) };
  const { adapterState } = bleAdapterStore;

  const scanState = scanStore.scanTask?.scanState;
  const isScanRefused = scanState?.type === 'idle' && scanState.reason === 'adapterError';

  // iPhones say it only to those who scan, and let no app turn it on.
  if (adapterState === BleAdapterState.poweredOff || (os.name === 'ios' && isScanRefused))
    return (
      <ErrorBox
        detailIcon="ui/noBluetooth"
        title={t(tk.alert.ble.title)}
        description={t(tk.alert.no_ble.message)}
        action1={
          os.name === 'ios' ? (
            <ErrorBoxButton onPress={() => scanStore.startScan()}>{t(tk.common.retry)}</ErrorBoxButton>
          ) : (
            <ErrorBoxButton onPress={askForBluetooth}>{t(tk.alert.ble.settings)}</ErrorBoxButton>
          )
        }
        style={margins}
      />
    );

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

  if (permissionsStore.isBleMeshPermissionsGranted) return null;
  const access = os.version < ANDROID_12 ? tk.permissions.location : tk.permissions.nearby_devices;
  // Android asks once. After a refusal only the system settings help.
  return permissionsStore.didAskForBlePermissionsOnce ? (
    <ErrorBox
      title={t(access.miss_title)}
      description={t(access.info)}
      action1={
        <ErrorBoxButton onPress={() => links.openAppSettings()}>
          {t(tk.permissions.ble_scan.settings)}
        </ErrorBoxButton>
      }
      style={margins}
    />
  ) : (
    <InfoBox
      title={t(access.title)}
      description={t(access.info)}
      action1={
        <InfoBoxButton onPress={permissionsStore.onPressRequestBlePermissions}>
          {t(access.allow_button)}
        </InfoBoxButton>
      }
      style={margins}
    />
  );
});
