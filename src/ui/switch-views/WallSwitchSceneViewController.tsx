/*
 * Shows the scene that the selected button recalls, followed by a single tap row that can't be
 * changed. The scene card is the part that reacts to a press and leads to another target; the tap
 * row is there to explain what the button does.
 */
import { useTranslation } from '@/core/translation/translations';
import { observerFC, VStack } from '@/design-system';
import { tk } from '@/i18n/tk';
import type { Scene } from '@/network/scenes/Scene';
import { SettingsSection } from '../lists/settingsSections';
import { gestureLooks } from './gestures';
import type { SwitchDevice } from './SwitchDevice';
import { TargetSceneView } from './TargetSceneView';
import { useOnPressWallswitchTarget } from './useOnPressWallswitchTarget';
import { WallSwitchGestureListItemView } from './WallSwitchGestureListItemView';

interface WallSwitchSceneViewControllerProps {
  device: SwitchDevice;
  scene: Scene;
}

/**
 * The row requires a handler even though it is disabled, so it gets this one.
 */
const nothing = () => {};

/** The scene that the selected button recalls. It can do nothing else then. */
export const WallSwitchSceneViewController = observerFC<WallSwitchSceneViewControllerProps>(
  'WallSwitchSceneVC',
  ({ device, scene }) => {
    const { t } = useTranslation();
    const chooseTarget = useOnPressWallswitchTarget(device);
    // `inactive` is false because the tap does recall a scene. The muted look, the missing chevron
    // and the blocked press all follow from `disabled`.
    return (
      <VStack spacing={16}>
        <TargetSceneView scene={scene} onPress={chooseTarget} />
        <SettingsSection title={t(tk.device.wallswitch.gestures)}>
          <WallSwitchGestureListItemView
            name={t(gestureLooks.tap.name)}
            icon={gestureLooks.tap.icon}
            description={t(tk.device.wallswitch.action_scene)}
            inactive={false}
            disabled
            onPress={nothing}
          />
        </SettingsSection>
      </VStack>
    );
  },
);
