/*
 * Shows the group that the selected button controls and, below it, a row for each gesture that the
 * device type offers. The target comes in as `behaviour`, the group is looked up by its id, and
 * the gesture rows take their texts, icons and presets from that same behaviour. A press on the
 * group card leads to another target, and a press on a gesture opens the screen for choosing its
 * action.
 */
import { useTranslation } from '@/core/translation/translations';
import { observerFC, VStack } from '@/design-system';
import { tk } from '@/i18n/tk';
import {
  isControlGroupSwitchBehaviour,
  type ModuleTarget,
  type SwitchGroupTarget,
  type TapAction,
} from '@/mesh/formats/moduleTarget';
import type { Group } from '@/network/groups/Group';
import { SettingsSection } from '../lists/settingsSections';
import { useRootNavigation } from '../navigation/useRootNavigation';
import { useMigrationCheck } from '../screen/useMigrationCheck';
import { useGroupStore, useSceneStore } from '../stores/storeHooks';
import { useHoldDescription, useTapDescription } from './actionTexts';
import { allowedActions, type Gesture, gestureLooks, gesturesOf } from './gestures';
import type { SwitchDevice } from './SwitchDevice';
import { TargetGroupView } from './TargetGroupView';
import { useOnPressWallswitchTarget } from './useOnPressWallswitchTarget';
import { WallSwitchGestureListItemView } from './WallSwitchGestureListItemView';

interface WallSwitchGroupViewControllerProps {
  device: SwitchDevice;
  /** Of the selected button. */
  behaviour: Extract<ModuleTarget, { type: 'group' }>;
}

/** The group that the selected button controls, and what it does with it. */
export const WallSwitchGroupViewController = observerFC<WallSwitchGroupViewControllerProps>(
  'WallSwitchGroupVC',
  ({ device, behaviour }) => {
    // Both a store that isn't there yet and an id that matches no group give undefined, and then
    // nothing is shown.
    const group = useGroupStore()?.findGroupById(behaviour.groupId);
    // The hook has to run before the early return below, or the number of hooks would change once
    // the group is found.
    const chooseTarget = useOnPressWallswitchTarget(device);
    if (!group) return null;
    // A group target needn't have gestures. Those that fail the check get the group card alone,
    // and the check also narrows the type to what `GestureList` needs.
    return (
      <VStack spacing={16}>
        <TargetGroupView group={group} onPress={chooseTarget} />
        {isControlGroupSwitchBehaviour(behaviour) ? (
          <GestureList device={device} behaviour={behaviour} group={group} />
        ) : null}
      </VStack>
    );
  },
);

interface GestureListProps {
  device: SwitchDevice;
  behaviour: SwitchGroupTarget;
  group: Group;
}

const GestureList = observerFC<GestureListProps>('GestureList', ({ device, behaviour, group }) => {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const findPreset = useFindPreset(group);
  // Texts are made for all four gestures, even for those that aren't listed. They come from hooks,
  // which can't be called inside the loop below because its length varies: a Jung switch goes from
  // two gestures to one when its tap becomes a preset.
  const descriptions = {
    tap: useTapDescription(behaviour.tap),
    hold: useHoldDescription(behaviour.hold),
    tapTap: useTapDescription(behaviour.tapTap),
    tapHold: useHoldDescription(behaviour.tapHold),
  };
  // The selected module is read when the callback runs, not while rendering. The permitted actions
  // travel along as a parameter, so for a hold on a Jung switch the next screen gets
  // `brightnessUpDown` and `temperatureUpDown`.
  const chooseAction = useMigrationCheck((gesture: Gesture) =>
    navigate('SwitchActionSelectionScreen', {
      deviceId: device.id,
      moduleId: device.controls.uiSelectedModuleId,
      target: gesture,
      allowedActions: allowedActions(device.type, gesture),
    }),
  );
  // Presets are looked up for the two tap gestures alone, because a hold action can't be a
  // `presetScene` and `findPreset` takes a `TapAction`.
  return (
    <SettingsSection title={t(tk.device.wallswitch.gestures)}>
      {gesturesOf(device.type, behaviour).map((gesture) => (
        <WallSwitchGestureListItemView
          key={gesture}
          name={t(gestureLooks[gesture].name)}
          icon={gestureLooks[gesture].icon}
          description={descriptions[gesture]}
          inactive={behaviour[gesture].type === 'none'}
          preset={gesture === 'tap' || gesture === 'tapTap' ? findPreset(behaviour[gesture]) : undefined}
          onPress={() => chooseAction(gesture)}
        />
      ))}
    </SettingsSection>
  );
});

/** Finds the scene that a press shows on the group. */
function useFindPreset(group: Group) {
  // The store is read once here, so the returned function is no hook and may be called inside a
  // loop.
  const sceneStore = useSceneStore();
  return (action: TapAction) => {
    // Another kind of action, a missing store and an unknown scene number all end in undefined,
    // and the row then has no scene button.
    const scene =
      action.type === 'presetScene' ? sceneStore?.findSceneByNumber(action.sceneNumber) : undefined;
    return scene ? { scene, group } : undefined;
  };
}
