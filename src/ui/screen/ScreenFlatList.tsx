/*
 * Joins the page's scroll wiring to an animated flat list, so callers pass plain list props.
 */
import type { ComponentProps } from 'react';
import { AnimatedFlatList, useScreenScrollProps } from '@/design-system';
import type { WiredListProps } from './ScreenScrollView';

export type ScreenFlatListProps<Item> = ComponentProps<typeof AnimatedFlatList<Item>> & WiredListProps;

/** A list that is a page's content. */
export const ScreenFlatList = <Item,>({
  flex = true,
  debug = false,
  style,
  ...listProps
}: ScreenFlatListProps<Item>) => {
  const { style: place, ...scroll } = useScreenScrollProps(debug, flex);
  // `listProps` comes last and can override the wiring, whereas `style` is merged over the page's
  // own.
  return <AnimatedFlatList {...scroll} alwaysBounceVertical={false} style={[place, style]} {...listProps} />;
};
