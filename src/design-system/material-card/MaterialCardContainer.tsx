/*
 * Draws the surface of a card. The variant and the enabled state are turned into token names by
 * materialCardLook, and the theme gives the values for them. Presses and further props are left to
 * TouchableSurface.
 */
import { TouchableSurface, type TouchableSurfaceProps } from '../surfaces/TouchableSurface';
import { useTheme } from '../theme/ThemeContext';
import { type MaterialCardVariant, materialCardLook } from './materialCardLook';

export interface MaterialCardContainerProps extends TouchableSurfaceProps {
  variant?: MaterialCardVariant;
}

/**
 * For a card without `onPress`, which shouldn't answer a touch with a ripple.
 */
const noRipple = { rippleColor: 'transparent' };

export function MaterialCardContainer({
  variant = 'elevated',
  onPress,
  enabled = true,
  style,
  ...surfaceProps
}: MaterialCardContainerProps) {
  const { tokens, spacing } = useTheme();
  const { background, border, fixedElevation } = materialCardLook(variant, enabled);
  // The caller's `style` is last in the list and can change corners, padding or border. Without a
  // border token that entry is undefined, which React Native skips.
  return (
    <TouchableSurface
      backgroundColor={background ? tokens[background] : 'transparent'}
      stateColor={enabled && onPress ? tokens['md.sys.color.on-surface'] : undefined}
      fixedElevation={fixedElevation}
      enabled={enabled}
      onPress={onPress}
      style={[
        {
          borderRadius: tokens['md.sys.shape.corner.medium'],
          padding: spacing(2),
          opacity: enabled ? 1 : tokens['md.custom.disabled.content.opacity'],
        },
        border && { borderWidth: 1, borderColor: tokens[border] },
        style,
      ]}
      {...(!onPress && noRipple)}
      {...surfaceProps}
    />
  );
}
MaterialCardContainer.displayName = 'MaterialCardContainer';
