/*
 * Turns the values that a scene keeps for one device into a row: the icon and the text tell the
 * light, and a spinner stays until the status is completed.
 */
import { createViewStyle, observerFC, ProgressIndicator, useDrawnColors } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import type { KvoSceneDeviceValues } from '@/mesh/formats/sceneRecord';
import { ListItemDeviceIcon } from '@/ui/device-icons/ListItemDeviceButton';
import { CardListItem } from '@/ui/lists/CardListItem';
import { useDeviceStateLabel } from '@/ui/lists/useDeviceStateLabel';

const bare = createViewStyle({ backgroundColor: 'transparent' });

/**
 * Each status other than completed needs a color here, since the spinner looks it up by status.
 */
const spinnerColors = {
  pending: 'md.sys.color.primary',
  deleting: 'md.sys.color.error',
} as const;

/** What a device does in a scene, and whether it knows yet. */
export const SceneDeviceListItem = observerFC<{ device: Device; setting: KvoSceneDeviceValues[string] }>(
  'SceneDeviceListItem',
  ({ device, setting: { sceneValue, status } }) => {
    const tokens = useDrawnColors();
    // A value of [0.5] gives the temperature 0, and an empty one leaves level undefined.
    const [level, temperature = 0] = sceneValue;
    // level is kept beside lightness to tell "no value" from "off": [] hides the state text and
    // [0] shows it, though both draw the icon inactive.
    const lightness = level ?? 0;
    const state = useDeviceStateLabel(device, { isDeviceOn: lightness > 0, lightness, temperature });
    return (
      <CardListItem
        inactive
        onPress={null}
        style={bare}
        leftDetail={<ListItemDeviceIcon deviceType={device.type} inactive={lightness === 0} />}
        primary={device.nameLabel}
        secondary={level === undefined ? undefined : state}
        rightDetail={
          status === 'completed' ? null : (
            <ProgressIndicator size="small" color={tokens[spinnerColors[status]]} />
          )
        }
      />
    );
  },
);
