import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { AutoOtaTask } from '@/pipelines/updates/AutoOtaTask';
import { illustrations } from '@/ui/pictures/illustrations';
import { ErrorPlaceholder } from '@/ui/results/ImagePlaceholderWithSubtitle';
import { ErrorFatalScreenView, ScreenErrorView } from '@/ui/results/ScreenErrorView';
import { WarningButton } from '@/ui/screen/footerButtons';

const { low_battery, not_reachable } = tk.device_settings.upgrade;
const { failure, failure_hint } = tk.device_update;
const { configuration_error } = tk.provisioning;

const problems = {
  lowBattery: { title: low_battery.title, hint: low_battery.hint, illustration: illustrations.battery.empty },
  notFound: { title: not_reachable.title, hint: not_reachable.hint, illustration: illustrations.failure },
  setup: {
    title: configuration_error.title,
    hint: configuration_error.instructions,
    illustration: illustrations.failure,
  },
  other: { title: failure, hint: failure_hint, illustration: illustrations.failure },
};

function problemOf(
  { state, uiLowBatteryError, uiIsNotFound }: AutoOtaTask,
  isSetup: boolean,
): keyof typeof problems {
  if (uiLowBatteryError) return 'lowBattery';
  if (isSetup) return 'setup';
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
    const { state } = task;
    if (state.type === 'error' && state.reason === 'fatalError') {
      return <ErrorFatalScreenView onCloseScreen={onClose} />;
    }
    const { title, hint, illustration } = problems[problemOf(task, isSetup)];
    return (
      <ScreenErrorView
        onCloseScreen={onClose}
        ErrorPlaceholderComponent={
          <ErrorPlaceholder title={t(title)} subtitle={t(hint)} illustration={illustration} />
        }
        ScreenFooterComponent={
          <WarningButton onPress={() => task.retry()}>{t(tk.provisioning.error_retry_button)}</WarningButton>
        }
      />
    );
  },
);
