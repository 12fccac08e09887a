import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { HStack, ListHeader, ProgressIndicator, useDrawnColors, useTheme, VStack } from '@/design-system';
import { observerFC } from '@/design-system/utilities/observerFC';
import type { Device } from '@/devices/model/Device';
import { DeviceListItemViewController } from '@/ui/lists/DeviceListItemViewController';
import { useRowsInTurn } from '@/ui/lists/useRowsInTurn';
import { IndicatorIcon } from '@/ui/screen/IndicatorIcon';

interface GroupDevicesProps {
  devices: readonly Device[];
  onPressDevice: (device: Device) => void;
}

/** How far a device is a member, and whether it has a light of its own. */
const MemberState = observerFC<{ device: Device }>('MemberState', ({ device }) => {
  const tokens = useDrawnColors();
  const {
    place: { uiStatus },
    output: { uiHasIndividualLightness },
  } = device;
  return (
    <HStack alignItems="center" spacing={8}>
      {uiStatus === 'pending' || uiStatus === 'deleting' ? (
        <ProgressIndicator
          size="small"
          color={tokens[uiStatus === 'pending' ? 'md.sys.color.primary' : 'md.sys.color.error']}
        />
      ) : null}
      {uiHasIndividualLightness ? <IndicatorIcon /> : null}
    </HStack>
  );
});

/** The members of a group. */
export function GroupDevicesView({ devices, onPressDevice }: GroupDevicesProps) {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  return (
    <VStack>
      <ListHeader>{t(tk.common.devices)}</ListHeader>
      <VStack spacing={spacing(1)}>
        {useRowsInTurn(devices).map((device) => (
          <DeviceListItemViewController
            key={device.id}
            device={device}
            rightDetail={<MemberState device={device} />}
            onPressDevice={onPressDevice}
          />
        ))}
      </VStack>
    </VStack>
  );
}
