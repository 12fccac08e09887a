/*
 * Builds a callback that opens a two-button alert: one button only cancels, the other pushes the
 * admin page nested in the root settings screen. Nothing is shown until the callback is called.
 */
import { useCallback } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useRootNavigation } from '../navigation/useRootNavigation';
import { useAlert } from './useAlert';

/** Says that the app is locked, and leads to the page that unlocks it. */
export function useAdminAlert(): () => void {
  const { t } = useTranslation();
  const alert = useAlert();
  const { push } = useRootNavigation();
  // Keeps its identity until `t`, `alert` or `push` changes; `alert` itself changes with the dark
  // theme.
  return useCallback(
    () =>
      alert({
        title: t(tk.admin.alert.title),
        message: t(tk.admin.alert.description),
        buttons: [
          { text: t(tk.admin.alert.button.cancel), style: 'cancel' },
          {
            text: t(tk.admin.alert.button.go_to_settings),
            onPress: () => push('RootSettingsScreen', { screen: 'SettingsAdminScreen' }),
          },
        ],
      }),
    [t, alert, push],
  );
}
