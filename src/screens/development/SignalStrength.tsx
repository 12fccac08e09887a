/*
 * Draws a peripheral's signal as an icon and, since an icon alone says nothing to a screen reader,
 * exposes it as an image with a label that ends, for instance, in "-60 dBm".
 */
import { observer } from 'mobx-react-lite';
import { asTranslatedText } from '@/core/translation';
import { ListItemIcon } from '@/design-system';
import type { Peripheral } from '@/link/scan/Peripheral';

/** How well the phone hears the device. */
export const SignalStrength = observer(function SignalStrength({ peripheral }: { peripheral: Peripheral }) {
  const { displaySignalStrengthIcon, displaySignalStrenth, rssi } = peripheral;
  return (
    <ListItemIcon
      kind={displaySignalStrengthIcon}
      aria-hidden={false}
      role="img"
      aria-label={asTranslatedText(`Signal ${displaySignalStrenth}, ${rssi} dBm`)}
    />
  );
});
