import type { ComponentProps } from 'react';
import { AnimatedScrollView, useScreenScrollProps } from '@/design-system';

export interface WiredListProps {
  /** Lets the content fill the page at least. */
  flex?: boolean;
  /** Paints the background green. */
  debug?: boolean;
}

export type ScreenScrollViewProps = ComponentProps<typeof AnimatedScrollView> & WiredListProps;

/** The scrolled content of a page. App bar and footer follow it. */
export const ScreenScrollView = ({
  flex = true,
  debug = false,
  style,
  ...scrollViewProps
}: ScreenScrollViewProps) => {
  const { style: place, ...scroll } = useScreenScrollProps(debug, flex);
  return (
    <AnimatedScrollView
      {...scroll}
      alwaysBounceVertical={false}
      style={[place, style]}
      {...scrollViewProps}
    />
  );
};
