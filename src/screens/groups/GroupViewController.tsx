/*
 * Builds one scrolling list out of a group's light controls, its presets and its members. The
 * controls and presets form the list's header, so they scroll along with the rows. Actions on the
 * light pass through control, which adds the migration check for rooms; opening a member goes
 * directly to openDevice.
 */
import Animated from 'react-native-reanimated';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ListHeader, observerFC, useTheme, VStack } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import { useOpenDevice } from '@/ui/navigation/useOpenDevice';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { oneSection, ScreenRowList } from '@/ui/screen/ScreenRowList';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { useRoomForKeyboard } from '@/ui/screen/useRoomForKeyboard';
import { GroupLightControllsViewController } from './GroupLightControllsViewController';
import { GroupMemberListItem } from './GroupMemberListItem';
import { LightPresetsViewController } from './LightPresetsViewController';

/**
 * Calls what it is given. Wrapping this one function lets a single useMigrationCheck call guard
 * every action, where otherwise each would need its own hook.
 */
const run = (action: () => void) => action();

/** The light of a group or room, and its members. */
export const GroupViewController = observerFC<{ group: Group }>('GroupVC', ({ group }) => {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const { navigate } = useRootNavigation();
  const openDevice = useOpenDevice();
  const unlessMigrating = useMigrationCheck(run);
  // The two results belong together: the ref goes to the list, and the animated style sizes the
  // footer below the last row.
  const { scrollView, room } = useRoomForKeyboard();
  const params = { groupId: group.id };
  // For a room, control(() => navigate(...)) passes the navigation to the checked version; for a
  // group the same call runs it at once. The hook above runs in both cases, so the order of hooks
  // stays fixed.
  const control = group.type === 'room' ? unlessMigrating : run;
  return (
    <ScreenRowList
      ref={scrollView as never}
      sections={oneSection(group.members.actuators)}
      header={
        <VStack spacing={spacing(3)}>
          <GroupLightControllsViewController
            group={group}
            onPressTunable={() => control(() => navigate('GroupControlTunableScreen', params))}
            onPressColor={() => control(() => navigate('GroupControlColorScreen', params))}
            onPressColorRun={() => control(() => navigate('GroupControlColorRunScreen', params))}
          />
          <LightPresetsViewController
            onPressPreset={(light) => control(() => group.output.onPressPreset(light))}
          />
          <ListHeader>{t(tk.common.devices)}</ListHeader>
        </VStack>
      }
      renderItem={(device) => (
        <GroupMemberListItem
          group={group}
          device={device}
          onPressDevice={(member) => openDevice(member, params)}
        />
      )}
      footer={<Animated.View style={room} />}
    />
  );
});
