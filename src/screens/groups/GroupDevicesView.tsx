/*
 * Lists the actuators of a group under a heading, each row with a small state display on its
 * right. The rows come from group.actuatorDeviceList by way of useRowsInTurn, and a press on a row
 * is passed to the caller, who decides what opens.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  HStack,
  ListHeader,
  observerFC,
  ProgressIndicator,
  useDrawnColors,
  useTheme,
  VStack,
} from '@/design-system';
import type { Device } from '@/devices/model/Device';
import type { Group } from '@/network/groups/Group';
import { DeviceListItemViewController } from '@/ui/lists/DeviceListItemViewController';
import { useRowsInTurn } from '@/ui/lists/useRowsInTurn';
import { IndicatorIcon } from '@/ui/screen/IndicatorIcon';

interface GroupDevicesProps {
  group: Group;
  onPressDevice: (device: Device) => void;
}

/** How far a device is a member, and whether it has a light of its own. */
const MemberState = observerFC<{ group: Group; device: Device }>('MemberState', ({ group, device }) => {
  const tokens = useDrawnColors();
  // Two statuses show a spinner: 'pending' in the primary colour and 'deleting' in the error
  // colour. Any other status shows none. The indicator icon depends on differsFrom alone, so a row
  // can show both, one or neither.
  const status = group.statusOf(device);
  return (
    <HStack alignItems="center" spacing={8}>
      {status === 'pending' || status === 'deleting' ? (
        <ProgressIndicator
          size="small"
          color={tokens[status === 'pending' ? 'md.sys.color.primary' : 'md.sys.color.error']}
        />
      ) : null}
      {group.differsFrom(device) ? <IndicatorIcon /> : null}
    </HStack>
  );
});

/** The members of a group. */
export const GroupDevicesView = observerFC<GroupDevicesProps>(
  'GroupDevicesView',
  ({ group, onPressDevice }) => {
    const { t } = useTranslation();
    const { spacing } = useTheme();
    // useRowsInTurn is a hook, although it is called in the middle of the markup. An early return
    // placed above this point would change the order of hooks between renders.
    return (
      <VStack>
        <ListHeader>{t(tk.common.devices)}</ListHeader>
        <VStack spacing={spacing(1)}>
          {useRowsInTurn(group.actuatorDeviceList).map((device) => (
            <DeviceListItemViewController
              key={device.id}
              device={device}
              rightDetail={<MemberState group={group} device={device} />}
              onPressDevice={onPressDevice}
            />
          ))}
        </VStack>
      </VStack>
    );
  },
);
