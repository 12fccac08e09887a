/*
 * Centres a picture with a title after it. The container and the title are also exported singly,
 * for pages that put something else in the picture's place.
 */
import type { ComponentProps } from 'react';
import { createTextStyle, Typography, useTheme, VStack } from '@/design-system';
import type { ImageProps } from './Image';
import { YieldingIllustration } from './YieldingIllustration';

type StackProps = ComponentProps<typeof VStack>;

interface ImagePlaceholderProps extends StackProps {
  image: ImageProps['source'];
  title?: string;
}

/** A picture and what there is to say about it, in the middle of the page. */
export const ImagePlaceholder = ({ image, title, ...containerProps }: ImagePlaceholderProps) => (
  <ImagePlaceholderContainer {...containerProps}>
    <YieldingIllustration source={image} />
    {title ? <ImagePlaceholderTitle>{title}</ImagePlaceholderTitle> : null}
  </ImagePlaceholderContainer>
);

/**
 * Props come after the defaults, so a caller's `padding` or `spacing` wins.
 */
export function ImagePlaceholderContainer(props: StackProps) {
  const { spacing } = useTheme();
  return (
    <VStack flex alignItems="center" justifyContent="center" padding={16} spacing={spacing(3)} {...props} />
  );
}

const narrow = createTextStyle({ maxWidth: 280 });

/**
 * A `style` from the caller replaces the whole array, the width limit of 280 and the colour
 * included.
 */
export function ImagePlaceholderTitle(props: ComponentProps<typeof Typography>) {
  const { tokens } = useTheme();
  return (
    <Typography
      align="center"
      preventWrapSingleWord
      style={[narrow, { color: tokens['md.sys.color.on-background'] }]}
      {...props}
    />
  );
}
