/*
 * Names a choice that the device has not taken over yet and offers to save or to drop it. The
 * block is there only while the module has changes and is not being processed. Choice turns the
 * wanted target and the wanted scenes of the buttons into lines of text. For the target it asks
 * newBehaviour first, which answers when the group stays and only its behaviour differs, and
 * otherwise falls back to nameOf.
 */
import isEqual from 'lodash/isEqual';
import { tk } from '@/core/translation';
import type { Translate } from '@/core/translation/TranslatedText';
import { useTranslation } from '@/core/translation/translations';
import { Button, HStack, observerFC, Typography, VStack } from '@/design-system';
import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import { sceneName } from '@/network/scenes/sceneName';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { useIsNetworkConnected, useSceneStore } from '@/ui/stores/storeHooks';
import { UnsavedLabel } from '@/ui/switch-views/UnsavedLabel';
import { testIds } from '@/ui/testIds';
import { useFollowConfiguration } from '../../switch-config/useFollowConfiguration';
import { sceneButtonsOf } from './remoteButtons';
import { type FoundTarget, useFoundTarget } from './useFoundTarget';

/**
 * What was chosen for a sensor or a remote that nobody has woken, or that didn't answer: the ways to try again and to
 * leave it as it is.
 */
export const UnsavedChoice = observerFC<{ module: DeviceModule | undefined }>(
  'UnsavedChoice',
  ({ module }) => {
    const { t } = useTranslation();
    const follow = useFollowConfiguration();
    const isConnected = useIsNetworkConnected() ?? false;
    // Hooks have to run before the early return below, so this callback is created even without a
    // module and checks for one itself.
    const save = useMigrationCheck(() => {
      if (!module) return;
      module.onPressStartConfiguration();
      follow(module);
    });
    // Once processing starts the block disappears, and with it the buttons, so the same choice
    // can't be saved twice from here.
    if (!module?.hasChanges || module.uiIsProcessing) return null;
    return (
      <VStack alignItems="center" spacing={4} paddingVertical={8} paddingHorizontal={16}>
        <UnsavedLabel />
        <Choice module={module} />
        <HStack alignItems="center" spacing={16}>
          {module.hasWish ? (
            <Button variant="text" testID={testIds.device.dropChoice} onPress={() => module.dropWish()}>
              {t(tk.common.cancel)}
            </Button>
          ) : null}
          <Button
            variant="text"
            disabled={!isConnected}
            testID={testIds.device.saveButton}
            onPress={() => save()}
          >
            {t(tk.common.save)}
          </Button>
        </HStack>
      </VStack>
    );
  },
);

/** What the device doesn't know yet, by name. */
const Choice = observerFC<{ module: DeviceModule }>('UnsavedChoice.Choice', ({ module }) => {
  const { t } = useTranslation();
  const sceneStore = useSceneStore();
  const nameOfScene = (number: number) => {
    const scene = sceneStore?.findSceneByNumber(number);
    return scene ? sceneName(scene, t) : t(tk.device.remote.buttons.none);
  };
  // Looks up target, the wanted state, and not held as the page around it does.
  const found = useFoundTarget(module.target);
  const target = newBehaviour(module, t, nameOfScene) ?? nameOf(found, t);
  const buttons = sceneButtonsOf(module.device).flatMap(({ label }, position) => {
    // The position of a button is its index in sceneChoice. If positions 0 and 2 hold numbers and
    // position 1 holds none, there are lines for A and C, and flatMap drops the empty list for B.
    // Testing the type and not the truth of the value lets the number 0 through; a number without
    // a scene reads as "none".
    const number = module.sceneChoice?.[position];
    return typeof number === 'number' ? `${t(label)}: ${nameOfScene(number)}` : [];
  });
  // The target is named only if it is still open itself. When just the buttons have changed, their
  // lines stand alone.
  return [...(module.isTargetOpen ? [target] : []), ...buttons].map((text) => (
    <Typography key={text} align="center" textColor="secondary">
      {text}
    </Typography>
  ));
});

/** What is to happen in the group that the module acts on already. */
function newBehaviour(
  { target, held }: DeviceModule,
  t: Translate,
  nameOfScene: (number: number) => string,
): string | undefined {
  // Going from group "1" to group "2" ends here, and the caller names the new group. Only when
  // both sides have the same groupId would that name say nothing new.
  if (target?.type !== 'group' || held?.type !== 'group' || target.groupId !== held.groupId) return undefined;
  // Compares the contents, since two separate objects can describe the same target.
  if (isEqual(target, held)) return undefined;
  const { wheel } = tk.device.remote;
  // Priority wins over motion: a target with both is described by its priority alone.
  if ('priority' in target && target.priority) return `${t(wheel.title)}: ${t(wheel[target.priority].title)}`;
  if (!('motion' in target && target.motion)) return undefined;
  const { motion } = target;
  // Only a preset scene has a name to show. Each other type of motion action is worded as turning
  // on.
  const action =
    motion.type === 'presetScene' ? nameOfScene(motion.sceneNumber) : t(tk.device.wallswitch.action_turn_on);
  return `${t(tk.device_settings.furniture_sensor.motion_detected)}: ${action}`;
}

function nameOf(target: FoundTarget | null, t: Translate): string {
  switch (target?.type) {
    case 'group':
      return target.group.uiNameLabel;
    case 'scene':
      return sceneName(target.scene, t);
    case 'self':
      return t(tk.device.target.self_title);
    // Also reached for a group or scene that was deleted after it was chosen, because
    // useFoundTarget gives null for it.
    default:
      return t(tk.device.target.none_subtitle);
  }
}
