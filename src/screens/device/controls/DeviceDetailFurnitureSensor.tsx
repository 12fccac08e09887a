/*
 * Draws the page of a furniture sensor by handing SensorDetail a placeholder picture and the
 * sections for a connected sensor. Those sections show what the sensor does on motion and offer a
 * row to its settings. Both lead on through one guarded callback, which needs the module of the
 * device.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { DeviceOfKind } from '@/devices/families/DeviceOfKind';
import { CardListItemIcon } from '@/ui/lists/CardListItemIcon';
import { SectionCell, SectionChevron, SettingsSection } from '@/ui/lists/settingsSections';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { FurnitureSensorPlaceholder } from '@/ui/pictures/devicePlaceholders';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { FurnitureSensorActionsViewController } from './FurnitureSensorActionsViewController';
import { SensorDetail } from './SensorDetail';
import { useTargetGroup } from './useFoundTarget';

/** Lights up a piece of furniture when somebody comes near. */
export const DeviceDetailFurnitureSensor = observerFC<{ device: DeviceOfKind<'furnitureSensor'> }>(
  'DeviceDetailFurnitureSensor',
  ({ device }) => {
    const { t } = useTranslation();
    const { navigate } = useRootNavigation();
    const { module } = device.controls;
    // The actions section gets this group together with module.held, so the two belong to the same
    // target. Without a module the hook still runs, with undefined, because hooks must keep their
    // order between renders.
    const group = useTargetGroup(module?.held);
    // One callback serves both rows and takes the page as its argument. Without a module a press
    // opens nothing, since both pages are given its id.
    const open = useMigrationCheck(
      (page: 'FurnitureSensorActionSelectionScreen' | 'FurnitureSensorSettingsScreen') =>
        module && navigate(page, { deviceId: device.id, moduleId: module.id }),
    );
    return (
      <SensorDetail
        kind="furnitureSensor"
        device={device}
        placeholder={<FurnitureSensorPlaceholder batteryDevice={device.isBatteryDevice} />}
        whenConnected={
          <>
            <FurnitureSensorActionsViewController
              behavior={module?.held ?? null}
              group={group}
              onPress={() => open('FurnitureSensorActionSelectionScreen')}
            />
            <SettingsSection>
              <SectionCell
                leftDetail={<CardListItemIcon kind="ui/levels" inactive />}
                primary={t(tk.device_settings.furniture_sensor.settings_section_label)}
                rightDetail={<SectionChevron />}
                onPress={() => open('FurnitureSensorSettingsScreen')}
              />
            </SettingsSection>
          </>
        }
      />
    );
  },
);
