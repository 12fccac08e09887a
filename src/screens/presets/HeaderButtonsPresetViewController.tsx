import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { AppBarButtonContainer, observerFC } from '@/design-system';
import type { PresetScene } from '@/network/scenes/Scene';
import { useSceneIcon } from '@/ui/controls/useSceneIcon';
import { useSceneName } from '@/ui/controls/useSceneName';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { PageMenu } from '@/ui/screen/PageMenu';
import { testIds } from '@/ui/testIds';

export const HeaderButtonsPresetViewController = observerFC<{ preset: PresetScene }>(
  'HeaderButtonsPresetVC',
  ({ preset }) => {
    const { t } = useTranslation();
    const { navigate } = useRootNavigation();
    const name = useSceneName(preset);
    const { color } = useSceneIcon(preset);
    /** The naming page starts with what the preset is called and looks like now. */
    const rename = () => {
      preset.draft.uiReset();
      if (!preset.light.hasCustomColor) preset.draft.onChangeColor(color);
      if (!preset.light.hasCustomName) preset.draft.onChangeSceneName(name);
      navigate('RootSceneScreen', { screen: 'SceneRenamingScreen', params: { sceneId: preset.id } });
    };
    return (
      <AppBarButtonContainer>
        <PageMenu
          testID={testIds.preset.actions.menu.rename}
          items={[
            {
              id: 'rename',
              title: t(tk.common.rename),
              image: 'pencil',
              testID: testIds.scene.actions.menu.rename,
              onPress: rename,
            },
          ]}
        />
      </AppBarButtonContainer>
    );
  },
);
