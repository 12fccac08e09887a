/*
 * Renders one device of a group as a list row, with its membership state on the right. The status
 * comes from group.members and the difference in light from group.output, so the two marks are
 * independent.
 */
import { HStack, observerFC, ProgressIndicator, useDrawnColors } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import type { Group } from '@/network/groups/Group';
import {
  DeviceListItemViewController,
  type DeviceListItemViewControllerProps,
} from '@/ui/lists/DeviceListItemViewController';
import { IndicatorIcon } from '@/ui/screen/IndicatorIcon';

/**
 * The type of onPressDevice is borrowed from the row component, so the two can't drift apart.
 */
interface GroupMemberProps extends Pick<DeviceListItemViewControllerProps, 'onPressDevice'> {
  group: Group;
  device: Device;
}

/** How far a device is a member, and whether it has a light of its own. */
const MemberState = observerFC<GroupMemberProps>('MemberState', ({ group, device }) => {
  const tokens = useDrawnColors();
  // 'pending' gives a spinner in the primary colour, 'deleting' one in the error colour. Every
  // other status gives no spinner, but the indicator icon can still appear.
  const status = group.members.statusOf(device);
  return (
    <HStack alignItems="center" spacing={8}>
      {status === 'pending' || status === 'deleting' ? (
        <ProgressIndicator
          size="small"
          color={tokens[status === 'pending' ? 'md.sys.color.primary' : 'md.sys.color.error']}
        />
      ) : null}
      {group.output.differsFrom(device) ? <IndicatorIcon /> : null}
    </HStack>
  );
});

/** A member of a group. */
export const GroupMemberListItem = ({ group, device, onPressDevice }: GroupMemberProps) => (
  <DeviceListItemViewController
    device={device}
    rightDetail={<MemberState group={group} device={device} />}
    onPressDevice={onPressDevice}
  />
);
