import { Image } from 'react-native';

export interface ColorWheelProps {
  /** The diameter. */
  size: number;
}

/** The colours of `polar2Color`, drawn by tools/pictures/build-color-wheel.mts. */
const picture = require('../../../assets/pictures/colorWheel.webp');

export const ColorWheel = ({ size }: ColorWheelProps) => (
  <Image source={picture} accessible={false} style={{ width: size, height: size, borderRadius: size / 2 }} />
);
