import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import type { Scene } from '@/network/scenes/Scene';
import { testIds } from '@/ui/testIds';
import { DeviceCheckListItem } from '../selection/DeviceCheckListItem';

/** A device that may belong to the scene. */
export const SceneDeviceViewController = observerFC<{ scene: Scene; device: Device }>(
  'SceneDeviceVC',
  ({ scene, device }) => {
    const { t } = useTranslation();
    return (
      <DeviceCheckListItem
        device={device}
        isSelected={scene.draft.selection.has(device)}
        isMember={scene.members.has(device)}
        limitText={device.place.isAtSceneLimit ? t(tk.scene.management.device.limit) : undefined}
        onToggle={() => scene.draft.selection.toggle(device)}
        testID={testIds.scene.creation.device}
      />
    );
  },
);
