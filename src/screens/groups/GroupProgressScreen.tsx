import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { TextKey } from '@/i18n/TextKey';
import type { GroupProcessContext } from '@/network/groups/GroupUIController';
import { ProcessScreenView } from '@/ui/process/ProcessScreenView';
import { ErrorFatalScreenView } from '@/ui/results/ScreenErrorView';
import { useGroupSelection } from '@/ui/stores/storeHooks';

/** What a progress page says of its work. */
interface GroupWork {
  title: TextKey;
  row: Record<GroupProcessContext['type'], TextKey<'deviceName'>>;
  successTitle: TextKey;
  successInfo: TextKey;
  interruption: TextKey;
}

const { group, group_management } = tk;
const { device: adding, title, title_edit } = group_management.loading;
const removing = group_management.deleting_device;
const { success_title, success, loading_abort_alert_description, unreachable } = group.creation;

const creation: GroupWork = {
  title,
  row: { creation: adding, deletion: adding },
  successTitle: success_title,
  successInfo: success,
  interruption: loading_abort_alert_description,
};

export const groupWork = {
  creation,
  edit: {
    ...creation,
    title: title_edit,
    row: { creation: adding, deletion: removing },
    successInfo: group.edition_success,
  },
  deletion: {
    title: group.deletion.title,
    row: { creation: removing, deletion: removing },
    successTitle: group.deletion.success_title,
    successInfo: group.deletion.success,
    interruption: group.deletion.loading_abort_alert_description,
  },
} satisfies Record<string, GroupWork>;

interface GroupProgressScreenProps {
  work: GroupWork;
  onFinish: () => void;
  /** Leaves what is open to the group's page. */
  onRetryLater?: () => void;
  onClose: () => void;
}

/** Follows how the devices of the selected group are told, one after the other. */
export const GroupProgressScreen = observer(function GroupProgressScreen({
  work,
  onFinish,
  onRetryLater = onFinish,
  onClose,
}: GroupProgressScreenProps) {
  const { t } = useTranslation();
  const process = useGroupSelection()?.process;
  if (!process) return <ErrorFatalScreenView />;
  return (
    <ProcessScreenView
      process={process}
      title={t(work.title)}
      taskDescription={({ uiContext: { device, type } }) =>
        t(work.row[type], { deviceName: device.nameLabel })
      }
      problemTitle={t(unreachable.no_connection)}
      problemInfo={t(unreachable.info)}
      successTitle={t(work.successTitle)}
      successInfo={t(work.successInfo)}
      preventNavigatingBackTitle={t(tk.provisioning.loading.abort_alert.title)}
      preventNavigatingBackInfo={t(work.interruption)}
      onPressSuccess={onFinish}
      onPressRetryLater={onRetryLater}
      onPressBack={onClose}
    />
  );
});
