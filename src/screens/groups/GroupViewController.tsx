import { observerFC, useTheme, VStack } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import type { PresetScene } from '@/network/presets/PresetScene';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { FloatingSpace } from '../home/FloatingSpace';
import { GroupDevicesView } from './GroupDevicesView';
import { GroupLightControllsViewController } from './GroupLightControllsViewController';
import { LightPresetsViewController } from './LightPresetsViewController';

const run = (action: () => void) => action();

/** The light of a group or room, and its members. */
export const GroupViewController = observerFC<{ group: Group }>('GroupVC', ({ group }) => {
  const { spacing } = useTheme();
  const { navigate } = useRootNavigation();
  const unlessMigrating = useMigrationCheck(run);
  const params = { groupId: group.id };
  const control = group.type === 'room' ? unlessMigrating : run;
  return (
    <VStack spacing={spacing(3)}>
      <GroupLightControllsViewController
        group={group}
        onPressTunable={() => control(() => navigate('GroupControlTunableScreen', params))}
        onPressColor={() => control(() => navigate('GroupControlColorScreen', params))}
        onPressColorRun={() => control(() => navigate('GroupControlColorRunScreen', params))}
      />
      <LightPresetsViewController
        onPressPreset={(preset: PresetScene) => control(() => group.onPressPreset(preset))}
      />
      <GroupDevicesView
        group={group}
        onPressDevice={({ id }) => navigate('DeviceScreen', { deviceId: id, ...params })}
      />
      <FloatingSpace />
    </VStack>
  );
});
