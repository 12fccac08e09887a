import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { SectionCell, SectionIcon } from '@/ui/lists/settingsSections';
import { useNetworkStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

/** The version of the app. Who taps it often enough gets the pages for developers. */
export const VersionListItemViewController = observer(function VersionListItemViewController() {
  const { t } = useTranslation();
  const { appVersion, debug } = useNetworkStore();
  return (
    <SectionCell
      leftDetail={<SectionIcon kind="ui/information" />}
      primary={t(tk.settings.item.version)}
      secondary={debug.isDebugMode ? `${appVersion} in debug mode!` : appVersion}
      testID={testIds.settings.version.button}
      onPress={() => debug.onPressVersionToEnableDebug()}
    />
  );
});
