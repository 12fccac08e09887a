import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, createViewStyle, InfoBox, isIOS, observerFC } from '@/design-system';
import type { OtaTask } from '@/pipelines/updates/OtaTask';
import { SnackBarWrapped } from '@/ui/feedback/SnackBarWrapped';
import { BottomButton } from '@/ui/screen/BottomButton';
import { WarningButton } from '@/ui/screen/footerButtons';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useOtaStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { StepElement } from './StepElement';
import { singleUpdateSteps } from './singleUpdateSteps';

const margins = createViewStyle({ margin: 16 });

interface OTAUpdateSingleProps {
  task: OtaTask;
  /** After the last device. */
  onDone: () => void;
}

/** The update of one device, step by step. */
export const OTAUpdateSingle = observerFC<OTAUpdateSingleProps>('OTAUpdateSingle', ({ task, onDone }) => {
  const { t } = useTranslation();
  const { otaManager } = useOtaStore();
  const { nextDeviceAvailable, onPressDoneBattery } = otaManager;
  const { state, device, percent, isComplete } = task;
  const isSending =
    state === 'updateBootloader' || state === 'updateFirmware' || state === 'searchingBattery';
  const { title, battery_label, toast_progress } = tk.device_update;
  return (
    <Screen
      title={t(title, { deviceName: device.nameLabel })}
      variant="center-aligned"
      modal={isIOS}
      ScreenFooterComponent={
        state === 'error' ? (
          <WarningButton onPress={task.onPressRetry}>{t(tk.common.retry)}</WarningButton>
        ) : state === 'success' ? (
          <BottomButton
            justifyContent="center"
            testID={testIds.ota.done}
            onPress={nextDeviceAvailable ? onPressDoneBattery : onDone}
          >
            {t(nextDeviceAvailable ? tk.common.next : tk.common.done)}
          </BottomButton>
        ) : undefined
      }
      ScreenOverlayContent={
        isSending ? (
          <SnackBarWrapped
            loading
            label={t(toast_progress)}
            detailRight={
              <Button variant="text-inverse" testID={testIds.ota.toast}>
                {t(tk.common.percent, { value: Math.floor(percent * 100) })}
              </Button>
            }
          />
        ) : undefined
      }
    >
      <ScreenScrollView>
        {singleUpdateSteps(task).map(({ icon, title: step, hint, look }) => (
          <StepElement
            key={step}
            icon={icon}
            title={t(step)}
            hint={t(hint)}
            active={look !== 'dimmed'}
            disable={look === 'dimmed'}
            spinner={look === 'working'}
          />
        ))}
        {device.isBatteryDevice && !isComplete ? (
          <InfoBox
            title={t(battery_label.title)}
            description={t(battery_label.description)}
            style={margins}
          />
        ) : null}
      </ScreenScrollView>
    </Screen>
  );
});
