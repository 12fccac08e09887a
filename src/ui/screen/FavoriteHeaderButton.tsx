/*
 * Draws a star that is full or empty after the item's `isFavorite`, and toggles it on a press. As
 * an observer it is drawn again when observable values that it reads change.
 */
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { AppBarIconButton } from '@/design-system';
import { useAppStore } from '../stores/storeHooks';
import { type Favorable, useToggleFavorite } from './useToggleFavorite';
import { useWithAdminPermissionsCallback } from './useWithAdminPermissionsCallback';

interface FavoriteHeaderButtonProps {
  item: Favorable;
  testID: string;
}

/** The star that puts a thing on the dashboard. Whoever sets a home up has no dashboard. */
export const FavoriteHeaderButton = observer(function FavoriteHeaderButton({
  item,
  testID,
}: FavoriteHeaderButtonProps) {
  const { t } = useTranslation();
  // The press runs the toggle through the admin permissions wrapper, not directly.
  const toggle = useWithAdminPermissionsCallback(useToggleFavorite(item));
  // Returns only after the other hooks have run, so their order stays the same if the mode changes
  // while the button is mounted.
  if (useAppStore().appMode === 'project') return null;
  return (
    <AppBarIconButton
      icon={item.isFavorite ? 'ui/starFull' : 'ui/starEmpty'}
      role="switch"
      aria-label={t(tk.favorites.title)}
      aria-checked={item.isFavorite}
      testID={testID}
      onPress={() => toggle()}
    />
  );
});
