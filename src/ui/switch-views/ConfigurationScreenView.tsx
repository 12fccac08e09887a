/*
 * Picks the page for each stage of a configuration and decides what happens when somebody leaves
 * it. The stage is computed from the state, the device type and its attention on every render,
 * until the page begins to close; from then on it is frozen. The same stage selects the guard for
 * leaving and the page to show, so the two can't disagree. Cancelling and retrying are left to the
 * caller.
 */
import { type ReactNode, useState } from 'react';
import { getNeedsAttention } from '@/catalogue/deviceTypes';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import type { ModuleConfigurationState } from '@/devices/parts/controls/ModuleConfigurationState';
import type { TextKey } from '@/i18n/TextKey';
import { tk } from '@/i18n/tk';
import { BatteryAwaitAttentionScreenView } from '../attention/BatteryAwaitAttentionScreenView';
import { useDisableBackGestureForScreen } from '../navigation/useDisableBackGestureForScreen';
import { type LeaveGuard, useLeaveGuard } from '../navigation/useLeaveGuard';
import { useRootNavigation } from '../navigation/useRootNavigation';
import { ScreenSuccessView } from '../results/ScreenSuccessView';
import { usePreventInterruptProcessDialog } from '../screen/usePreventInterruptProcessDialog';
import {
  PhoneFullScreenView,
  SwitchAndRemoteErrorAttentionScreenView,
  SwitchAndRemoteErrorScreenView,
  SwitchAndRemoteGroupCreationErrorScreenView,
} from './configurationErrorViews';
import { type ConfigurationStage, configurationStage } from './configurationStage';

interface ConfigurationScreenViewProps {
  device: Pick<DeviceModule['device'], 'id' | 'type' | 'nameLabel'>;
  hasAttention: boolean;
  state: ModuleConfigurationState;
  isProcessing: boolean;
  onCancel: () => void;
  onRetry: () => void;
  /** What doesn't work as people would expect, though the device took everything. */
  warning?: TextKey;
  /** The page while the device is being told. */
  ProgressScreen: ReactNode;
}

/** Follows a device that is told what to do: from its sleep to the result. */
export const ConfigurationScreenView = observerFC<ConfigurationScreenViewProps>(
  'ConfigurationScreenView',
  ({ device, hasAttention, state, isProcessing, onCancel, onRetry, warning, ProgressScreen }) => {
    const { t } = useTranslation();
    const { navigate } = useRootNavigation();
    const { id: deviceId, type, nameLabel } = device;
    /** The work is idle as soon as the page begins to close, which must not change under the user's eyes. */
    const [lastStage, setLastStage] = useState<ConfigurationStage>();
    const needsAttention = getNeedsAttention(type);
    // Once `lastStage` is set it wins for good. For example, closing a 'failed' page cancels the
    // work and makes the state idle, yet the error stays visible while the page goes away.
    const stage = lastStage ?? configurationStage({ state, needsAttention, hasAttention });

    useDisableBackGestureForScreen();
    const { title, description } = tk.provisioning.loading.abort_alert;
    const askToWait = usePreventInterruptProcessDialog(t(title), t(description), !isProcessing);
    // Freezes the stage along with the cancelling, since `onCancel` changes the state from which
    // the stage is computed.
    const showDevice = () => {
      setLastStage(stage);
      onCancel();
      navigate('DeviceScreen', { deviceId });
    };
    // What was chosen stays, but whoever presses a button later doesn't set off what somebody has given up.
    const giveUp: LeaveGuard = (leaveBy) => {
      // Does the same as `showDevice` up to here, but then lets the user go where they were
      // heading.
      setLastStage(stage);
      onCancel();
      leaveBy();
    };
    // After an error, every guarded way out is replaced by the way to the device's page, so a back
    // press ends where the close button does.
    const closeAfterError: LeaveGuard = (leaveBy) => leaveBy(showDevice);
    // A stage without an entry, such as 'done', can be left freely. While writing, people are
    // asked to wait only if the device is awake and the work is still running.
    const guards: Partial<Record<ConfigurationStage, LeaveGuard>> = {
      'asking to wake it': giveUp,
      'did not wake': closeAfterError,
      'phone full': closeAfterError,
      'group failed': closeAfterError,
      failed: closeAfterError,
      writing: hasAttention && isProcessing ? askToWait : undefined,
    };
    const leave = useLeaveGuard(guards[stage]);
    const close = () => leave(showDevice);

    switch (stage) {
      // Gets no handler for cancelling: leaving this page is covered by the guard `giveUp`.
      case 'asking to wake it':
        return (
          <BatteryAwaitAttentionScreenView
            isMember
            showConnectionToast
            deviceType={type}
            deviceName={nameLabel}
          />
        );
      // The only error page without a retry; people can just close it.
      case 'did not wake':
        return <SwitchAndRemoteErrorAttentionScreenView deviceType={type} onCancel={close} />;
      case 'phone full':
        return <PhoneFullScreenView onClose={close} onRetry={onRetry} />;
      case 'group failed':
        return <SwitchAndRemoteGroupCreationErrorScreenView onClose={close} onRetry={onRetry} />;
      case 'failed':
        return <SwitchAndRemoteErrorScreenView onClose={close} onRetry={onRetry} />;
      // A warning takes the place of the usual subtitle, but the page still reports success.
      case 'done':
        return (
          <ScreenSuccessView
            title={t(tk.device.remote.success_title)}
            subtitle={t(warning ?? tk.device.remote.group_success_label)}
            onPressSuccess={close}
            onBack={showDevice}
          />
        );
      case 'writing':
        return ProgressScreen;
    }
  },
);
