/*
 * Shows the progress of configuring a switch with buttons, and offers to cancel or retry it. The
 * state comes from the device's controls, while the attention of the device decides which of the
 * two tasks is marked active. Both are passed to ConfigurationScreenView, which also gets the
 * progress view to display.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { hasButtons } from '@/devices/parts/controls/ButtonControls';
import type { ControlDevice } from '@/devices/parts/controls/DeviceControls';
import { devicePage } from '@/ui/navigation/pagesAbout';
import { ScreenProgressView } from '@/ui/process/ScreenProgressView';
import { DeviceConnectionProgress } from '@/ui/progress/DeviceConnectionProgress';
import { useLogger } from '@/ui/screen/useLogger';
import { ConfigurationScreenView } from '@/ui/switch-views/ConfigurationScreenView';

/**
 * The kind of device is checked here, so the view below can count on a device whose controls have
 * buttons. Other devices render nothing.
 */
export const SwitchLoadingScreen = devicePage('SwitchLoadingScreen', ({ device }) =>
  hasButtons(device) ? <SwitchLoadingScreenView device={device} /> : null,
);

/** Follows a switch whose buttons are all told what to do. */
export const SwitchLoadingScreenView = observerFC<{ device: ControlDevice }>(
  'SwitchLoadingScreenView',
  ({ device }) => {
    const { t } = useTranslation();
    // The state is that of the whole device, not of one module, and a retry likewise starts the
    // configuration of all modules again.
    const {
      deviceModuleConfigurationState: state,
      onPressCancel,
      onPressStartAllModuleConfiguration,
    } = device.controls;
    const { uiHasAttention } = device.reach;
    useLogger('SwitchLoadingScreen').debug('state', { state: state.type, uiHasAttention });
    // The first task is active until the switch has attention, index 0, and the second from then
    // on, index 1. An error counts as attention for the view around it, but it doesn't move this
    // index.
    const { loading_task_1, loading_task_2 } = tk.device.remote;
    return (
      <ConfigurationScreenView
        device={device}
        // Whatever went wrong can be tried again, and that begins with waking the switch.
        hasAttention={uiHasAttention || state.type === 'error'}
        state={state}
        isProcessing={state.type === 'loading'}
        onCancel={onPressCancel}
        onRetry={onPressStartAllModuleConfiguration}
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
