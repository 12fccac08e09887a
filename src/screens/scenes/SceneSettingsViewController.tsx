import { observer } from 'mobx-react-lite';
import { DeviceListItemViewController } from '@/ui/lists/DeviceListItemViewController';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { ScreenRowList } from '@/ui/screen/ScreenRowList';
import { useSceneSelection } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { SceneLightControlsViewController } from './SceneLightControlsViewController';

/** The ticked devices, each with the way to its own page, where it is set live. */
export const SceneSettingsViewController = observer(function SceneSettingsViewController() {
  const { navigate } = useRootNavigation();
  const scene = useSceneSelection();
  if (!scene) return null;
  return (
    <ScreenRowList
      testID={testIds.group.addDevice.deviceSelectionContainer}
      sections={scene.uiSceneDevicesSectionData}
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
