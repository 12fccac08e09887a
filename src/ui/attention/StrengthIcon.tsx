import { CompatIcon, createTextStyle, HStack, ListItemIcon } from '@/design-system';
import type { IconKind } from '@/design-system/icons/IconKind';
import { LIST_ITEM_DETAIL_CONTAINER_STYLE } from '../layout/rowLayout';
import { testIds } from '../testIds';

const over = createTextStyle({ position: 'absolute', opacity: 0.1 });

/** How well a device is heard, over the faint outline of a full signal. */
export function StrengthIcon({ strengthIcon }: { strengthIcon: IconKind }) {
  return (
    <HStack
      testID={testIds.provision.signalStrengthIcon}
      alignItems="center"
      style={LIST_ITEM_DETAIL_CONTAINER_STYLE}
    >
      <ListItemIcon kind={strengthIcon} />
      <CompatIcon kind="ui/connectionWifiEmpty" style={over} />
    </HStack>
  );
}
