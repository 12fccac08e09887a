import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, ListHeader, observerFC } from '@/design-system';
import type { OtaTask } from '@/pipelines/updates/OtaTask';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { ConfirmFooter } from '@/ui/screen/Confirm';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useOtaStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { RoomRow } from './RoomRow';
import { StepElement } from './StepElement';

interface OTAUpdatePreviewProps {
  task: OtaTask;
  onStart: () => void;
}

/** What an update brings, how it goes and how long it takes. Nothing starts before the press. */
export const OTAUpdatePreview = observerFC<OTAUpdatePreviewProps>(
  'OTAUpdatePreview',
  ({ task: { device }, onStart }) => {
    const { t } = useTranslation();
    const { room } = useOtaStore().otaManager;
    const { title, news, procedure_overview, prepare, location, location_hint, time, time_hint, button } =
      tk.device_update;
    const versions = { from: device.firmwareVersion ?? '', to: device.node.vendorInfo.firmwareVersion };
    return (
      <Screen
        title={t(title, { deviceName: room?.uiNameLabel ?? device.nameLabel })}
        variant="center-aligned"
        testID={testIds.ota.container}
        modal={isIOS}
        ScreenFooterComponent={
          <ConfirmFooter label={t(button.start)} testID={testIds.ota.startUpdate} onPress={onStart} />
        }
        ScreenOverlayContent={<NetworkToastViewController />}
      >
        <ScreenScrollView>
          {room ? <RoomRow room={room} /> : null}
          <StepElement icon="ui/new" title={t(news.title)} hint={t(news.hint, versions)} />
          <ListHeader>{t(procedure_overview)}</ListHeader>
          <StepElement
            icon="ui/1Square"
            title={t(location)}
            hint={t(location_hint)}
            hintHighlight={room?.uiNameLabel ?? device.place.roomLabel}
          />
          <StepElement icon="ui/2Square" title={t(prepare.title)} hint={t(prepare.hint)} />
          <StepElement icon="ui/3Square" title={t(time)} hint={t(time_hint)} />
        </ScreenScrollView>
      </Screen>
    );
  },
);
