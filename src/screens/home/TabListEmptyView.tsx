import type { ReactNode } from 'react';
import { createViewStyle, isIOS, Typography, VStack } from '@/design-system';
import type { ImageProps } from '@/ui/pictures/Image';
import { ImagePlaceholderTitle } from '@/ui/pictures/ImagePlaceholder';
import { YieldingIllustration } from '@/ui/pictures/YieldingIllustration';

interface TabListEmptyViewProps {
  image: ImageProps['source'];
  title: string;
  /** What else there is to know. */
  info?: string;
  /** Android has a floating button instead. */
  IOSButton?: ReactNode;
}

const filling = createViewStyle({ flexGrow: 1 });
const words = createViewStyle({ maxWidth: 280 });

/** What a tab shows as long as there is nothing in it. */
export const TabListEmptyView = ({ image, title, info, IOSButton }: TabListEmptyViewProps) => (
  <VStack alignItems="center" justifyContent="center" spacing={24} style={filling}>
    <YieldingIllustration source={image} />
    <VStack alignItems="center" spacing={8} style={words}>
      <ImagePlaceholderTitle>{title}</ImagePlaceholderTitle>
      {info ? (
        <Typography align="center" textColor="secondary">
          {info}
        </Typography>
      ) : null}
    </VStack>
    {isIOS ? IOSButton : null}
  </VStack>
);
