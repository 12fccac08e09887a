import { useState } from 'react';
import { vendorUtils } from '@/catalogue/vendorUtils';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system/utilities/observerFC';
import type { DeviceModule } from '@/devices/model/modules/DeviceModule';
import { tk } from '@/i18n/tk';
import { BatteryAwaitAttentionScreenView } from '../attention/BatteryAwaitAttentionScreenView';
import { useDisableBackGestureForScreen } from '../navigation/useDisableBackGestureForScreen';
import { type LeaveGuard, useLeaveGuard } from '../navigation/useLeaveGuard';
import { useRootNavigation } from '../navigation/useRootNavigation';
import { ScreenSuccessView } from '../results/ScreenSuccessView';
import { usePreventInterruptProcessDialog } from '../screen/usePreventInterruptProcessDialog';
import {
  SwitchAndRemoteErrorAttentionScreenView,
  SwitchAndRemoteErrorScreenView,
  SwitchAndRemoteGroupCreationErrorScreenView,
} from './configurationErrorViews';
import { type ConfigurationStage, configurationStage } from './configurationStage';
import { SwitchAndRemoteProgressScreenView } from './SwitchAndRemoteProgressScreenView';

/** A module as this page follows it. */
export interface ModuleInConfiguration
  extends Pick<
    DeviceModule,
    | 'deviceModuleConfigurationState'
    | 'uiIsProcessing'
    | 'uiGroupNeedsProcessing'
    | 'uiGroupName'
    | 'onPressCancel'
    | 'onPressStartConfiguration'
  > {
  device: Pick<DeviceModule['device'], 'id' | 'type' | 'nameLabel' | 'uiHasAttention'>;
}

interface SensorAndRemoteViewControllerProps {
  deviceModule: ModuleInConfiguration;
}

/** Follows a module that is told what to do: from the device that sleeps to the result. */
export const SensorAndRemoteViewController = observerFC<SensorAndRemoteViewControllerProps>(
  'SensorAndRemoteVC',
  ({ deviceModule }) => {
    const { t } = useTranslation();
    const { navigate } = useRootNavigation();
    const { device, uiIsProcessing, deviceModuleConfigurationState: state } = deviceModule;
    const { id: deviceId, type, nameLabel, uiHasAttention: hasAttention } = device;
    /** The module is idle as soon as the page begins to close, which must not change under the user's eyes. */
    const [lastStage, setLastStage] = useState<ConfigurationStage>();
    const needsAttention = vendorUtils.getNeedsAttention(type) ?? false;
    const stage = lastStage ?? configurationStage({ state, needsAttention, hasAttention });

    useDisableBackGestureForScreen();
    const { title, description } = tk.provisioning.loading.abort_alert;
    const askToWait = usePreventInterruptProcessDialog(t(title), t(description), !uiIsProcessing);
    const showDevice = () => {
      setLastStage(stage);
      deviceModule.onPressCancel();
      navigate('DeviceScreen', { deviceId });
    };
    const mustWait = hasAttention && uiIsProcessing;
    const closeAfterError: LeaveGuard = (leaveBy) => leaveBy(showDevice);
    const leave = useLeaveGuard(mustWait ? askToWait : state.type === 'error' ? closeAfterError : undefined);
    const close = () => leave(showDevice);
    const retry = () => deviceModule.onPressStartConfiguration();

    switch (stage) {
      case 'asking to wake it':
        return (
          <BatteryAwaitAttentionScreenView showConnectionToast deviceType={type} deviceName={nameLabel} />
        );
      case 'did not wake':
        return <SwitchAndRemoteErrorAttentionScreenView deviceType={type} onCancel={close} />;
      case 'group failed':
        return <SwitchAndRemoteGroupCreationErrorScreenView onClose={close} onRetry={retry} />;
      case 'failed':
        return <SwitchAndRemoteErrorScreenView onClose={close} onRetry={retry} />;
      case 'done':
        return (
          <ScreenSuccessView
            title={t(tk.device.remote.success_title)}
            subtitle={t(tk.device.remote.group_success_label)}
            onPressSuccess={close}
            onBack={showDevice}
          />
        );
      case 'writing':
        return <SwitchAndRemoteProgressScreenView deviceModule={deviceModule} />;
    }
  },
);
