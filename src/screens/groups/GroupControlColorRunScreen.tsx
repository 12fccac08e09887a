import { useTranslation } from '@/core/translation/translations';
import { tk } from '@/i18n/tk';
import { ColorRunView } from '@/ui/controls/ColorRunView';
import { groupPage } from '@/ui/navigation/pagesAbout';
import { ClosableScreen } from '@/ui/screen/ClosableScreen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';

export const GroupControlColorRunScreen = groupPage('GroupControlColorRunScreen', ({ group }) => {
  const { t } = useTranslation();
  const isConnected = useIsNetworkConnected() ?? false;
  return (
    <ClosableScreen title={t(tk.device_settings.color_run)}>
      <ScreenScrollView>
        <ColorRunView onStart={group.startColorEffect} onStop={group.stopColorEffect} enabled={isConnected} />
      </ScreenScrollView>
    </ClosableScreen>
  );
});
