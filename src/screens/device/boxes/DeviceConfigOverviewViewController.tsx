/*
 * Sorts the virtual devices of the selected box into a sensor, actuators and switches, and gives
 * each group that isn't empty a section. The two smaller views are also used by the flap fitting's
 * page, which hands them its own sensor and light.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ListHeader, observerFC, VStack } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { ListItemDeviceIcon } from '@/ui/device-icons/ListItemDeviceButton';
import { CardListItem } from '@/ui/lists/CardListItem';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useDeviceSelection } from '@/ui/stores/storeHooks';
import { DeviceSection } from './DeviceSection';
import { partsOfBox } from './partsOfBox';

/** What sits on the ports of the page's box. */
export const DeviceConfigOverviewViewController = observerFC('DeviceConfigOverviewVC', () => {
  const { t } = useTranslation();
  // The device comes from the page's selection and not from a prop, so this works only on a page
  // where a device is selected.
  const device = useDeviceSelection();
  // Draws nothing without a selected device or without a port plan, even if the box has virtual
  // devices.
  if (!device?.box.portPlan) return null;
  const { sensor, actuators, switches } = partsOfBox(device.getVirtualDevices());
  return (
    <VStack spacing={8}>
      {sensor ? <SensorConfigOverviewView sensor={sensor} /> : null}
      {actuators.length > 0 ? <ActuatorConfigOverviewView actuators={actuators} /> : null}
      {switches.length > 0 ? (
        <DeviceSection title={t(tk.devices_category.controller)} devices={switches} />
      ) : null}
    </VStack>
  );
});

/**
 * Shows one sensor as a card in the inactive look. That is only its look: a press still opens the
 * sensor's page.
 */
export const SensorConfigOverviewView = observerFC<{ sensor: Device }>(
  'SensorConfigOverviewView',
  ({ sensor }) => {
    const { t } = useTranslation();
    // With push the sensor's page goes on top of the box's page, though both are the same
    // DeviceScreen route.
    const { push } = useRootNavigation();
    return (
      <VStack>
        <ListHeader>{t(tk.common.sensor)}</ListHeader>
        <CardListItem
          inactive
          primary={sensor.nameLabel}
          leftDetail={<ListItemDeviceIcon deviceType={sensor.type} inactive />}
          onPress={() => push('DeviceScreen', { deviceId: sensor.id })}
        />
      </VStack>
    );
  },
);

export function ActuatorConfigOverviewView({
  actuators,
}: {
  /**
   * Gaps are allowed, since DeviceSection skips them. The heading is drawn even if nothing is
   * left, so callers check beforehand that there is something to list.
   */
  actuators: readonly (Device | null | undefined)[];
}) {
  const { t } = useTranslation();
  return <DeviceSection title={t(tk.common.devices)} devices={actuators} />;
}
