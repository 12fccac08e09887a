/*
 * Draws a pressable label, optionally with an icon, in one of the colour variants. `disabled` and
 * `loading` are merged into one inactive flag, which picks the colours from buttonColors and
 * switches the surface off. The content row is built first, then placed in a TouchableSurface,
 * with a TouchableFace between them only when `onPressWithoutHold` is given. While loading, the
 * indicator replaces icon and label, so the label text moves to `aria-label` to keep the button's
 * name.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { CompatIcon } from '../icons/CompatIcon';
import type { IconKind } from '../icons/IconKind';
import { TouchableSurface, type TouchableSurfaceProps } from '../surfaces/TouchableSurface';
import { useTheme } from '../theme/ThemeContext';
import { TouchableFace } from '../touchables/TouchableFace';
import { Typography } from '../typography/Typography';
import { createTextStyle, createViewStyle } from '../utilities/createStyle';
import { selectAndroidOrIOS } from '../utilities/platform';
import { HStack } from '../utilities/Stack';
import { type ButtonVariant, buttonColors } from './buttonColors';

/**
 * `disabled` of the surface is left out because Button declares its own and joins it with
 * `loading` into the surface's `enabled`.
 */
export interface ButtonProps extends Omit<TouchableSurfaceProps, 'disabled'> {
  /** The label. */
  children?: string;
  variant?: ButtonVariant;
  disabled?: boolean;
  /** Shows a running indicator in place of icon and label, and takes no press. */
  loading?: boolean;
  /** Keeps an "elevated" button flat. */
  disableElevation?: boolean;
  textStyle?: StyleProp<TextStyle>;
  /** As wide as its container. */
  flex?: boolean;
  icon?: IconKind;
  /** What screen readers do with a button that has to be held down, which they can't. */
  onPressWithoutHold?: () => void;
  /** How far the label grows with the texts of the phone. */
  maxFontSizeMultiplier?: number;
}

/**
 * With 40, `reach` comes to (48 - 40) / 2 = 4 above and below, so a button of minimum height takes
 * presses over 48.
 */
const HEIGHT = 40;
/** Fingers need more room than the eye. */
const reach = (48 - HEIGHT) / 2;

/**
 * A minimum instead of a fixed height lets the button grow with an enlarged or wrapped label, and
 * the maximum width keeps a long label within the parent.
 */
const shape = createViewStyle({
  minHeight: HEIGHT,
  maxWidth: '100%',
  borderRadius: selectAndroidOrIOS(20, 14),
  justifyContent: 'center',
  paddingVertical: 4,
});
const labelStyle = createTextStyle(
  selectAndroidOrIOS({ paddingBottom: 1, textAlignVertical: 'center' } as const, {}),
);

export function Button({
  children,
  variant = 'text',
  disabled = false,
  loading = false,
  disableElevation = false,
  textStyle,
  flex = false,
  icon,
  onPressWithoutHold,
  maxFontSizeMultiplier,
  style,
  ...surfaceProps
}: ButtonProps) {
  const theme = useTheme();
  const inactive = disabled || loading;
  // Flattened because `textStyle` may be a nested array. Its colour is handed over so that the
  // icon and press feedback of an enabled "text" button match the label.
  const colors = buttonColors(theme, variant, inactive, StyleSheet.flatten(textStyle)?.color);
  const content = (
    <HStack alignItems="center" justifyContent="center" spacing={theme.spacing(1)}>
      {loading ? (
        <ActivityIndicator aria-hidden size="small" color={colors.content} />
      ) : (
        <>
          {icon ? <CompatIcon kind={icon} size={18} color={colors.content} /> : null}
          <Typography
            variant="labelLarge"
            maxFontSizeMultiplier={maxFontSizeMultiplier}
            align="center"
            style={[{ color: colors.content }, labelStyle, textStyle]}
          >
            {children}
          </Typography>
        </>
      )}
    </HStack>
  );
  // The remaining props are spread last, so a caller's prop replaces one of the same name set
  // here. `style` is taken out beforehand and appended to the array, so it overrides single values
  // and leaves the rest of the shape in place.
  return (
    <TouchableSurface
      backgroundColor={colors.container}
      stateColor={colors.content}
      enabled={!inactive}
      hitSlop={{ top: reach, bottom: reach }}
      aria-busy={loading}
      aria-label={loading ? children : undefined}
      fixedElevation={variant === 'elevated' && !disableElevation ? undefined : 0}
      style={[
        shape,
        { width: flex ? '100%' : 'auto' },
        colors.border !== undefined && { borderWidth: 1, borderColor: colors.border },
        horizontalPadding(variant, Boolean(icon)),
        style,
      ]}
      {...surfaceProps}
    >
      {onPressWithoutHold ? (
        <TouchableFace enabled={!inactive} onPress={onPressWithoutHold}>
          {content}
        </TouchableFace>
      ) : (
        content
      )}
    </TouchableSurface>
  );
}
Button.displayName = 'Button';

/**
 * Gives the icon's side less room than a bare label would get in contained variants: "filled" has
 * 16 and 24 with an icon, 24 and 24 without. Text variants have 12 and 16 with an icon, 12 and 12
 * without. The flag follows the `icon` prop and not `loading`, so the padding stays put while the
 * indicator runs.
 */
function horizontalPadding(variant: ButtonVariant, withIcon: boolean) {
  const isText = variant === 'text' || variant === 'text-inverse';
  return isText
    ? { paddingLeft: 12, paddingRight: withIcon ? 16 : 12 }
    : { paddingLeft: withIcon ? 16 : 24, paddingRight: 24 };
}
