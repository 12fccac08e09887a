import partition from 'lodash/partition';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import type { OtaTask } from '@/pipelines/updates/OtaTask';
import { SuccessButton } from '@/ui/screen/footerButtons';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useOtaStore } from '@/ui/stores/storeHooks';
import { RoomRow } from './RoomRow';
import { StepElement } from './StepElement';

const countsOf = (tasks: readonly OtaTask[]) => ({
  done: tasks.filter(({ state }) => state === 'success').length,
  total: tasks.length,
});

/** How the update of several devices has ended. */
export const OTAUpdateMultiComplete = observerFC<{ onDone: () => void }>(
  'OTAUpdateMultiComplete',
  ({ onDone }) => {
    const { t } = useTranslation();
    const { tasks, room } = useOtaStore().otaManager;
    const [battery, mains] = partition(tasks, ({ device }) => device.isBatteryDevice);
    const texts = tk.device_update.complete_multiple;
    return (
      <Screen
        title={room?.uiNameLabel}
        variant="center-aligned"
        modal={isIOS}
        backButton="none"
        ScreenFooterComponent={<SuccessButton onPress={onDone}>{t(texts.button)}</SuccessButton>}
      >
        <ScreenScrollView>
          {room ? <RoomRow room={room} /> : null}
          <StepElement
            icon="ui/1Square"
            title={t(texts.battery.devices)}
            hint={t(texts.battery.devices_hint, countsOf(battery))}
          />
          <StepElement
            icon="ui/2Square"
            title={t(texts.power.devices)}
            hint={t(texts.battery.devices_hint, countsOf(mains))}
          />
          {room && tasks.every(({ state }) => state === 'success') ? (
            <StepElement
              icon="ui/done"
              title={t(texts.room)}
              hint={t(texts.room_hint, { room: room.uiNameLabel })}
            />
          ) : null}
        </ScreenScrollView>
      </Screen>
    );
  },
);
