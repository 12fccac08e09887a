/*
 * Translates a module's observable fields into the props of ConfigurationScreenView, which does
 * the rest. As an observer it reads state, attention and processing while rendering, so a change
 * in the module brings the next stage to the screen.
 */
import { tk } from '@/core/translation';
import { observerFC } from '@/design-system';
import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import { ConfigurationScreenView } from './ConfigurationScreenView';
import { SwitchAndRemoteProgressScreenView } from './SwitchAndRemoteProgressScreenView';

/** A module as this page follows it. */
export interface ModuleInConfiguration
  extends Pick<
    DeviceModule,
    | 'deviceModuleConfigurationState'
    | 'uiIsProcessing'
    | 'leavesSceneOn'
    | 'uiGroupNeedsProcessing'
    | 'uiGroupName'
    | 'onPressCancel'
    | 'onPressStartConfiguration'
  > {
  device: Pick<DeviceModule['device'], 'id' | 'type' | 'nameLabel' | 'reach'>;
}

interface SensorAndRemoteViewControllerProps {
  /**
   * Its `onPressCancel` is passed on detached from the module, so it must be bound to it.
   * `onPressStartConfiguration` is called on the module and doesn't need that.
   */
  deviceModule: ModuleInConfiguration;
}

/** Follows one module that is told what to do. */
export const SensorAndRemoteViewController = observerFC<SensorAndRemoteViewControllerProps>(
  'SensorAndRemoteVC',
  ({ deviceModule }) => (
    <ConfigurationScreenView
      device={deviceModule.device}
      hasAttention={deviceModule.device.reach.uiHasAttention}
      state={deviceModule.deviceModuleConfigurationState}
      isProcessing={deviceModule.uiIsProcessing}
      onCancel={deviceModule.onPressCancel}
      onRetry={() => deviceModule.onPressStartConfiguration()}
      warning={deviceModule.leavesSceneOn ? tk.device.sensor.stays_on : undefined}
      ProgressScreen={<SwitchAndRemoteProgressScreenView deviceModule={deviceModule} />}
    />
  ),
);
