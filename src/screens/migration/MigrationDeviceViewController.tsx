import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { hasFirmware } from '@/mesh/nodes/firmwareNeeds';
import type { AutoOtaTask } from '@/pipelines/updates/AutoOtaTask';
import { useLogger } from '@/ui/screen/useLogger';
import { useOtaStore } from '@/ui/stores/storeHooks';
import { MigrationDeviceListItemView } from './MigrationDeviceListItemView';
import { MigrationOtaTaskView } from './MigrationOtaTaskView';

/** A device of the room, and how far its update is. */
export const MigrationDeviceViewController = observerFC<{ task: AutoOtaTask }>(
  'MigrationDeviceVC',
  ({ task }) => {
    const logger = useLogger('MigrationLoadingScreen');
    const otaStore = useOtaStore();
    const { node } = task.ctx;
    const device = node.primaryDevice;
    if (!device) return null;
    const { uiIsProcessing } = task;
    return (
      <MigrationDeviceListItemView
        device={device}
        isMigrated={!node.hasUpdateToCome}
        problem={task.awaitsAnswer ? 'waiting' : task.problem}
        isProcessing={uiIsProcessing}
        isAnotherMigrationActive={!uiIsProcessing && otaStore.autoOtaManager.isUpdateActive}
        onStart={() => {
          logger.debug('onPress', node.id);
          otaStore.onPressUpdate(task);
        }}
      >
        <MigrationOtaTasksViewController task={task} />
      </MigrationDeviceListItemView>
    );
  },
);

const MigrationOtaTasksViewController = observerFC<{ task: AutoOtaTask }>(
  'MigrationOtaTasksVC',
  ({ task }) => {
    const { t } = useTranslation();
    const { prepare, update, migrate } = tk.migration.loading.tasks;
    return (
      <>
        <MigrationOtaTaskView
          title={t(prepare)}
          isCompleted={task.uiIsPrepareCompleted}
          isProcessing={task.uiIsPrepareProcessing}
        />
        {hasFirmware() ? (
          <MigrationOtaTaskView
            title={t(update)}
            isCompleted={task.uiIsUpdateCompleted}
            isProcessing={task.uiIsUpdateProcessing}
            percent={task.percent}
          />
        ) : null}
        <MigrationOtaTaskView
          title={t(migrate)}
          isCompleted={task.uiIsFinishMigrationCompleted}
          isProcessing={task.uiIsFinishMigrationProcessing}
        />
      </>
    );
  },
);
