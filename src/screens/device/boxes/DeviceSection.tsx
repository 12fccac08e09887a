/*
 * Lists devices under a heading, each as an item that opens its own page. The box overview and the
 * lighting pad use it for their parts.
 */
import { ListHeader, VStack } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { DeviceListItemViewController } from '@/ui/lists/DeviceListItemViewController';
import { ListSectionContainer } from '@/ui/lists/listSpacing';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';

interface DeviceSectionProps {
  title: string;
  /**
   * Gaps are skipped, so callers can pass optional parts as they are. The id is the key of each
   * item, so a device must not appear twice in one list.
   */
  devices: readonly (Device | null | undefined)[];
}

/** Parts of the page's device. Each opens above it, so that back leads here again. */
export function DeviceSection({ title, devices }: DeviceSectionProps) {
  const { push } = useRootNavigation();
  return (
    <VStack>
      <ListHeader>{title}</ListHeader>
      <ListSectionContainer>
        {devices.map((device) =>
          device ? (
            <DeviceListItemViewController
              key={device.id}
              device={device}
              iconProps={{ useLightIcons: true }}
              onPressDevice={({ id }) => push('DeviceScreen', { deviceId: id })}
            />
          ) : null,
        )}
      </ListSectionContainer>
    </VStack>
  );
}
