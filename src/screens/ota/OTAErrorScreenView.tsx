import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { AutoOtaTask } from '@/pipelines/updates/AutoOtaTask';
import { BluetoothOffToast } from '@/ui/feedback/BluetoothOffToast';
import { illustrations } from '@/ui/pictures/illustrations';
import { ErrorPlaceholder } from '@/ui/results/ImagePlaceholderWithSubtitle';
import { ErrorFatalScreenView, ScreenErrorView } from '@/ui/results/ScreenErrorView';
import { WarningButton } from '@/ui/screen/footerButtons';
import { useOtaStore } from '@/ui/stores/storeHooks';

const { low_battery, not_reachable, taken, not_possible } = tk.device_settings.upgrade;
const { failure, failure_hint } = tk.device_update;
const { configuration_error } = tk.provisioning;

const problems = {
  lowBattery: { title: low_battery.title, hint: low_battery.hint, illustration: illustrations.battery.empty },
  notFound: { title: not_reachable.title, hint: not_reachable.hint, illustration: illustrations.failure },
  taken: { title: taken.title, hint: taken.hint, illustration: illustrations.failure },
  notPossible: {
    title: not_possible.title,
    hint: not_possible.hint,
    illustration: illustrations.problem,
  },
  setup: {
    title: configuration_error.title,
    hint: configuration_error.instructions,
    illustration: illustrations.failure,
  },
  other: { title: failure, hint: failure_hint, illustration: illustrations.failure },
};

function problemOf(
  { state, uiLowBatteryError, uiIsNotFound, uiIsTaken, uiIsNotPossible, lacksSetup }: AutoOtaTask,
  isSetup: boolean,
): keyof typeof problems {
  if (uiLowBatteryError) return 'lowBattery';
  if (uiIsTaken) return 'taken';
  if (uiIsNotPossible) return 'notPossible';
  if (isSetup || lacksSetup) return 'setup';
  const isLost = state.type === 'error' && state.reason === 'notFoundAfterOta';
  return isLost || uiIsNotFound ? 'notFound' : 'other';
}

interface OTAErrorScreenViewProps {
  task: AutoOtaTask;
  onClose: () => void;
  /** Whether the update is a step of adding the device: what has failed is its setup then. */
  isSetup?: boolean;
}

/** Why the update of a node has stopped, and what can be done about it. */
export const OTAErrorScreenView = observerFC<OTAErrorScreenViewProps>(
  'OTAErrorScreenView',
  ({ task, onClose, isSetup = false }) => {
    const { t } = useTranslation();
    const otaStore = useOtaStore();
    const { state } = task;
    if (state.type === 'error' && state.reason === 'fatalError') {
      return <ErrorFatalScreenView onCloseScreen={onClose} />;
    }
    const { title, hint, illustration } = problems[problemOf(task, isSetup)];
    return (
      <ScreenErrorView
        onCloseScreen={onClose}
        // It may be the phone's own fault.
        ScreenOverlayContent={<BluetoothOffToast />}
        ErrorPlaceholderComponent={
          <ErrorPlaceholder title={t(title)} subtitle={t(hint)} illustration={illustration} />
        }
        ScreenFooterComponent={
          task.uiIsNotPossible ? undefined : (
            <WarningButton onPress={() => otaStore.onPressUpdate(task)}>
              {t(tk.provisioning.error_retry_button)}
            </WarningButton>
          )
        }
      />
    );
  },
);
