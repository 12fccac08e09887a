import type { ComponentProps } from 'react';
import { AnimatedFlashList, useScreenScrollProps } from '@/design-system';

export type ScreenFlashListProps<Item> = ComponentProps<typeof AnimatedFlashList<Item>>;

/** A list of any length that is a page's content: it draws only the rows in sight. */
export const ScreenFlashList = <Item,>(listProps: ScreenFlashListProps<Item>) => (
  <AnimatedFlashList {...useScreenScrollProps(false, false)} alwaysBounceVertical={false} {...listProps} />
);
