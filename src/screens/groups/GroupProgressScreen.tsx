/*
 * Shows the shared process page for any work that tells a group's devices something. The process
 * itself comes from group.members.process; the caller picks the matching set of texts from
 * groupWork and says where each exit leads. Nothing is started here, so the caller has to start
 * the work.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { Regrouping } from '@/devices/tasks/regroup';
import type { TextKey } from '@/i18n/TextKey';
import type { Group } from '@/network/groups/Group';
import { ProcessScreenView } from '@/ui/process/ProcessScreenView';

/** What a progress page says of its work. */
interface GroupWork {
  title: TextKey;
  /**
   * One text for each type of task, with a slot for the device's name.
   */
  row: Record<Regrouping['type'], TextKey<'deviceName'>>;
  successTitle: TextKey;
  successInfo: TextKey;
  interruption: TextKey;
}

const { group: texts, group_management } = tk;
const { device: adding, title, title_edit } = group_management.loading;
const removing = group_management.deleting_device;
const { success_title, success, loading_abort_alert_description, unreachable } = texts.creation;

/**
 * The row text is the same for both task types, so a new group speaks of adding throughout.
 */
const creation: GroupWork = {
  title,
  row: { creation: adding, deletion: adding },
  successTitle: success_title,
  successInfo: success,
  interruption: loading_abort_alert_description,
};

/**
 * The entries differ mainly in how they name a task. For a task of type 'deletion', creation shows
 * the adding text, while edit and deletion show the removing one. In edit the spread comes first,
 * so the keys after it win; its success title and interruption text remain those of creation. The
 * satisfies check keeps the exact keys, so a misspelt groupWork entry fails to compile.
 */
export const groupWork = {
  creation,
  edit: {
    ...creation,
    title: title_edit,
    row: { creation: adding, deletion: removing },
    successInfo: texts.edition_success,
  },
  deletion: {
    title: texts.deletion.title,
    row: { creation: removing, deletion: removing },
    successTitle: texts.deletion.success_title,
    successInfo: texts.deletion.success,
    interruption: texts.deletion.loading_abort_alert_description,
  },
} satisfies Record<string, GroupWork>;

interface GroupProgressScreenProps {
  group: Group;
  work: GroupWork;
  /**
   * Also serves as onRetryLater when that is left out.
   */
  onFinish: () => void;
  /** Leaves what is open to the group's page. */
  onRetryLater?: () => void;
  onClose: () => void;
}

/** Follows how the devices of a group are told, one after the other. */
export const GroupProgressScreen = observerFC<GroupProgressScreenProps>(
  'GroupProgressScreen',
  ({ group, work, onFinish, onRetryLater = onFinish, onClose }) => {
    // Each row is worded from the task's own context: its type selects the text, and the device's
    // nameLabel fills the slot.
    const { t } = useTranslation();
    return (
      <ProcessScreenView
        process={group.members.process}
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
  },
);
