import { useEffect } from 'react';
import { View } from 'react-native';
import { GestureDetector, useTapGesture } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  AnimatedBottomContainer,
  Button,
  createViewStyle,
  HStack,
  InfoBox,
  isAndroid,
  isIOS,
  observerFC,
  useTheme,
} from '@/design-system';
import type { PortPlan } from '@/devices/box/PortPlan';
import { CardSection } from '@/ui/lists/CardSection';
import { SettingsListItemDivider } from '@/ui/lists/SettingsListItem';
import { SettingsSection } from '@/ui/lists/settingsSections';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { DeviceConfigResetButtonViewController } from '@/ui/slots/DeviceConfigResetButtonViewController';
import { DeviceConfigSlotsView } from '@/ui/slots/DeviceConfigSlotsView';
import { useDeviceSelection } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { DeviceConfigDeviceSelectionView } from './DeviceConfigDeviceSelectionView';
import { EnoceanConfigViewController, SensorPortConfigViewController } from './portSettings';
import { StorageBar } from './StorageBar';
import { useOnStartDeviceConfiguration } from './useOnStartDeviceConfiguration';

const filling = createViewStyle({ flex: 1 });

/** The ports of a box, and what is plugged into them. */
export const DeviceConfigScreen = observerFC('DeviceConfigScreen', () => {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const device = useDeviceSelection();
  const plan = device?.box.portPlan;
  const start = useOnStartDeviceConfiguration(device);
  useEffect(() => plan?.loadDeviceConfiguration(), [plan]);
  const deselect = () => plan?.onTapOutside();
  const tapOutside = useTapGesture({
    enabled: plan?.isActuatorSelected ?? false,
    onActivate: () => {
      'worklet';
      scheduleOnRN(deselect);
    },
  });
  if (!plan) return null;

  const { limit } = tk.device_config.enocean;
  const next = { label: t(tk.common.next), testID: testIds.device.configNext, onPress: start };
  return (
    <Screen
      title={t(tk.device_settings.quendra.ports)}
      variant="center-aligned"
      backButton="close"
      modal={isIOS}
      confirm={next}
      headerRight={isAndroid ? <DeviceConfigResetButtonViewController plan={plan} /> : null}
      {...(isIOS && { bottomContainerHeight: spacing(10) })}
      ScreenFooterComponent={
        <AnimatedBottomContainer>
          <HStack spacing={spacing(3)} style={{ margin: spacing(3) }}>
            <StorageBar percentage={plan.storageAfterSave} />
            {isAndroid ? (
              <Button variant="filled" testID={next.testID} onPress={start}>
                {next.label}
              </Button>
            ) : null}
          </HStack>
        </AnimatedBottomContainer>
      }
    >
      <GestureDetector gesture={tapOutside}>
        <View style={filling}>
          {plan.availableActuatorSlotCount > 0 ? <DeviceConfigSlotsViewController plan={plan} /> : null}
          <ScreenScrollView>
            <SettingsSection title={t(tk.device_config.heading.sensors)}>
              {plan.hasSensorSlot ? <SensorPortConfigViewController plan={plan} /> : null}
              <EnoceanConfigViewController plan={plan} />
            </SettingsSection>
            {plan.isEnoceanConfigurable ? null : (
              <InfoBox
                detailIcon="ui/information"
                title={t(limit.title)}
                description={t(plan.knowsEnocean ? limit.description : tk.enocean.parent.config_error)}
                style={{ margin: spacing(2) }}
              />
            )}
            <SettingsListItemDivider />
            <DeviceConfigActuatorsViewController plan={plan} />
          </ScreenScrollView>
        </View>
      </GestureDetector>
    </Screen>
  );
});

interface PlanProps {
  plan: PortPlan;
}

const DeviceConfigSlotsViewController = observerFC<PlanProps>('DeviceConfigSlotsVC', ({ plan }) => (
  <DeviceConfigSlotsView
    availableSlots={plan.availableActuatorSlots}
    activeSlots={plan.actuatorDataList}
    highlightedSlot={plan.highlightedSlotIndex}
    onPressSlot={plan.onPressSlot}
    editable={plan.hasConfigurableActuators}
    plan={plan}
    testID={testIds.device.configActuatorActiveSlot}
  />
));

const DeviceConfigActuatorsViewController = observerFC<PlanProps>('DeviceConfigActuatorsVC', ({ plan }) => {
  const { t } = useTranslation();
  const { availableActuatorSlotCount, selectableActuatorDataList, onPressDevice } = plan;
  if (availableActuatorSlotCount === 0 || selectableActuatorDataList.length === 0) return null;
  return (
    <CardSection title={t(tk.common.devices)}>
      <DeviceConfigDeviceSelectionView devices={selectableActuatorDataList} onPressDevice={onPressDevice} />
    </CardSection>
  );
});
