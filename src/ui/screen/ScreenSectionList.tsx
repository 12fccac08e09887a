/*
 * Gives an animated section list the same page scroll wiring that the flat list gets, with `flex`
 * and `debug` passed on to the hook.
 */
import type { ComponentProps } from 'react';
import { AnimatedSectionList, useScreenScrollProps } from '@/design-system';
import type { WiredListProps } from './ScreenScrollView';

export type ScreenSectionListProps<Item, Section> = ComponentProps<
  typeof AnimatedSectionList<Item, Section>
> &
  WiredListProps;

/** A list with sections that is a page's content. */
export const ScreenSectionList = <Item, Section>({
  flex = true,
  debug = false,
  style,
  ...listProps
}: ScreenSectionListProps<Item, Section>) => {
  // `style` is split off so that the caller's can be layered over it, not replace it.
  const { style: place, ...scroll } = useScreenScrollProps(debug, flex);
  return (
    <AnimatedSectionList {...scroll} alwaysBounceVertical={false} style={[place, style]} {...listProps} />
  );
};
