/*
 * Shows a picture, a title, a subtitle and further children, with one variant for failures and one
 * for successes. Both variants preset the title's colour, the success one also the picture, and
 * hand everything else to ImagePlaceholderWithSubtitle. There the subtitle is split into running
 * text and bullet points.
 */
import type { ComponentProps, ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import {
  createTextStyle,
  HStack,
  NewsTitle,
  shrinking,
  Typography,
  useDrawnColors,
  VStack,
} from '@/design-system';
import type { ImageProps } from '../pictures/Image';
import { ImagePlaceholderContainer } from '../pictures/ImagePlaceholder';
import { illustrations } from '../pictures/illustrations';
import { YieldingIllustration } from '../pictures/YieldingIllustration';
import { AnimatedSuccessImage } from '../progress/AnimatedSuccessImage';

export interface ImagePlaceholderWithSubtitleProps extends ComponentProps<typeof ImagePlaceholderContainer> {
  title?: string;
  subtitle?: string;
  illustration?: ImageProps['source'];
  titleStyle?: StyleProp<TextStyle>;
  /** Takes the place of the illustration. */
  picture?: ReactNode;
}

/**
 * Shared by the title and the subtitle, so that both keep to the same width.
 */
const narrow = createTextStyle({ maxWidth: '80%' });

/** A picture, what it says, what that means, and what else belongs to it. */
export function ImagePlaceholderWithSubtitle({
  title,
  subtitle,
  illustration = illustrations.error.robot,
  picture = <YieldingIllustration source={illustration} />,
  titleStyle,
  children,
  ...containerProps
}: ImagePlaceholderWithSubtitleProps) {
  // An empty title or subtitle is left out like a missing one. `illustration` only feeds the
  // default picture, so it has no effect once `picture` is given.
  return (
    <ImagePlaceholderContainer {...containerProps}>
      {picture}
      {title ? <NewsTitle title={title} info={subtitle} style={[narrow, titleStyle]} /> : null}
      {subtitle ? <Subtitle text={subtitle} /> : null}
      {children}
    </ImagePlaceholderContainer>
  );
}

const POINT = '- ';

/** Lines that begin with a dash are points to go through, one below the other. */
function Subtitle({ text }: { text: string }) {
  const color = useDrawnColors()['md.sys.color.on-background'];
  const lines = text.split('\n');
  // "Try this:\n- Restart\n- Wait" gives the intro "Try this:" and two points. A plain line that
  // follows the points still ends up above them, as the intro is drawn first. The points serve as
  // React keys below, so those of one text must differ.
  const points = lines.filter((line) => line.startsWith(POINT));
  const intro = lines.filter((line) => !line.startsWith(POINT)).join('\n');
  return (
    <VStack alignItems="center" spacing={12} style={narrow}>
      {intro ? (
        <Typography align="center" preventWrapSingleWord style={{ color }}>
          {intro}
        </Typography>
      ) : null}
      {points.length > 0 ? (
        <VStack spacing={8}>
          {points.map((point) => (
            <HStack key={point} spacing={8}>
              <Typography style={{ color }}>•</Typography>
              <Typography style={[shrinking, { color }]}>{point.slice(POINT.length)}</Typography>
            </HStack>
          ))}
        </VStack>
      ) : null}
    </VStack>
  );
}

/** Says what went wrong. */
export function ErrorPlaceholder(props: ImagePlaceholderWithSubtitleProps) {
  const tokens = useDrawnColors();
  // The props come last, so a caller's own `titleStyle` replaces the error colour instead of
  // adding to it.
  return <ImagePlaceholderWithSubtitle titleStyle={{ color: tokens['md.sys.color.error'] }} {...props} />;
}

/** Says what went well. */
export function SuccessPlaceholder({
  illustration,
  ...placeholderProps
}: Omit<ImagePlaceholderWithSubtitleProps, 'picture' | 'titleStyle'>) {
  // Without an illustration the animated picture is passed on, as the base component would
  // otherwise fall back to its error robot.
  const tokens = useDrawnColors();
  return (
    <ImagePlaceholderWithSubtitle
      titleStyle={{ color: tokens['md.sys.color.secondary'] }}
      picture={illustration ? <YieldingIllustration source={illustration} /> : <AnimatedSuccessImage />}
      {...placeholderProps}
    />
  );
}
