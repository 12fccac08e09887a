/*
 * Shows a picture 230 wide and high, unless the caller's `style`, which comes after `square`, says
 * otherwise.
 */
import { createImageStyle } from '@/design-system';
import { ILLUSTRATION_SIZE } from './ILLUSTRATION_SIZE';
import { Image, type ImageProps } from './Image';

const square = createImageStyle({ width: ILLUSTRATION_SIZE, height: ILLUSTRATION_SIZE });

export const Illustration = ({ style, ...imageProps }: ImageProps) => (
  <Image {...imageProps} style={[square, style]} />
);
