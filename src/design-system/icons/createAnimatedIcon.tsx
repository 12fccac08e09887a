import type { ComponentType } from 'react';
import type Animated from 'react-native-reanimated';
import { DEFAULT_ICON_SIZE } from './defaultIconSize';
import type { IconKind } from './IconKind';
import IconSet, { type IconSetProps } from './IconSet';

export interface IconProps extends Omit<IconSetProps, 'name'> {
  namespace?: 'system' | 'ios';
  kind: IconKind;
  /** Takes the filled picture of the "ios" namespace. In "system" a kind names it itself: "ui/time-filled". */
  filled?: boolean;
  /** A glyph name to draw in place of the one that `kind` gives. */
  name?: string;
}

/** Makes an icon component. With an animation library, its `style` may hold animated values. */
export function createAnimatedIcon(library: Pick<typeof Animated, 'createAnimatedComponent'> | null) {
  const Glyph = library ? (library.createAnimatedComponent(IconSet) as ComponentType<IconSetProps>) : IconSet;

  return function Icon({
    namespace = 'system',
    kind,
    filled,
    size = DEFAULT_ICON_SIZE,
    color = 'black',
    style,
    ...glyphProps
  }: IconProps) {
    const suffix = filled && namespace === 'ios' && !kind.endsWith('-filled') ? '-filled' : '';
    return (
      <Glyph
        name={`${namespace}-${kind.replaceAll('/', '-')}${suffix}`}
        size={size}
        color={color}
        style={[{ lineHeight: size }, style]}
        {...glyphProps}
      />
    );
  };
}
