/*
 * Shows two rows: what happens on motion, which can be pressed to change it, and switching off
 * after the run-on time, which is there just to be read. The first row is worked out from the
 * motion part of the behavior: a preset if one is set, otherwise turning on.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';
import type { Group } from '@/network/groups/Group';
import { SettingsSection } from '@/ui/lists/settingsSections';
import { useSceneStore } from '@/ui/stores/storeHooks';
import { WallSwitchGestureListItemView } from '@/ui/switch-views/WallSwitchGestureListItemView';

interface FurnitureSensorActionsViewControllerProps {
  behavior: ModuleTarget | null;
  /**
   * Needed together with the scene to show the preset; with null the row has its text alone.
   */
  group: Group | null;
  onPress: () => void;
}

const nothing = () => {};

/** What a furniture sensor does when somebody comes, and some time after they have gone. */
export const FurnitureSensorActionsViewController = observerFC<FurnitureSensorActionsViewControllerProps>(
  'FurnitureSensorActionsVC',
  ({ behavior, group, onPress }) => {
    const { t } = useTranslation();
    const sceneStore = useSceneStore();
    // The `in` test is needed because a group target need not carry motion, and it also narrows
    // the type for the read.
    const motion = behavior?.type === 'group' && 'motion' in behavior ? behavior.motion : undefined;
    // Undefined if there is no store or it doesn't know the number. The text still speaks of a
    // preset then, as it goes by motion.type, but no preset is passed to the row.
    const scene =
      motion?.type === 'presetScene' ? sceneStore?.findSceneByNumber(motion.sceneNumber) : undefined;
    const { wallswitch } = tk.device;
    const { motion_detected, after_run_time } = tk.device_settings.furniture_sensor;
    return (
      <SettingsSection title={t(wallswitch.action)}>
        <WallSwitchGestureListItemView
          name={t(motion_detected)}
          icon="ui/motionDetection"
          description={t(
            motion?.type === 'presetScene' ? wallswitch.action_preset : wallswitch.action_turn_on,
          )}
          inactive={false}
          onPress={onPress}
          preset={scene && group ? { scene, group } : undefined}
        />
        <WallSwitchGestureListItemView
          name={t(after_run_time)}
          icon="ui/time"
          description={t(wallswitch.action_turn_off)}
          inactive={false}
          disabled
          onPress={nothing}
        />
      </SettingsSection>
    );
  },
);
