import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useTheme } from '@/design-system';
import { ListItemLeadingButton } from '@/ui/device-icons/ListItemLeadingButton';
import { NamingScreen, type NamingScreenProps } from '@/ui/naming/NamingScreen';
import { useRootSceneNavigation } from '@/ui/navigation/useRootNavigation';
import { useSceneSelection } from '@/ui/stores/storeHooks';

/** The page on which the selected scene gets its name, and leads to its symbol. */
export const SceneNamingInputViewController = observer(function SceneNamingInputViewController(
  screenProps: Omit<NamingScreenProps, 'input' | 'isTaken'>,
) {
  const { t } = useTranslation();
  const { tokens } = useTheme();
  const { navigate } = useRootSceneNavigation();
  const scene = useSceneSelection();
  if (!scene) return null;
  const openSymbols = () => navigate('SceneIconScreen', { sceneId: scene.id });
  return (
    <NamingScreen
      input={{
        name: scene.uiName,
        onChangeName: scene.onChangeSceneName,
        placeholder: t(tk.scene.management.name_placeholder),
        icon: (
          <ListItemLeadingButton
            icon={scene.uiIcon}
            iconColor={tokens['md.ref.palette.neutral100']}
            backgroundColor={scene.uiColor || tokens['md.custom.color.surface.elevation3']}
            borderRadius={tokens['md.sys.shape.corner.extra-large']}
            onPress={openSymbols}
          />
        ),
        onPressChangeSymbol: openSymbols,
      }}
      isTaken={!scene.uiHasUniqueName}
      {...screenProps}
    />
  );
});
