/*
 * Looks up the picture for a switch's type and shows it as a square illustration. A type without
 * an entry, or no device at all, gets the plain `wallSwitch`.
 */
import type { DeviceType } from '@/catalogue/vendorMap';
import type { DrawingSource } from './DrawingSource';
import { devicePictures } from './devicePictures';
import { Illustration } from './Illustration';
import type { ImageProps } from './Image';

/**
 * `source` is left out because these props are spread after the picture found and would replace
 * it.
 */
interface SwitchImageProps extends Omit<ImageProps, 'source'> {
  switchDevice?: { type: string };
}

/**
 * `undefined` is a legal key here, so a missing device needs no check of its own; `satisfies`
 * rejects types that `DeviceType` doesn't have.
 */
const pictures = new Map<string | undefined, DrawingSource>(
  Object.entries({
    'com.orvanta.wallswitch.us': devicePictures.wallSwitchUS,
    'com.orvanta.enocean.switch.single': devicePictures.enoceanSwitch2,
    'com.orvanta.enocean.switch.double': devicePictures.enoceanSwitch4,
    'com.orvanta.multisensor': devicePictures.jungSwitch4,
    'com.orvanta.wallcontroller': devicePictures.jungSwitch2,
    'com.orvanta.pushbutton': devicePictures.jungSwitch1,
    'de.jung.wallswitch.1button.mains': devicePictures.jungMeshSwitch2,
    'de.jung.wallswitch.2button.mains': devicePictures.jungMeshSwitch4,
  } satisfies { [type in DeviceType]?: DrawingSource }),
);

/** The front of a wall switch, on which its buttons are laid. */
export const SwitchImage = ({ switchDevice, ...imageProps }: SwitchImageProps) => (
  <Illustration source={pictures.get(switchDevice?.type) ?? devicePictures.wallSwitch} {...imageProps} />
);
