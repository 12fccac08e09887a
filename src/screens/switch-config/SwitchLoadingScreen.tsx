import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { isJungSwitchDouble, isJungSwitchSingle } from '@/devices/families/jung/jungSwitches';
import { isSwitchLike } from '@/devices/families/switches/Switch';
import type { ControlDevice } from '@/devices/model/ControlDevice';
import { ScreenProgressView } from '@/ui/process/ScreenProgressView';
import { DeviceConnectionProgress } from '@/ui/progress/DeviceConnectionProgress';
import { useLogger } from '@/ui/screen/useLogger';
import { useDeviceSelection } from '@/ui/stores/storeHooks';
import { ConfigurationScreenView } from '@/ui/switch-views/ConfigurationScreenView';

export const SwitchLoadingScreen = observerFC('SwitchLoadingScreen', () => {
  const device = useDeviceSelection();
  const isSwitch =
    device && (isSwitchLike(device) || isJungSwitchSingle(device) || isJungSwitchDouble(device));
  return isSwitch ? <SwitchLoadingScreenView device={device} /> : null;
});

/** Follows a switch whose buttons are all told what to do. */
export const SwitchLoadingScreenView = observerFC<{ device: ControlDevice }>(
  'SwitchLoadingScreenView',
  ({ device }) => {
    const { t } = useTranslation();
    const {
      deviceModuleConfigurationState: state,
      reach: { uiHasAttention },
    } = device;
    useLogger('SwitchLoadingScreen').debug('state', { state: state.type, uiHasAttention });
    const { loading_task_1, loading_task_2 } = tk.device.remote;
    return (
      <ConfigurationScreenView
        device={device}
        // Whatever went wrong can be tried again, and that begins with waking the switch.
        hasAttention={uiHasAttention || state.type === 'error'}
        state={state}
        isProcessing={state.type === 'loading'}
        onCancel={() => {
          for (const module of device.modules) module.onPressCancel();
        }}
        onRetry={device.onPressStartAllModuleConfiguration}
        ProgressScreen={
          <ScreenProgressView
            title={t(tk.device.grouping.loading)}
            ProgressComponent={
              <DeviceConnectionProgress
                tasks={[t(loading_task_1), t(loading_task_2)]}
                activeTaskIndex={uiHasAttention ? 1 : 0}
              />
            }
          />
        }
      />
    );
  },
);
