/*
 * Offers to continue setting up an EnOcean switch whose orientation isn't known yet. When the page
 * gains focus it first calls `takeBack` on the switch's own state, and the notice then follows
 * `isOrientationKnown`. Its action opens the orientation page.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { EnoceanSwitch } from '@/devices/families/enocean/isEnoceanSwitch';
import { SnackBarWrapped } from '@/ui/feedback/SnackBarWrapped';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';

/** A switch whose set-up was left before the last press does nothing, or the wrong thing. */
export const OrientationSnackbar = observerFC<{ device: EnoceanSwitch }>(
  'OrientationSnackbar',
  ({ device: { own, id: deviceId, isProcessing } }) => {
    const { t } = useTranslation();
    const { navigate } = useRootNavigation();
    const isConnected = useIsNetworkConnected() ?? false;
    // It runs on each focus, and again when the connection changes while the page is in focus,
    // because `isConnected` is a dependency. `useCallback` keeps other renders from repeating it.
    useFocusEffect(
      useCallback(() => {
        if (isConnected) own.takeBack();
      }, [isConnected, own]),
    );
    // This return has to stay below the hooks, which must run on each render.
    if (!isConnected || own.isOrientationKnown || isProcessing) return null;
    const showOrientation = () =>
      navigate('RootEnoceanConfigScreen', {
        screen: 'EnoceanOrientationScreen',
        // It may have learnt from any press since.
        params: { deviceId, anew: true },
      });
    return (
      <SnackBarWrapped
        label={t(tk.enocean.orientation.missing)}
        action={{ label: t(tk.common.continue), onPress: showOrientation }}
      />
    );
  },
);
