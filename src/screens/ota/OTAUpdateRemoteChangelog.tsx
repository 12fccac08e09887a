import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { createViewStyle, InfoBox, isIOS } from '@/design-system';
import { ImagePlaceholder } from '@/ui/pictures/ImagePlaceholder';
import { illustrations } from '@/ui/pictures/illustrations';
import { ConfirmFooter } from '@/ui/screen/Confirm';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useOtaStore } from '@/ui/stores/storeHooks';

const margins = createViewStyle({ margin: 16 });

/** The update changes what the buttons of a remote do: whoever uses it has to know that first. */
export function OTAUpdateRemoteChangelog() {
  const { t } = useTranslation();
  const otaStore = useOtaStore();
  const { hint, explanation, continue_button } = tk.device.udpate_remote_changelog;
  return (
    <Screen
      variant="center-aligned"
      modal={isIOS}
      ScreenFooterComponent={
        <ConfirmFooter label={t(continue_button)} onPress={() => otaStore.hideRemoteChangelog()} />
      }
    >
      <ScreenScrollView>
        <InfoBox
          detailIcon="ui/new"
          title={t(hint.title)}
          description={t(hint.description)}
          style={margins}
        />
        <ImagePlaceholder image={illustrations.wakeup.remote} title={t(explanation)} />
      </ScreenScrollView>
    </Screen>
  );
}
