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
  ...listProps
}: ScreenSectionListProps<Item, Section>) => (
  <AnimatedSectionList {...useScreenScrollProps(debug, flex)} alwaysBounceVertical={false} {...listProps} />
);
