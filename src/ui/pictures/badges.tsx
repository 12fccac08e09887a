import type { ComponentProps } from 'react';
import { Drawing } from './Drawing';

interface BadgeProps extends Omit<ComponentProps<typeof Drawing>, 'name' | 'highlight' | 'background'> {
  highlightColor?: string;
  /** Parts the badge from the icon on which it lies. */
  backgroundColor?: string;
}

const badge =
  (name: 'badge/wrench' | 'badge/cloud' | 'badge/circledArrowDown', size: number) =>
  ({ highlightColor = '#265EBF', backgroundColor = '#FFF', ...svgProps }: BadgeProps) => (
    <Drawing
      name={name}
      width={size}
      height={size}
      highlight={highlightColor}
      background={backgroundColor}
      {...svgProps}
    />
  );

/** There is something left to set up. */
export const SvgConfiguration = badge('badge/wrench', 13);
/** These two lie in the lower right corner of an icon. */
export const SvgCloud = badge('badge/cloud', 24);
export const SvgCircledArrowDown = badge('badge/circledArrowDown', 24);
