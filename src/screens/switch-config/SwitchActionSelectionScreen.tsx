/*
 * Lets the user choose the action for one gesture of a button that controls a group. The route
 * names the gesture and the actions it may have, and the module's target supplies the current
 * action. Confirming puts the choice into a copy of that target and goes back. No configuration is
 * started from here.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { type HoldAction, isControlGroupSwitchBehaviour, type TapAction } from '@/mesh/formats/moduleTarget';
import { SettingsSection } from '@/ui/lists/settingsSections';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useRootRoute } from '@/ui/navigation/useRootRoute';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useDeviceModuleSelection, useGroupStore, useSceneStore } from '@/ui/stores/storeHooks';
import { iconForAction, translationKeyForAction } from '@/ui/switch-views/actionLooks';
import { gestureLooks } from '@/ui/switch-views/gestures';
import { PresetOptions } from '@/ui/switch-views/PresetOptions';
import { WallSwitchActionListItemView } from '@/ui/switch-views/WallSwitchActionListItemView';

/** Chooses what a gesture on a button does with the button's group. */
export const SwitchActionSelectionScreen = observer(function SwitchActionSelectionScreen() {
  const { t } = useTranslation();
  const { goBack } = useRootNavigation();
  const { target: gesture, allowedActions } = useRootRoute<'SwitchActionSelectionScreen'>().params;
  const module = useDeviceModuleSelection();
  // The scene store is needed merely to exist, and its absence keeps the page empty.
  const hasScenes = useSceneStore() !== undefined;
  const groupStore = useGroupStore();
  const behaviour = module?.target;
  // The gesture is a key of the group behaviour. Another kind of target has no such keys, so it
  // leaves former undefined.
  const former = isControlGroupSwitchBehaviour(behaviour) ? behaviour[gesture] : undefined;
  // The state stays undefined until the user picks something, and until then the default follows
  // the module's present target.
  const [chosen = former, choose] = useState<TapAction | HoldAction>();
  // The hooks are above this line, so returning early keeps their order. The check of the
  // behaviour is repeated because it narrows the type for groupId and for the spread on confirm.
  if (!module || !hasScenes || !chosen || !isControlGroupSwitchBehaviour(behaviour)) return null;
  const group = groupStore?.findGroupById(behaviour.groupId);
  if (!group) return null;

  const { action, action_none } = tk.device.wallswitch;
  return (
    <Screen
      title={t(gestureLooks[gesture].name)}
      variant="center-aligned"
      backButton="close"
      modal={isIOS}
      confirm={{
        label: t(tk.common.done),
        onPress: () => {
          // Replaces one gesture and keeps the rest: with gesture 'tap', the actions for the other
          // gestures and the groupId are carried over unchanged. The copy is made from the target
          // of the latest render.
          module.choose({ ...behaviour, [gesture]: chosen });
          goBack();
        },
      }}
    >
      <ScreenScrollView>
        <SettingsSection>
          <WallSwitchActionListItemView
            name={t(action_none)}
            isActive={chosen.type === 'none'}
            onPress={() => choose({ type: 'none' })}
          />
        </SettingsSection>
        <SettingsSection title={t(action)}>
          {allowedActions.map((type) => (
            <WallSwitchActionListItemView
              key={type}
              name={t(translationKeyForAction(type) ?? action_none)}
              icon={iconForAction(type)}
              isActive={chosen.type === type}
              onPress={() => choose({ type })}
            />
          ))}
        </SettingsSection>
        {gesture === 'tap' || gesture === 'tapTap' ? (
          <PresetOptions
            group={group}
            sceneNumber={chosen.type === 'presetScene' ? chosen.sceneNumber : undefined}
            onSelect={({ sceneNumber }) => choose({ type: 'presetScene', sceneNumber })}
          />
        ) : null}
      </ScreenScrollView>
    </Screen>
  );
});
