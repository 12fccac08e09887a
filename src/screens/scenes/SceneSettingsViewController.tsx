import { observer } from 'mobx-react-lite';
import { DeviceListItemViewController } from '@/ui/lists/DeviceListItemViewController';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { renderSectionHeader } from '@/ui/screen/renderSectionHeader';
import { ScreenSectionCustomList } from '@/ui/screen/ScreenSectionCustomList';
import { useSceneSelection } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { SceneLightControlsViewController } from './SceneLightControlsViewController';

/** The ticked devices, each with the way to its own page, where it is set live. */
export const SceneSettingsViewController = observer(function SceneSettingsViewController() {
  const { navigate } = useRootNavigation();
  const scene = useSceneSelection();
  if (!scene) return null;
  return (
    <ScreenSectionCustomList
      testID={testIds.group.addDevice.deviceSelectionContainer}
      sections={scene.uiSceneDevicesSectionData}
      ListHeaderComponent={<SceneLightControlsViewController scene={scene} />}
      renderSectionHeader={renderSectionHeader}
      renderItem={({ item }) => (
        <DeviceListItemViewController
          device={item}
          onPressDevice={({ id }) => navigate('DeviceScreenModal', { deviceId: id, sceneEditMode: true })}
        />
      )}
    />
  );
});
