/*
 * Places a pressable surface in the bottom right corner and fills it with an icon or a running
 * indicator and a label. The size picks measures and corners, the variant picks colours, and a
 * colour from the caller goes into that choice. Props that it doesn't use itself go on to the
 * surface after its own. Hiding the label is left to FabLabel, which follows the shared value
 * without a render here.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { CompatIcon } from '../icons/CompatIcon';
import type { IconKind } from '../icons/IconKind';
import type { StateElevations } from '../surfaces/stateElevations';
import { TouchableSurface, type TouchableSurfaceProps } from '../surfaces/TouchableSurface';
import { useTheme } from '../theme/ThemeContext';
import { selectAndroidOrIOS } from '../utilities/platform';
import { HStack } from '../utilities/Stack';
import { withinParent } from '../utilities/shrinking';
import { FabLabel } from './FabLabel';
import {
  containerColorForProp,
  contentColorForProp,
  type FabSize,
  type FabVariant,
  fabSizes,
} from './fabLook';

export interface ButtonFabProps extends Omit<TouchableSurfaceProps, 'children'> {
  size?: FabSize;
  variant?: FabVariant;
  color?: string;
  iconColor?: string;
  icon?: IconKind;
  /**
   * Also names the button for screen readers; one with an icon alone needs an aria-label from the
   * caller.
   */
  label?: string;
  /** Makes room left and right of a label. */
  extended?: boolean;
  /** Shows a running indicator in place of the icon, and takes no press. */
  loading?: boolean;
  /** Lets `collapsed` hide and show the label. */
  animated?: boolean;
  /**
   * Counts only together with animated; without that the label stays visible. With animated but no
   * value here the label stays hidden.
   */
  collapsed?: SharedValue<boolean>;
  /** Of the box that places the button. */
  containerStyle?: StyleProp<ViewStyle>;
}

const stateElevations: StateElevations = { 0: 3, 1: 3, 2: 4, 3: 3, 4: 4, 5: 3 };

/** The main action of a screen, floating in the bottom right corner above the content. */
export function ButtonFab({
  size = 'default',
  variant = 'surface',
  color,
  iconColor,
  icon,
  label,
  extended = false,
  loading = false,
  animated = false,
  collapsed,
  containerStyle,
  onPress,
  ...surfaceProps
}: ButtonFabProps) {
  const theme = useTheme();
  // The corner is the name of a theme token, looked up below for the radius.
  const { container, margin, icon: iconSize, corner } = fabSizes[size];
  // One colour for the icon, the indicator, the label and the surface's states.
  const contentColor = contentColorForProp(variant, theme, iconColor);
  // The indicator counts even without an icon, as the label keeps a gap of 14 to whatever stands
  // before it.
  const hasLeading = loading || Boolean(icon);
  // The placing box spans the width between the margins, so that a long label shrinks instead of
  // leaving the screen. With box-none it takes no touches itself, and those beside the button
  // reach the content.
  return (
    <View
      pointerEvents="box-none"
      style={[styles.place, { left: margin, right: margin, bottom: margin }, containerStyle]}
    >
      <TouchableSurface
        stateElevations={stateElevations}
        backgroundColor={containerColorForProp(variant, theme, color)}
        disableTint={variant !== 'surface'}
        stateColor={contentColor}
        style={[
          styles.surface,
          withinParent,
          { minHeight: container, minWidth: container, borderRadius: theme.tokens[corner] },
        ]}
        onPress={onPress}
        enabled={!loading}
        aria-busy={loading}
        aria-label={label}
        {...surfaceProps}
      >
        <HStack
          alignItems="center"
          justifyContent="center"
          paddingHorizontal={extended ? 16 : undefined}
          style={withinParent}
        >
          {loading ? (
            <View style={{ minWidth: iconSize, alignItems: 'center' }}>
              <ActivityIndicator
                aria-hidden
                color={contentColor}
                size={selectAndroidOrIOS(iconSize, size === 'large' ? 'large' : 'small')}
              />
            </View>
          ) : icon ? (
            <CompatIcon kind={icon} size={iconSize} color={contentColor} />
          ) : null}
          {label ? (
            <FabLabel
              label={label}
              color={contentColor}
              hasLeading={hasLeading}
              collapsed={animated ? (collapsed ?? 'always') : undefined}
            />
          ) : null}
        </HStack>
      </TouchableSurface>
    </View>
  );
}
ButtonFab.displayName = 'ButtonFab';

const styles = StyleSheet.create({
  place: { position: 'absolute', alignItems: 'flex-end' },
  surface: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
