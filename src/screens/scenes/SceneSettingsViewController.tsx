import { observerFC } from '@/design-system';
import type { Scene } from '@/network/scenes/Scene';
import { DeviceListItemViewController } from '@/ui/lists/DeviceListItemViewController';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { ScreenRowList } from '@/ui/screen/ScreenRowList';
import { testIds } from '@/ui/testIds';
import { SceneLightControlsViewController } from './SceneLightControlsViewController';

/** The ticked devices, each with the way to its own page, where it is set live. */
export const SceneSettingsViewController = observerFC<{ scene: Scene }>('SceneSettingsVC', ({ scene }) => {
  const { navigate } = useRootNavigation();
  return (
    <ScreenRowList
      testID={testIds.group.addDevice.deviceSelectionContainer}
      sections={scene.draft.uiSceneDevicesSectionData}
      header={<SceneLightControlsViewController scene={scene} />}
      renderItem={(device) => (
        <DeviceListItemViewController
          device={device}
          onPressDevice={({ id }) => navigate('DeviceScreenModal', { deviceId: id, sceneEditMode: true })}
        />
      )}
    />
  );
});
