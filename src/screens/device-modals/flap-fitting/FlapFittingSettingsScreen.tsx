import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { type IconKind, isIOS, observerFC, VStack } from '@/design-system';
import { SettingsRanges } from '@/devices/families/actuators/FlapFitting';
import { type DeviceOfKind, isOfKind } from '@/devices/families/DeviceOfKind';
import { useDeviceAttention } from '@/ui/attention/useDeviceAttention';
import { SettingsCard } from '@/ui/layout/SettingsCard';
import { ListItemSliderWithRange } from '@/ui/lists/ListItemSliderWithRange';
import { SliderSettingHeader } from '@/ui/lists/SliderSettingHeader';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { KeyboardAwareScreenScrollView } from '@/ui/screen/KeyboardAwareScreenScrollView';
import { Screen } from '@/ui/screen/Screen';
import { useDeviceSelection, useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

export const FlapFittingSettingsScreen = observerFC('FlapFittingSettingsScreen', () => {
  const device = useDeviceSelection();
  return device && isOfKind(device, 'flapFitting') ? <FlapFittingSettings device={device} /> : null;
});

/** How long the fitting holds its flap. */
const FlapFittingSettings = observerFC<{ device: DeviceOfKind<'flapFitting'> }>(
  'FlapFittingSettings',
  ({ device }) => {
    const { t } = useTranslation();
    const { goBack } = useRootNavigation();
    const isAwake = useDeviceAttention(device);
    const isConnected = useIsNetworkConnected();
    const { title, blocking_time, hold_open_time } = tk.device_settings.flap_fitting.settings;
    return (
      <Screen
        variant="center-aligned"
        title={t(title)}
        backButton="close"
        modal={isIOS}
        confirm={{
          label: t(tk.common.save),
          testID: testIds.device.saveButton,
          disabled: !(device.own.isDirty && isAwake && isConnected),
          onPress: async () => {
            await device.own.writeSettings();
            goBack();
          },
        }}
      >
        <KeyboardAwareScreenScrollView>
          <SettingsCard>
            <DurationSlider
              icon="ui/stop"
              title={t(blocking_time.title)}
              description={t(blocking_time.description)}
              range={SettingsRanges.blockingTime}
              seconds={device.own.uiBlockingTime}
              onChange={device.own.setUiBlockingTime}
            />
            <DurationSlider
              icon="devices/plindoOpened"
              title={t(hold_open_time.title)}
              description={t(hold_open_time.description)}
              range={SettingsRanges.holdOpenTime}
              seconds={device.own.uiHoldOpenTime}
              onChange={device.own.setUiHoldOpenTime}
            />
          </SettingsCard>
        </KeyboardAwareScreenScrollView>
      </Screen>
    );
  },
);

interface DurationSliderProps {
  icon: IconKind;
  title: string;
  description: string;
  range: readonly number[];
  seconds: number;
  onChange: (seconds: number) => void;
}

function DurationSlider({ icon, title, description, range, seconds, onChange }: DurationSliderProps) {
  return (
    <VStack>
      <SliderSettingHeader icon={icon} title={title} description={description} />
      <ListItemSliderWithRange
        aria-label={title}
        range={range}
        step={0.1}
        unit="s"
        value={seconds}
        onValueChange={onChange}
      />
    </VStack>
  );
}
