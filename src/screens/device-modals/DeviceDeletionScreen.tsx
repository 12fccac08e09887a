import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { tk } from '@/core/translation';
import { dynamicText } from '@/core/translation/TranslatedText';
import { useTranslation } from '@/core/translation/translations';
import {
  AppBarButtonContainer,
  Button,
  HStack,
  isIOS,
  observerFC,
  ProgressIndicator,
  useTheme,
  VStack,
} from '@/design-system';
import type { ResetStatus } from '@/devices/store/DeviceRemoval';
import type { DeviceStore } from '@/devices/store/DeviceStore';
import { BatteryAwaitAttentionScreenView } from '@/ui/attention/BatteryAwaitAttentionScreenView';
import { ObstacleToast } from '@/ui/feedback/ObstacleToast';
import { useObstacle } from '@/ui/feedback/useObstacle';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useLeaveGuard } from '@/ui/navigation/useLeaveGuard';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useRootRoute } from '@/ui/navigation/useRootRoute';
import { ImagePlaceholder } from '@/ui/pictures/ImagePlaceholder';
import { illustrations } from '@/ui/pictures/illustrations';
import { ScreenProgressView } from '@/ui/process/ScreenProgressView';
import { ErrorPlaceholder } from '@/ui/results/ImagePlaceholderWithSubtitle';
import { ScreenErrorView } from '@/ui/results/ScreenErrorView';
import { ScreenSuccessView } from '@/ui/results/ScreenSuccessView';
import { useAskToForget } from '@/ui/screen/useAskToForget';
import { usePreventInterruptProcessDialog } from '@/ui/screen/usePreventInterruptProcessDialog';
import { useDeviceStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

/** Follows a device on its way out of the network. */
export const DeviceDeletionScreen = observerFC('DeviceDeletionScreen', () => {
  const deviceStore = useDeviceStore();
  return deviceStore ? <Deletion deviceStore={deviceStore} /> : null;
});

const Deletion = observerFC<{ deviceStore: DeviceStore }>('Deletion', ({ deviceStore }) => {
  const { t } = useTranslation();
  const { goBack, dispatch } = useRootNavigation();
  const { deviceType } = useRootRoute<'DeviceDeletionScreen'>().params;
  /** How far the deletion had come when the page was left: it is over, but the device has not been deleted. */
  const [cancelled, setCancelled] = useState<ResetStatus | null>(null);
  const isCancelled = useRef(false);
  const reset = cancelled ?? deviceStore.removal.resetStatus;

  const cancel = useCallback(() => {
    if (!deviceStore.removal.resetStatus) return;
    isCancelled.current = true;
    setCancelled(deviceStore.removal.resetStatus);
    deviceStore.removal.cancelReset();
  }, [deviceStore]);
  useFocusEffect(
    useCallback(() => {
      if (isCancelled.current) goBack();
      return cancel;
    }, [cancel, goBack]),
  );

  const isResetting = deviceStore.removal.isResettingDevice;
  const { title, description } = tk.provisioning.loading.abort_alert;
  const askForPatience = usePreventInterruptProcessDialog(t(title), t(description), !isResetting);
  useLeaveGuard(isResetting ? askForPatience : undefined);
  const askToForget = useAskToForget(
    dynamicText(deviceType),
    reset?.device,
    () => void deviceStore.removal.forgetInstead(),
  );

  switch (reset?.status) {
    case 'requestAttention':
      return (
        <BatteryAwaitAttentionScreenView
          showConnectionToast
          deviceType={reset.device.type}
          deviceName={reset.device.nameLabel}
        />
      );
    case 'resetting':
      return <DeletionProgress type={deviceType} />;
    case 'error':
      return (
        <DeletionError
          onClose={() => goBack()}
          onForget={askToForget}
          onRetry={() => deviceStore.removal.retryDeletion()}
        />
      );
    default: {
      const showDevices = () => dispatch(ResetAction('TabDevices'));
      return (
        <ScreenSuccessView
          title={t(tk.device.deletion.success_title)}
          subtitle={t(tk.device.deletion.success, { type: deviceType })}
          onPressSuccess={showDevices}
          onBack={showDevices}
        />
      );
    }
  }
});

function DeletionProgress({ type }: { type: string }) {
  const { t } = useTranslation();
  return (
    <ScreenProgressView
      title={t(tk.device.deletion.title, { type })}
      HeaderRight={
        isIOS ? (
          <AppBarButtonContainer paddingHorizontal={16}>
            <ProgressIndicator size="small" />
          </AppBarButtonContainer>
        ) : undefined
      }
      ProgressComponent={
        <ImagePlaceholder image={illustrations.process} title={t(tk.device.deletion.info, { type })} />
      }
    />
  );
}

interface DeletionErrorProps {
  onClose: () => void;
  onForget: () => void;
  onRetry: () => void;
}

const DeletionError = observerFC<DeletionErrorProps>('DeletionError', ({ onClose, onForget, onRetry }) => {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const { title, text } = tk.device_settings.delete.unreachable_popup;
  const { title: problem, info } = useObstacle() ?? { title: t(title), info: t(text) };
  return (
    <ScreenErrorView
      onCloseScreen={onClose}
      ScreenOverlayContent={<ObstacleToast />}
      ErrorPlaceholderComponent={
        <VStack flex padding={spacing(3)} spacing={spacing(3)}>
          <ErrorPlaceholder title={problem} subtitle={info} />
          <HStack justifyContent="space-between">
            <Button testID={testIds.device.actions.menu.forget} onPress={onForget}>
              {t(tk.device.deletion.forget_instead)}
            </Button>
            <Button variant="filled" testID={testIds.button.retry} onPress={onRetry}>
              {t(tk.common.retry)}
            </Button>
          </HStack>
        </VStack>
      }
    />
  );
});
