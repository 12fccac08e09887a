/*
 * Draws the tile of a plugged-in device: a surface with centred content, a layer for the
 * interaction state, a border when selected and a button to remove it. Elevation and state arrive
 * as shared values that the owner changes, so pressing and dragging need no render here. Selection
 * is a plain prop, and a change of it mounts or unmounts the button.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, FadeIn, type SharedValue } from 'react-native-reanimated';
import { useTranslation } from '@/core/translation/translations';
import {
  animationDurations,
  CompatIcon,
  createViewStyle,
  type InteractionState,
  StateLayer,
  Surface,
  Touchable,
  useDrawnColors,
  useTheme,
} from '@/design-system';
import { tk } from '@/i18n/tk';
import { SlotLabel } from './Slot';
import { useTileColor } from './useTileColor';

interface SlotActiveProps {
  /** The level, 0 to 5. */
  elevation: SharedValue<number>;
  stateValue: SharedValue<InteractionState>;
  selected?: boolean;
  /**
   * Spans the covered ports and the gaps between them: 166 for three ports of 50 with gaps of 8.
   */
  width: number;
  height: number;
  label?: string;
  onCancel: () => void;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const centred = createViewStyle({ alignItems: 'center', justifyContent: 'center' });

/** What is plugged into one port or several: a tile that lies over them. */
export function SlotActive({
  elevation,
  stateValue,
  selected = false,
  width,
  height,
  label,
  onCancel,
  children,
  style,
}: SlotActiveProps) {
  const { tokens } = useTheme();
  const color = useDrawnColors()['md.sys.color.primary'];
  const corners = { borderRadius: tokens['md.sys.shape.corner.small'] };
  // The state layer and the border follow the children, so they lie over the icon. The remove
  // button is a sibling of the surface, as it reaches beyond the tile's corner.
  return (
    <View style={style}>
      <Surface
        disableShadow
        disableTint
        backgroundColor={useTileColor()}
        elevation={elevation}
        style={[centred, corners, { width, height }]}
      >
        {children}
        <StateLayer stateColor={color} state={stateValue} />
        <View
          pointerEvents="none"
          style={[StyleSheet.absoluteFill, corners, { borderWidth: selected ? 2 : 0, borderColor: color }]}
        />
      </Surface>
      {selected ? <SlotCancelButton onPress={onCancel} /> : null}
      {label === undefined ? null : <SlotLabel label={label} isHighlighted={selected} />}
    </View>
  );
}

/**
 * The touch area is twice as wide as the visible badge, which is centred in it.
 */
const TARGET = 48;
const BADGE = 24;
const fadeIn = FadeIn.duration(animationDurations.short1).easing(Easing.linear);

/** Unplugs what the tile stands for. */
export function SlotCancelButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { tokens } = useTheme();
  // The fade plays when the button mounts. There is no exiting animation, so it disappears at once
  // when the selection ends.
  return (
    <Animated.View entering={fadeIn} style={styles.corner}>
      <Touchable
        onPress={onPress}
        rippleRadius={BADGE / 2}
        underlayColor="transparent"
        role="button"
        aria-label={t(tk.common.delete)}
        style={[centred, styles.target]}
      >
        <View style={[centred, styles.badge, { backgroundColor: tokens['md.sys.color.primary'] }]}>
          <CompatIcon kind="ui/cancel" size={BADGE} color={tokens['md.sys.color.on-primary']} />
        </View>
      </Touchable>
    </Animated.View>
  );
}

/**
 * The target reaches 19 points past the corner and the badge is inset by 12, so 7 points of the
 * badge stick out.
 */
const styles = StyleSheet.create({
  corner: { position: 'absolute', top: -19, right: -19 },
  target: { width: TARGET, height: TARGET },
  badge: { width: BADGE, height: BADGE, borderRadius: BADGE / 2 },
});
