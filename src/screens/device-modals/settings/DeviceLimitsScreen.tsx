import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { type IconKind, InfoBox, isIOS, observerFC, useDrawnColors, useTheme, VStack } from '@/design-system';
import { isScheduledDevice } from '@/devices/parts/DeviceSchedules';
import { scheduleRegisterCount } from '@/mesh/formats/scheduleRegister';
import { SectionCell, SectionIcon, SettingsSection } from '@/ui/lists/settingsSections';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useDeviceSelection } from '@/ui/stores/storeHooks';

/** How many groups, scenes and schedules the device has, and can have. */
export const DeviceLimitsScreen = observerFC('DeviceLimitsScreen', () => {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const tokens = useDrawnColors();
  const device = useDeviceSelection();
  if (!device) return null;
  const { title, help } = tk.device_settings.settings.limits;
  const row = (
    name: string,
    icon: IconKind,
    { count, of }: { count: number; of: number },
    isFull: boolean,
  ) => (
    <SectionCell
      key={icon}
      enabled={false}
      primary={name}
      leftDetail={<SectionIcon kind={icon} />}
      secondary={`${count}/${of}`}
      secondaryProps={
        isFull ? { style: { color: tokens['md.sys.color.error'] }, numberOfLines: 1 } : undefined
      }
    />
  );
  const { groups, scenes, schedules } = tk.home.tabs_title;
  return (
    <Screen variant="center-aligned" title={t(title)} modal={isIOS}>
      <ScreenScrollView>
        <VStack padding={spacing(2)}>
          <InfoBox title={t(title)} description={t(help)} detailIcon="ui/information" />
        </VStack>
        <SettingsSection>
          {row(
            t(groups),
            'ui/grid',
            device.place.userConfigurableGroupRegistersCount,
            device.place.isAtGroupLimit,
          )}
          {row(
            t(scenes),
            'ui/scene',
            device.place.userConfigurableSceneRegistersCount,
            device.place.isAtSceneLimit,
          )}
          {isScheduledDevice(device)
            ? row(
                t(schedules),
                'ui/time',
                { count: device.schedules.scheduleRegistersCount, of: scheduleRegisterCount },
                device.schedules.isAtScheduleLimit,
              )
            : null}
        </SettingsSection>
      </ScreenScrollView>
    </Screen>
  );
});
