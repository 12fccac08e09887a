import { Illustration } from '../pictures/Illustration';
import type { ImageProps } from '../pictures/Image';
import { type PicturedSwitch, switchFace } from './switchFaces';

interface SwitchImageProps extends Omit<ImageProps, 'source'> {
  switchDevice: PicturedSwitch;
}

/** The front of a wall switch, on which its buttons are laid. */
export const SwitchImage = ({ switchDevice, ...imageProps }: SwitchImageProps) => (
  <Illustration source={switchFace(switchDevice).picture} {...imageProps} />
);
