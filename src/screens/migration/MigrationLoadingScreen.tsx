import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { hasFirmware } from '@/mesh/nodes/firmwareNeeds';
import { BatteryAwaitAttentionScreenView } from '@/ui/attention/BatteryAwaitAttentionScreenView';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useMigrationNavigation } from '@/ui/navigation/useRootNavigation';
import { useReturnQuestion } from '@/ui/process/useReturnQuestion';
import { ScreenSuccessView } from '@/ui/results/ScreenSuccessView';
import { useActiveNetwork, useOtaStore } from '@/ui/stores/storeHooks';
import { useStayDuringUpdate } from '../ota/useStayDuringUpdate';
import { MigrationDeviceListScreenView } from './MigrationDeviceListScreenView';
import { MigrationHelpScreenView } from './MigrationHelpScreenView';
import { MigrationLocationScreenView } from './MigrationLocationScreenView';

/** Brings the devices of one room over. Nobody leaves it while an update runs. */
export const MigrationLoadingScreen = observer(function MigrationLoadingScreen() {
  const { t } = useTranslation();
  const { navigate, dispatch } = useMigrationNavigation();
  const [isInRoom, setInRoom] = useState(false);
  const [isHelpShown, setHelpShown] = useState(false);
  const network = useActiveNetwork();
  const otaStore = useOtaStore();
  const { room, activeTask, isUpdateActive, isAllComplete } = otaStore.autoOtaManager;

  useReturnQuestion(otaStore.onPressAnswer);
  useStayDuringUpdate(isUpdateActive, tk.migration.loading.abort_alert);
  useEffect(() => () => otaStore.onLeaveUpdate(), [otaStore]);

  const goOn = () => {
    if (network?.isUpdateAvailable) navigate('MigrationRoomScreen');
    else dispatch(ResetAction('TabSetup'));
  };

  const roomName = room?.uiNameLabel ?? '';
  if (!isInRoom) {
    return <MigrationLocationScreenView roomName={roomName} onPressConfirm={() => setInRoom(true)} />;
  }
  if (isHelpShown) return <MigrationHelpScreenView onBack={() => setHelpShown(false)} />;
  const device = activeTask?.uiNeedsWakeupInstructions ? activeTask.ctx.node.primaryDevice : undefined;
  if (device)
    return <BatteryAwaitAttentionScreenView deviceType={device.type} deviceName={device.nameLabel} />;
  if (isAllComplete) {
    const { success } = tk.migration;
    return (
      <ScreenSuccessView
        title={t(success.title)}
        subtitle={t(hasFirmware() ? success.subtitle : success.configuration, { roomName })}
        onPressSuccess={goOn}
        onBack={goOn}
      />
    );
  }
  return <MigrationDeviceListScreenView roomName={roomName} onPressHelp={() => setHelpShown(true)} />;
});
