/*
 * Draws a single path filled with the given colour; the 40-unit shape keeps a margin of 5 within
 * the 50-unit view box.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';

export interface ShortcutIconProps extends SvgProps {
  color?: string;
}

/** The mark of the issue tracker. */
export const ShortcutIcon = ({ color, ...svgProps }: ShortcutIconProps) => (
  <Svg viewBox="-5 -5 50 50" {...svgProps}>
    <Path
      fill={color}
      d="M8 0h24a8 8 0 0 1 8 8v24a8 8 0 0 1-8 8H8a8 8 0 0 1-8-8V8a8 8 0 0 1 8-8Zm3 18.5-3 3 9 9L33 14.5l-3-3-13 13Z"
    />
  </Svg>
);
