import type { ComponentProps, ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { createTextStyle, Typography, useDrawnColors } from '@/design-system';
import { Illustration } from '../pictures/Illustration';
import type { ImageProps } from '../pictures/Image';
import { ImagePlaceholderContainer } from '../pictures/ImagePlaceholder';
import { illustrations } from '../pictures/illustrations';
import { AnimatedSuccessImage } from '../progress/AnimatedSuccessImage';

export interface ImagePlaceholderWithSubtitleProps extends ComponentProps<typeof ImagePlaceholderContainer> {
  title?: string;
  subtitle?: string;
  illustration?: ImageProps['source'];
  titleStyle?: StyleProp<TextStyle>;
  /** Takes the place of the illustration. */
  picture?: ReactNode;
}

const narrow = createTextStyle({ maxWidth: '80%' });

/** A picture, what it says, and what that means. */
export function ImagePlaceholderWithSubtitle({
  title,
  subtitle,
  illustration = illustrations.error.robot,
  picture = <Illustration source={illustration} />,
  titleStyle,
  ...containerProps
}: ImagePlaceholderWithSubtitleProps) {
  const tokens = useDrawnColors();
  return (
    <ImagePlaceholderContainer {...containerProps}>
      {picture}
      {title ? (
        <Typography variant="headlineSmall" role="heading" align="center" style={[narrow, titleStyle]}>
          {title}
        </Typography>
      ) : null}
      {subtitle ? (
        <Typography
          align="center"
          preventWrapSingleWord
          style={[narrow, { color: tokens['md.sys.color.on-background'] }]}
        >
          {subtitle}
        </Typography>
      ) : null}
    </ImagePlaceholderContainer>
  );
}

/** Says what went wrong. */
export function ErrorPlaceholder(props: ImagePlaceholderWithSubtitleProps) {
  const tokens = useDrawnColors();
  return <ImagePlaceholderWithSubtitle titleStyle={{ color: tokens['md.sys.color.error'] }} {...props} />;
}

/** Says what went well. */
export function SuccessPlaceholder({
  illustration,
  ...placeholderProps
}: Omit<ImagePlaceholderWithSubtitleProps, 'picture' | 'titleStyle'>) {
  const tokens = useDrawnColors();
  return (
    <ImagePlaceholderWithSubtitle
      titleStyle={{ color: tokens['md.sys.color.secondary'] }}
      picture={illustration ? <Illustration source={illustration} /> : <AnimatedSuccessImage />}
      {...placeholderProps}
    />
  );
}
