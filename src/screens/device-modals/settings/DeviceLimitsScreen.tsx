/*
 * Lists how many places for groups, scenes and schedules are used on a device and how many there
 * are. The numbers come from device.place and device.schedules and are brought into one shape,
 * which is then mapped to rows of text. Nothing can be changed on this page.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { createViewStyle, InfoBox, useDrawnColors } from '@/design-system';
import { isScheduledDevice } from '@/devices/parts/DeviceSchedules';
import { scheduleRegisterCount } from '@/mesh/formats/scheduleRegister';
import { devicePage } from '@/ui/navigation/pagesAbout';
import { SettingsPage } from '@/ui/settings/SettingsPage';

const box = createViewStyle({ margin: 16 });

/** How many groups, scenes and schedules the device has, and can have. */
export const DeviceLimitsScreen = devicePage('DeviceLimitsScreen', ({ device }) => {
  const { t } = useTranslation();
  const tokens = useDrawnColors();
  const { title, help } = tk.device_settings.settings.limits;
  const { groups, scenes, schedules } = tk.home.tabs_title;
  const { place } = device;
  // Each spread brings in count and of, and isFull comes from its own flag instead of a comparison
  // of the two. A device without schedules leaves false as the last entry, which the filter below
  // removes before the rows are built. A count of 3 of 16 reads '3/16'.
  const limits = [
    {
      name: groups,
      icon: 'ui/grid',
      ...place.userConfigurableGroupRegistersCount,
      isFull: place.isAtGroupLimit,
    },
    {
      name: scenes,
      icon: 'ui/scene',
      ...place.userConfigurableSceneRegistersCount,
      isFull: place.isAtSceneLimit,
    },
    isScheduledDevice(device) && {
      name: schedules,
      icon: 'ui/time',
      count: device.schedules.scheduleRegistersCount,
      of: scheduleRegisterCount,
      isFull: device.schedules.isAtScheduleLimit,
    },
  ] as const;
  // Given to rows whose limit is reached, to draw their text in the error colour on one line;
  // other rows get undefined.
  const full = { style: { color: tokens['md.sys.color.error'] }, numberOfLines: 1 };
  return (
    <SettingsPage
      variant="center-aligned"
      title={t(title)}
      groups={[
        {
          rows: limits
            .filter((limit) => limit !== false)
            .map(({ name, icon, count, of, isFull }) => ({
              title: t(name),
              icon,
              text: `${count}/${of}`,
              textProps: isFull ? full : undefined,
            })),
        },
      ]}
    >
      <InfoBox title={t(title)} description={t(help)} style={box} />
    </SettingsPage>
  );
});
