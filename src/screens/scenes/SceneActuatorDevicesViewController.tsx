/*
 * Lists the devices to choose from in the sections that the scene store prepares. The scene itself
 * does not shape the list; it is only passed to each row. Without a store the sections are an
 * empty array.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { Scene } from '@/network/scenes/Scene';
import { Placeholder } from '@/ui/results/Placeholder';
import { ScreenRowList } from '@/ui/screen/ScreenRowList';
import { useSceneStore } from '@/ui/stores/storeHooks';
import { SceneDeviceViewController } from './SceneDeviceViewController';

/** The devices that can keep scenes, room by room, to tick those of this one. */
export const SceneActuatorDevicesViewController = observerFC<{ scene: Scene }>(
  'SceneActuatorDevicesVC',
  ({ scene }) => {
    const { t } = useTranslation();
    // These texts belong to the group pages, so a change to them shows up there too.
    const { title, description } = tk.group_management.add_device.list.empty;
    return (
      <ScreenRowList
        sections={useSceneStore()?.uiSelectionSectionData ?? []}
        renderItem={(device) => <SceneDeviceViewController scene={scene} device={device} />}
        empty={<Placeholder title={t(title)} description={t(description)} />}
      />
    );
  },
);
