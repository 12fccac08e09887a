import { CompatIcon, createTextStyle } from '@/design-system';
import { TrailingCell } from '../lists/TrailingCell';
import { testIds } from '../testIds';
import { SignalIcon, type SignalKind } from './SignalIcon';

const over = createTextStyle({ position: 'absolute', opacity: 0.1 });

/** How well a device is heard, over the faint outline of a full signal. */
export function StrengthIcon({ strengthIcon }: { strengthIcon: SignalKind }) {
  return (
    <TrailingCell testID={testIds.provision.signalStrengthIcon}>
      <SignalIcon kind={strengthIcon} />
      <CompatIcon kind="ui/connectionWifiEmpty" style={over} />
    </TrailingCell>
  );
}
