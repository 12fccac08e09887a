import { CompatIcon, HStack, observerFC, useDrawnColors } from '@/design-system';
import type { Schedule, ScheduleUiState } from '@/network/schedules/Schedule';
import { useKeepsPresses } from '@/ui/lists/choosingRow';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { useWithRightDate } from '../../schedules/useWithRightDate';
import { ControlledSwitch } from './ControlledSwitch';

interface ScheduleStateProps {
  schedule: Schedule;
  onPress?: () => void;
  /** Gives up soon on devices that don't answer. */
  autoCancel?: boolean;
}

const isPartial = (state: ScheduleUiState) => state.startsWith('partially');
const isChanging = (state: ScheduleUiState) => state === 'activating' || state === 'deactivating';

/** Switches a schedule on and off, and marks one that not all its devices know. */
export const ScheduleState = observerFC<ScheduleStateProps>(
  'ScheduleState',
  ({ schedule, onPress, autoCancel = false }) => {
    const tokens = useDrawnColors();
    const isConnected = useIsNetworkConnected() ?? false;
    const withRightDate = useWithRightDate();
    const { uiState, isOn, name } = schedule;
    const change = () => {
      schedule.toggle(autoCancel);
      onPress?.();
    };
    const toggle = useWithAdminPermissionsCallback(() => (isOn ? change() : withRightDate(change)));
    return (
      <HStack spacing={16} alignItems="center">
        {isPartial(uiState) ? <CompatIcon kind="ui/error" color={tokens['md.sys.color.error']} /> : null}
        <ControlledSwitch
          testID={testIds.schedule.actions.toggle}
          aria-label={name}
          value={isOn}
          disabled={isChanging(uiState) || !isConnected}
          keepsPresses={useKeepsPresses()}
          onPress={() => toggle()}
        />
      </HStack>
    );
  },
);
