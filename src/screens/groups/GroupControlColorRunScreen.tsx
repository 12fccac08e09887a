import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system/utilities/observerFC';
import { tk } from '@/i18n/tk';
import { ColorRunView } from '@/ui/controls/ColorRunView';
import { ClosableScreen } from '@/ui/screen/ClosableScreen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useGroupSelection, useIsNetworkConnected } from '@/ui/stores/storeHooks';

export const GroupControlColorRunScreen = observerFC('GroupControlColorRunScreen', () => {
  const { t } = useTranslation();
  const group = useGroupSelection();
  const isConnected = useIsNetworkConnected() ?? false;
  return (
    <ClosableScreen title={t(tk.device_settings.color_run)}>
      <ScreenScrollView>
        {group ? (
          <ColorRunView
            onStart={group.startColorEffect}
            onStop={group.stopColorEffect}
            enabled={isConnected}
          />
        ) : null}
      </ScreenScrollView>
    </ClosableScreen>
  );
});
