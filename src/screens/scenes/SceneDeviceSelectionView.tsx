/*
 * Frames the list of devices as a page with a close button and a confirmation that leads to the
 * light settings. Creating and editing a scene share it and differ only in the page that comes
 * next.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import type { Scene } from '@/network/scenes/Scene';
import { useRootSceneNavigation } from '@/ui/navigation/useRootNavigation';
import { Screen } from '@/ui/screen/Screen';
import { testIds } from '@/ui/testIds';
import { SceneActuatorDevicesViewController } from './SceneActuatorDevicesViewController';

/**
 * next is limited to the two settings pages, both of which are opened with nothing but a sceneId.
 */
interface SceneDeviceSelectionProps {
  scene: Scene;
  /** Where the chosen devices get their light. */
  next: 'SceneSettingsScreen' | 'SceneSettingsEditScreen';
}

/** The page on which the devices of a scene are ticked. */
export const SceneDeviceSelectionView = observerFC<SceneDeviceSelectionProps>(
  'SceneDeviceSelectionView',
  ({ scene, next }) => {
    const { t } = useTranslation();
    const { navigate } = useRootSceneNavigation();
    return (
      <Screen
        title={t(tk.common.devices)}
        variant="center-aligned"
        backButton="close"
        modal={isIOS}
        confirm={{
          label: t(tk.common.next),
          testID: testIds.scene.creation.next,
          ios: { testID: testIds.header.next },
          disabled: !scene.draft.uiHasSelectedDevices,
          // Nothing is saved here: the choice is read from the scene's draft, and only the id
          // travels on. The button stays disabled until the draft has a selected device.
          onPress: () => navigate(next, { sceneId: scene.id }),
        }}
      >
        <SceneActuatorDevicesViewController scene={scene} />
      </Screen>
    );
  },
);
