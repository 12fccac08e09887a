import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { EnoceanSwitch } from '@/devices/families/enocean/isEnoceanSwitch';
import { SnackBarWrapped } from '@/ui/feedback/SnackBarWrapped';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';

/** A switch whose set-up was left before the last press does nothing, whatever its buttons are connected with. */
export const OrientationSnackbar = observerFC<{ device: EnoceanSwitch }>(
  'OrientationSnackbar',
  ({ device: { own, id: deviceId } }) => {
    const { t } = useTranslation();
    const { navigate } = useRootNavigation();
    const isConnected = useIsNetworkConnected() ?? false;
    const isMissing = isConnected && !own.isOrientationKnown;
    useFocusEffect(
      useCallback(() => {
        if (isMissing) own.onReadOrientation();
      }, [isMissing, own]),
    );
    if (!isMissing) return null;
    const showOrientation = () =>
      navigate('RootEnoceanConfigScreen', { screen: 'EnoceanOrientationScreen', params: { deviceId } });
    return (
      <SnackBarWrapped
        label={t(tk.enocean.orientation.missing)}
        action={{ label: t(tk.common.continue), onPress: showOrientation }}
      />
    );
  },
);
