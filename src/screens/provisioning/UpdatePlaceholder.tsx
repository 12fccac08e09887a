/*
 * Stacks an illustration, a heading with an optional version below it, and a narrower subtitle
 * inside the shared placeholder container. Whatever else the caller passes goes on to that
 * container, so it can be laid out from outside.
 */
import type { ComponentProps } from 'react';
import { createTextStyle, Typography, useDrawnColors, VStack } from '@/design-system';
import { ImagePlaceholderContainer } from '@/ui/pictures/ImagePlaceholder';
import { illustrations } from '@/ui/pictures/illustrations';
import { YieldingIllustration } from '@/ui/pictures/YieldingIllustration';

interface UpdatePlaceholderProps extends ComponentProps<typeof ImagePlaceholderContainer> {
  title: string;
  subtitle: string;
  /**
   * Left out or empty, no version line is rendered and the heading stands alone.
   */
  version?: string;
}

/**
 * Created once outside the component, so that each render passes the same style object.
 */
const narrow = createTextStyle({ maxWidth: '80%' });

/** Says which version there is, and what it is good for. */
export function UpdatePlaceholder({ title, subtitle, version, ...containerProps }: UpdatePlaceholderProps) {
  const tokens = useDrawnColors();
  return (
    <ImagePlaceholderContainer {...containerProps}>
      <YieldingIllustration source={illustrations.update.available} />
      <VStack alignItems="center">
        <Typography variant="headlineSmall" role="heading" align="center">
          {title}
        </Typography>
        {version ? (
          <Typography align="center" style={{ color: tokens['md.sys.color.on-surface-variant'] }}>
            {version}
          </Typography>
        ) : null}
      </VStack>
      <Typography align="center" preventWrapSingleWord style={narrow}>
        {subtitle}
      </Typography>
    </ImagePlaceholderContainer>
  );
}
