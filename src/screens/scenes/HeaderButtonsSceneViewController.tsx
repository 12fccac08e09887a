/*
 * Puts the favorite star and the menu into the header of a scene's page, except for presets.
 * Renaming and editing go through useWithAdminPermissionsCallback before they open a page of the
 * nested scene flow, while deleting has a hook of its own.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { AppBarButtonContainer, observerFC } from '@/design-system';
import type { Scene } from '@/network/scenes/Scene';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { FavoriteHeaderButton } from '@/ui/screen/FavoriteHeaderButton';
import { PageMenu } from '@/ui/screen/PageMenu';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { testIds } from '@/ui/testIds';
import { useOnPressDeleteScene } from './useOnPressDeleteScene';

/** The star of a scene, and the menu with all that can be done with it. Presets have theirs in the settings. */
export const HeaderButtonsSceneViewController = observerFC<{ scene: Scene }>(
  'HeaderButtonsSceneVC',
  ({ scene }) => (scene.type === 'preset' ? null : <SceneButtons scene={scene} />),
);

/**
 * Kept apart from the check for presets so that its hooks run only when there are buttons to draw.
 * Inside one component, the early null would have to come after them all.
 */
const SceneButtons = observerFC<{ scene: Scene }>('SceneButtons', ({ scene }) => {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const { menu, favorite } = testIds.scene.actions;
  // Shared by both navigations; it goes to the page inside RootSceneScreen, not to RootSceneScreen
  // itself.
  const params = { sceneId: scene.id };
  // Three of the menu's handlers come from hooks called within the items array. An item that is
  // left out under some condition would change the order of the hooks between two drawings, so
  // call the hook above and drop only the item.
  return (
    <AppBarButtonContainer>
      <FavoriteHeaderButton item={scene} testID={favorite} />
      <PageMenu
        testID={menu.toggle}
        items={[
          {
            id: 'rename',
            title: t(tk.common.rename),
            image: 'pencil',
            testID: menu.rename,
            onPress: useWithAdminPermissionsCallback(() =>
              navigate('RootSceneScreen', { screen: 'SceneRenamingScreen', params }),
            ),
          },
          {
            id: 'configure',
            title: t(tk.common.edit),
            image: 'gear',
            testID: menu.edit,
            onPress: useWithAdminPermissionsCallback(() =>
              navigate('RootSceneScreen', { screen: 'SceneDeviceSelectionEditScreen', params }),
            ),
          },
          {
            id: 'destructive',
            title: t(tk.common.delete),
            image: 'trash',
            attributes: { destructive: true },
            testID: menu.delete,
            onPress: useOnPressDeleteScene(scene),
          },
        ]}
      />
    </AppBarButtonContainer>
  );
});
