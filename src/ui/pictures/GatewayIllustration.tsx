/*
 * Shows a gateway's progress as an animation, alone or with a title and further content after it.
 * The state picks the animation's name from a table, and the player gets it together with whether
 * the page has focus, so leaving the page halts the picture and coming back lets it go on.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { useTheme } from '@/design-system';
import { AnimationPlayer } from './animations/AnimationPlayer';
import type { GatewayAnimation } from './animations/artboards';
import { ImagePlaceholderContainer, ImagePlaceholderTitle } from './ImagePlaceholder';
import { yielding } from './yielding';

/** How far a gateway has got on its way to the internet. */
const animations = {
  off: 'Off',
  on: 'Powered',
  provisioning: 'BLE Connecting',
  provisioned: 'BLE Connected',
  disconnected: 'Internet Connecting',
  connected: 'Internet Connected',
} as const satisfies Record<string, GatewayAnimation>;

interface GatewayIllustrationProps {
  /**
   * A new state needs an entry in `animations`, whose value the compiler checks against
   * `GatewayAnimation`.
   */
  state: keyof typeof animations;
}

/** Plays while its page is in front. */
export function GatewayIllustration({ state }: GatewayIllustrationProps) {
  const { spacing } = useTheme();
  return (
    <AnimationPlayer
      resource="wakeup"
      artboard="Gateway"
      animation={animations[state]}
      playing={useIsFocused()}
      style={[yielding, { marginTop: spacing(2) }]}
    />
  );
}

interface GatewayTitledIllustrationProps
  extends GatewayIllustrationProps,
    ComponentProps<typeof ImagePlaceholderContainer> {
  title: string;
}

/**
 * The remaining props go to the container, so a caller may change its padding or spacing.
 */
export const GatewayTitledIllustration = ({
  state,
  title,
  children,
  ...containerProps
}: GatewayTitledIllustrationProps) => (
  <ImagePlaceholderContainer {...containerProps}>
    <GatewayIllustration state={state} />
    <ImagePlaceholderTitle>{title}</ImagePlaceholderTitle>
    {children}
  </ImagePlaceholderContainer>
);
