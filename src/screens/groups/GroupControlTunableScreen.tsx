/*
 * Sets the colour temperature of a whole group with one slider. The slider reads
 * group.output.temperature and writes through group.output.light: move takes the values during the
 * slide, release takes the one it ends on. The range runs between the shared group limits and
 * isn't worked out from the members.
 */
import { kelvinGroupMax, kelvinGroupMin } from '@/catalogue/kelvinLimits';
import { useTranslation } from '@/core/translation/translations';
import { tk } from '@/i18n/tk';
import { TemperatureControlViewController } from '@/ui/controls/TemperatureControlViewController';
import { groupPage } from '@/ui/navigation/pagesAbout';
import { ClosableScreen } from '@/ui/screen/ClosableScreen';
import { KeyboardAwareScreenScrollView } from '@/ui/screen/KeyboardAwareScreenScrollView';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

export const GroupControlTunableScreen = groupPage('GroupControlTunableScreen', ({ group }) => {
  const { t } = useTranslation();
  // Only a state of true enables the slider: false, null and undefined each leave it visible but
  // disabled.
  const isConnected = useIsNetworkConnected() ?? false;
  return (
    <ClosableScreen title={t(tk.device_settings.temperature)}>
      <KeyboardAwareScreenScrollView>
        <TemperatureControlViewController
          value={group.output.temperature}
          minValue={kelvinGroupMin}
          maxValue={kelvinGroupMax}
          disabled={!isConnected}
          onChangeValue={(temperature) => group.output.light.move({ temperature })}
          onSlidingComplete={(temperature) => group.output.light.release({ temperature })}
          testID={testIds.group.controls.temperature}
        />
      </KeyboardAwareScreenScrollView>
    </ClosableScreen>
  );
});
