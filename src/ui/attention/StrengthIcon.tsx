import { CompatIcon, createTextStyle, type IconKind, ListItemIcon } from '@/design-system';
import { TrailingCell } from '../lists/TrailingCell';
import { testIds } from '../testIds';

const over = createTextStyle({ position: 'absolute', opacity: 0.1 });

/** How well a device is heard, over the faint outline of a full signal. */
export function StrengthIcon({ strengthIcon }: { strengthIcon: IconKind }) {
  return (
    <TrailingCell testID={testIds.provision.signalStrengthIcon}>
      <ListItemIcon kind={strengthIcon} />
      <CompatIcon kind="ui/connectionWifiEmpty" style={over} />
    </TrailingCell>
  );
}
