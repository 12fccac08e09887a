import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { listText } from '@/core/translation/listText';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import type { NetworkWideSettings } from '@/devices/store/NetworkWideSettings';
import type { Process } from '@/devices/tasks/Process';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { ProcessScreenView } from '@/ui/process/ProcessScreenView';
import { ErrorFatalScreenView } from '@/ui/results/ScreenErrorView';
import { useDeviceStore } from '@/ui/stores/storeHooks';

/** Follows a setting of the network to each of its devices. */
const processScreen = (
  texts: typeof tk.power_settings.process | typeof tk.advanced_settings.global.process,
  processOf: (settings: NetworkWideSettings) => Process<Device> | null | undefined,
  untoldDevices: (settings: NetworkWideSettings) => readonly Device[],
) =>
  observer(function SettingsProcessScreen() {
    const { t } = useTranslation();
    const { goBack } = useRootSettingsNavigation();
    const deviceStore = useDeviceStore();
    const process = deviceStore && processOf(deviceStore.networkWide);
    if (!process) return <ErrorFatalScreenView />;
    const { title, info } = tk.common.unreachable;
    const untold = untoldDevices(deviceStore.networkWide).map(({ nameLabel }) => nameLabel);
    return (
      <ProcessScreenView
        title={t(texts.title)}
        modal={isIOS}
        process={process}
        taskDescription={({ uiContext }) => t(texts.description, { deviceName: uiContext.nameLabel })}
        problemTitle={t(title)}
        problemInfo={t(info)}
        successTitle={t(texts.done)}
        successInfo={untold.length > 0 ? t(texts.info_without, { names: listText(untold) }) : t(texts.info)}
        onPressSuccess={goBack}
        onPressRetryLater={goBack}
      />
    );
  });

export const SettingsPowerManagementProcessScreen = processScreen(
  tk.power_settings.process,
  ({ powerSettingsProcess }) => powerSettingsProcess,
  ({ devicesWithoutPowerSetting }) => devicesWithoutPowerSetting,
);

export const SettingsNetworkParameterProcessScreen = processScreen(
  tk.advanced_settings.global.process,
  ({ configurationProcess }) => configurationProcess,
  ({ sleepingDevices }) => sleepingDevices,
);
