import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { AppBarIconButton } from '@/design-system';
import { useAppStore } from '../stores/storeHooks';

export type FavoriteHeaderButtonProps = Omit<
  ComponentProps<typeof AppBarIconButton>,
  'icon' | 'aria-label'
> & {
  isFavorite: boolean;
};

/** The star that puts a thing on the dashboard. Whoever sets a home up has no dashboard. */
export const FavoriteHeaderButton = observer(function FavoriteHeaderButton({
  isFavorite,
  ...buttonProps
}: FavoriteHeaderButtonProps) {
  const { t } = useTranslation();
  if (useAppStore().appMode === 'project') return null;
  return (
    <AppBarIconButton
      icon={isFavorite ? 'ui/starFull' : 'ui/starEmpty'}
      role="switch"
      aria-label={t(tk.favorites.title)}
      aria-checked={isFavorite}
      {...buttonProps}
    />
  );
});
