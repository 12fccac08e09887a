import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC, useTheme } from '@/design-system';
import type { Scene } from '@/network/scenes/Scene';
import { useSymbolColor } from '@/ui/color/useSymbolColor';
import { ListItemLeadingButton } from '@/ui/device-icons/ListItemLeadingButton';
import { NamingScreen, type NamingScreenProps } from '@/ui/naming/NamingScreen';
import { useRootSceneNavigation } from '@/ui/navigation/useRootNavigation';

interface SceneNamingProps extends Omit<NamingScreenProps, 'input' | 'isTaken'> {
  scene: Scene;
}

/** The page on which a scene gets its name, and leads to its symbol. */
export const SceneNamingInputViewController = observerFC<SceneNamingProps>(
  'SceneNamingInputVC',
  ({ scene, ...screenProps }) => {
    const { t } = useTranslation();
    const { tokens } = useTheme();
    const { navigate } = useRootSceneNavigation();
    const tileColor = scene.draft.uiColor || tokens['md.custom.color.surface.elevation3'];
    const symbolColor = useSymbolColor(tileColor);
    const openSymbols = () => navigate('SceneIconScreen', { sceneId: scene.id });
    return (
      <NamingScreen
        input={{
          name: scene.draft.uiName,
          onChangeName: scene.draft.onChangeSceneName,
          placeholder: t(tk.scene.management.name_placeholder),
          icon: (
            <ListItemLeadingButton
              icon={scene.draft.uiIcon}
              iconColor={symbolColor}
              backgroundColor={tileColor}
              borderRadius={tokens['md.sys.shape.corner.extra-large']}
              onPress={openSymbols}
              accessible={false}
            />
          ),
          onPressChangeSymbol: openSymbols,
        }}
        isTaken={!scene.draft.uiHasUniqueName}
        {...screenProps}
      />
    );
  },
);
