import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { AutoOtaTask } from '@/pipelines/updates/AutoOtaTask';
import type { UpdateProblem } from '@/pipelines/updates/UpdateProblem';
import { ObstacleToast } from '@/ui/feedback/ObstacleToast';
import { illustrations } from '@/ui/pictures/illustrations';
import { ErrorPlaceholder } from '@/ui/results/ImagePlaceholderWithSubtitle';
import { ErrorFatalScreenView, ScreenErrorView } from '@/ui/results/ScreenErrorView';
import { WarningButton } from '@/ui/screen/footerButtons';
import { useOtaStore } from '@/ui/stores/storeHooks';
import { problemTexts } from './problemTexts';

const pictures: { readonly [problem in UpdateProblem]?: typeof illustrations.failure } = {
  noBattery: illustrations.battery.empty,
  notPossible: illustrations.problem,
};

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
    const problem = task.problem ?? 'other';
    const isUnclear = problem === 'notFound' || problem === 'other';
    const { title, hint } = problemTexts[isSetup && isUnclear ? 'lacksSetup' : problem];
    return (
      <ScreenErrorView
        onCloseScreen={onClose}
        // It may be the phone's own fault.
        ScreenOverlayContent={<ObstacleToast />}
        ErrorPlaceholderComponent={
          <ErrorPlaceholder
            title={t(title)}
            subtitle={t(hint)}
            illustration={pictures[problem] ?? illustrations.failure}
          />
        }
        ScreenFooterComponent={
          problem === 'notPossible' ? undefined : (
            <WarningButton onPress={() => otaStore.onPressUpdate(task)}>
              {t(tk.provisioning.error_retry_button)}
            </WarningButton>
          )
        }
      />
    );
  },
);
