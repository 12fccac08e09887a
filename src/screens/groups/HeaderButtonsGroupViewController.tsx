/*
 * Puts a favourite button and a menu into the header of a group's page. Renaming, editing members
 * and creating a scene are wrapped in a check for admin permissions, while deletion gets its
 * handler from a hook of its own. The pages opened here lie inside RootGroupScreen, so they are
 * named as nested screens with the group's id.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { AppBarButtonContainer, observerFC } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { FavoriteHeaderButton } from '@/ui/screen/FavoriteHeaderButton';
import { PageMenu } from '@/ui/screen/PageMenu';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { testIds } from '@/ui/testIds';
import { useCreateSceneFromGroup } from './useCreateSceneFromGroup';
import { useOnPressDeleteGroup } from './useOnPressDeleteGroup';

/** The star of a group, and the menu with all that can be done with it. */
export const HeaderButtonsGroupViewController = observerFC<{ group: Group }>(
  'HeaderButtonsGroupVC',
  ({ group }) => {
    const { t } = useTranslation();
    const { navigate } = useRootNavigation();
    const { menu, favorite } = testIds.group.actions;
    // Shared by both nested pages, which look up the group by this id.
    const params = { groupId: group.id };
    // The handlers in the item list are made by hooks during rendering. Their number and order
    // must stay the same on each render, so an item can't be left out by a condition around its
    // entry; call its hook beforehand and filter the result. For the scene entry two hooks are
    // nested: the inner one makes the action, the outer one wraps it.
    return (
      <AppBarButtonContainer>
        <FavoriteHeaderButton item={group} testID={favorite} />
        <PageMenu
          testID={menu.toggle}
          items={[
            {
              id: 'rename',
              title: t(tk.common.rename),
              image: 'pencil',
              testID: menu.rename,
              onPress: useWithAdminPermissionsCallback(() =>
                navigate('RootGroupScreen', { screen: 'GroupRenamingScreen', params }),
              ),
            },
            {
              id: 'configure',
              title: t(tk.common.edit),
              image: 'gear',
              testID: menu.edit,
              onPress: useWithAdminPermissionsCallback(() =>
                navigate('RootGroupScreen', { screen: 'GroupDeviceSelectionEditScreen', params }),
              ),
            },
            {
              id: 'scene',
              title: t(tk.group_management.scene.create),
              image: 'gear',
              testID: menu.scene,
              onPress: useWithAdminPermissionsCallback(useCreateSceneFromGroup(group)),
            },
            {
              id: 'destructive',
              title: t(tk.common.delete),
              image: 'trash',
              attributes: { destructive: true },
              testID: menu.delete,
              onPress: useOnPressDeleteGroup(group),
            },
          ]}
        />
      </AppBarButtonContainer>
    );
  },
);
