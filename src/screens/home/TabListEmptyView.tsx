import type { ReactNode } from 'react';
import { createImageStyle, createViewStyle, isIOS, Typography, VStack } from '@/design-system';
import { ILLUSTRATION_SIZE } from '@/ui/pictures/ILLUSTRATION_SIZE';
import { Image, type ImageProps } from '@/ui/pictures/Image';
import { ImagePlaceholderTitle } from '@/ui/pictures/ImagePlaceholder';
import { FloatingSpace } from './FloatingSpace';

interface TabListEmptyViewProps {
  image: ImageProps['source'];
  title: string;
  /** What else there is to know. */
  info?: string;
  /** Android has a floating button instead. */
  IOSButton?: ReactNode;
}

const filling = createViewStyle({ flexGrow: 1 });
/** On small phones the picture makes way, so that all of the text stands above the floating button. */
const picture = createImageStyle({
  width: ILLUSTRATION_SIZE,
  flexGrow: 1,
  flexBasis: ILLUSTRATION_SIZE / 2,
  maxHeight: ILLUSTRATION_SIZE,
});

/** What a tab shows as long as there is nothing in it. */
export const TabListEmptyView = ({ image, title, info, IOSButton }: TabListEmptyViewProps) => (
  <>
    <VStack alignItems="center" justifyContent="center" spacing={24} style={filling}>
      <Image source={image} style={picture} />
      <VStack spacing={8}>
        <ImagePlaceholderTitle>{title}</ImagePlaceholderTitle>
        {info ? (
          <Typography align="center" textColor="secondary">
            {info}
          </Typography>
        ) : null}
      </VStack>
      {isIOS ? IOSButton : null}
    </VStack>
    <FloatingSpace />
  </>
);
