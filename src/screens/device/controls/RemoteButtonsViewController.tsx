/*
 * Lists the scene buttons of a device, each with what it recalls and a way to change that. A
 * button finds its scene through its position in the module's sceneIdList, and the scene then
 * decides the text, the colours and whether a control for it is drawn in the row. A press on the
 * row opens the configuration of that button.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { CompatIcon, observerFC, useDrawnColors } from '@/design-system';
import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import { configStateColors } from '@/ui/color/configStateColors';
import { SceneButtonViewController, sceneButtonInCell } from '@/ui/controls/SceneButtonViewController';
import { SectionCell, SectionChevron, SettingsSection } from '@/ui/lists/settingsSections';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { useSceneStore } from '@/ui/stores/storeHooks';
import { sceneButtonsOf } from './remoteButtons';

/** The scene buttons of a channel, and what each of them recalls. */
export const RemoteButtonsViewController = observerFC<{ module: DeviceModule }>(
  'RemoteButtonsVC',
  ({ module }) => {
    const { t } = useTranslation();
    const tokens = useDrawnColors();
    const { navigate } = useRootNavigation();
    const sceneStore = useSceneStore();
    const { id: moduleId, device, sceneIdList } = module;
    // The page is told the letter of the button, whereas the lookup below goes by position.
    const chooseScene = useMigrationCheck((button: string) =>
      navigate('RemoteSceneButtonConfigScreen', { button, deviceId: device.id, moduleId }),
    );
    const texts = tk.device.remote.buttons;
    return (
      <SettingsSection title={t(texts.title)}>
        {sceneButtonsOf(device).map(({ letter, label, icon }, position) => {
          // The third button reads sceneIdList[2], so sceneButtonsOf must keep the order of that
          // list. A missing or shorter list gives undefined.
          const sceneNumber = sceneIdList?.[position];
          // The number 0 counts as no scene, like a missing entry. A number the store doesn't know
          // ends as unconfigured too.
          const scene = sceneNumber ? sceneStore?.findSceneByNumber(sceneNumber) : undefined;
          // A scene with a light is worded as a preset, one without as a scene.
          const use = scene ? (scene.light ? texts.activates_preset : texts.activates_scene) : texts.none;
          const color = configStateColors(scene ? 'configured' : 'unconfigured')?.primary;
          // buttonAt is set just when there is a scene, because only then does the row hold a
          // second thing to press.
          return (
            <SectionCell
              key={letter}
              leftDetail={
                <CompatIcon
                  kind={icon}
                  color={tokens[scene ? 'md.sys.color.primary' : 'md.sys.color.on-surface-variant']}
                />
              }
              primary={t(label)}
              secondary={t(use)}
              secondaryProps={{ numberOfLines: 1, style: color && { color: tokens[color] } }}
              rightDetail={
                <>
                  {scene ? <SceneButtonViewController scene={scene} {...sceneButtonInCell} /> : null}
                  <SectionChevron />
                </>
              }
              buttonAt={scene && 'end'}
              onPress={() => chooseScene(letter)}
            />
          );
        })}
      </SettingsSection>
    );
  },
);
