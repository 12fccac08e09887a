import type { FunctionComponent } from 'react';
import { observerFC } from '@/design-system';
import { type EnoceanSwitch, isEnoceanSwitch } from '@/devices/families/enocean/isEnoceanSwitch';
import { GoneScreenView } from '@/ui/results/GoneScreenView';
import { useActiveNetwork, useDeviceSelection } from '@/ui/stores/storeHooks';

/** A page about a switch that is being taught in. */
export function enoceanSwitchPage(
  name: string,
  page: FunctionComponent<{ device: EnoceanSwitch }>,
): FunctionComponent {
  const Page = observerFC(name, page);
  return observerFC(`${name}Route`, () => {
    const network = useActiveNetwork();
    const device = useDeviceSelection();
    // While a network is being left, its pages are still there.
    if (!network) return null;
    return device && isEnoceanSwitch(device) ? <Page device={device} /> : <GoneScreenView />;
  });
}
