/*
 * Adds colour to the page of a dimmable light: one button for a colour and one for a colour run,
 * then the advanced and the edit section. All of this goes as children into DeviceDetailLed, below
 * its slider.
 */
import { HStack, observerFC, useTheme } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import {
  ActionSelectionButtonColor,
  ActionSelectionButtonColorRun,
} from '@/ui/controls/actionSelectionButtons';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useRootRoute } from '@/ui/navigation/useRootRoute';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { DeviceDetailEdit } from '../frame/DeviceDetailEdit';
import { DeviceDetailAdvanced } from './DeviceDetailAdvanced';
import { DeviceDetailLed } from './DeviceDetailLed';

/** A light of any colour. */
export const DeviceDetailLedHsl = observerFC<{ device: Device }>('DeviceDetailLedHsl', ({ device }) => {
  const { spacing } = useTheme();
  const { navigate } = useRootNavigation();
  // The flag is optional, so the button for the colour run is missing only where it is set.
  const { params } = useRootRoute<'DeviceScreenModal'>();
  // Asked once for both buttons, as a hook must not sit inside the condition around the second
  // one.
  const disabled = !useIsNetworkConnected();
  const deviceId = device.id;
  return (
    <DeviceDetailLed device={device}>
      <HStack spacing={spacing(2)}>
        <ActionSelectionButtonColor
          disabled={disabled}
          onPress={() => navigate('DeviceControlHSLScreen', { deviceId })}
        />
        {/* A scene holds one colour. */}
        {params.sceneEditMode ? null : (
          <ActionSelectionButtonColorRun
            disabled={disabled}
            onPress={() => navigate('DeviceControlColorRunScreen', { deviceId })}
          />
        )}
      </HStack>
      <DeviceDetailAdvanced />
      <DeviceDetailEdit />
    </DeviceDetailLed>
  );
});
