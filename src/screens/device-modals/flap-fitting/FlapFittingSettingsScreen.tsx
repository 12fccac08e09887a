import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { CompatIcon, isIOS, MaterialListItem, selectAndroidOrIOS, useTheme, VStack } from '@/design-system';
import type { IconKind } from '@/design-system/icons/IconKind';
import { observerFC } from '@/design-system/utilities/observerFC';
import { type FlapFitting, isFlapFitting, SettingsRanges } from '@/devices/families/actuators/FlapFitting';
import { useDeviceAttention } from '@/ui/attention/useDeviceAttention';
import { ListItemSliderWithRange } from '@/ui/lists/ListItemSliderWithRange';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { KeyboardAwareScreenScrollView } from '@/ui/screen/KeyboardAwareScreenScrollView';
import { Screen } from '@/ui/screen/Screen';
import { useDeviceSelection, useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

export const FlapFittingSettingsScreen = observerFC('FlapFittingSettingsScreen', () => {
  const device = useDeviceSelection();
  return device && isFlapFitting(device) ? <FlapFittingSettings device={device} /> : null;
});

/** How long the fitting holds its flap. */
const FlapFittingSettings = observerFC<{ device: FlapFitting }>('FlapFittingSettings', ({ device }) => {
  const { t } = useTranslation();
  const { tokens, spacing } = useTheme();
  const { goBack } = useRootNavigation();
  const isAwake = useDeviceAttention(device);
  const isConnected = useIsNetworkConnected();
  const { title, blocking_time, hold_open_time } = tk.device_settings.flap_fitting.settings;
  const card = selectAndroidOrIOS(undefined, {
    backgroundColor: tokens['md.custom.color.surface.elevation3'],
    marginHorizontal: spacing(2),
    borderRadius: 10,
  });
  return (
    <Screen
      variant="center-aligned"
      title={t(title)}
      backButton="close"
      modal={isIOS}
      confirm={{
        label: t(tk.common.save),
        testID: testIds.device.saveButton,
        disabled: !(device.isDirty && isAwake && isConnected),
        onPress: async () => {
          await device.writeSettings();
          goBack();
        },
      }}
    >
      <KeyboardAwareScreenScrollView>
        <VStack spacing={spacing(1)} style={card}>
          <DurationSlider
            icon="ui/stop"
            title={t(blocking_time.title)}
            description={t(blocking_time.description)}
            range={SettingsRanges.blockingTime}
            seconds={device.uiBlockingTime}
            onChange={device.setUiBlockingTime}
          />
          <DurationSlider
            icon="devices/plindoOpened"
            title={t(hold_open_time.title)}
            description={t(hold_open_time.description)}
            range={SettingsRanges.holdOpenTime}
            seconds={device.uiHoldOpenTime}
            onChange={device.setUiHoldOpenTime}
          />
        </VStack>
      </KeyboardAwareScreenScrollView>
    </Screen>
  );
});

interface DurationSliderProps {
  icon: IconKind;
  title: string;
  description: string;
  range: readonly number[];
  seconds: number;
  onChange: (seconds: number) => void;
}

function DurationSlider({ icon, title, description, range, seconds, onChange }: DurationSliderProps) {
  const { tokens } = useTheme();
  return (
    <VStack>
      <MaterialListItem
        enabled={false}
        leftDetail={<CompatIcon kind={icon} size={24} color={tokens['md.sys.color.on-surface']} />}
        primary={title}
        secondary={description}
        secondaryProps={{ numberOfLines: 0 }}
      />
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
