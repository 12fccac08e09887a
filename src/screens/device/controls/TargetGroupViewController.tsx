/*
 * Shows the group of a module and, on a press, opens the target selection once the migration check
 * lets it through. Only the reset is offered besides groups and rooms, because useChooseTarget
 * takes the offers left out here as false.
 */
import { observerFC } from '@/design-system';
import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import type { Group } from '@/network/groups/Group';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { TargetGroupView } from '@/ui/switch-views/TargetGroupView';
import { useChooseTarget } from './useChooseTarget';

interface TargetGroupViewControllerProps {
  module: DeviceModule;
  group: Group;
}

/** The group of a module that acts on groups alone. */
export const TargetGroupViewController = observerFC<TargetGroupViewControllerProps>(
  'TargetGroupVC',
  ({ module, group }) => {
    const chooseTarget = useChooseTarget(module);
    const choose = useMigrationCheck(() => chooseTarget({ showReset: true }));
    return <TargetGroupView group={group} onPress={() => choose()} />;
  },
);
