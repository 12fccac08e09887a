/*
 * Draws the icon and label of one segment and takes no presses itself. It uses the same equal
 * share of the width as the touch areas, so each label stands over its own area. Colour and text
 * style follow from `enabled` and `active`.
 */
import { View } from 'react-native';
import { CompatIcon } from '../icons/CompatIcon';
import type { IconKind } from '../icons/IconKind';
import { useDrawnColors } from '../theme/drawnColors';
import type { ColorTokenKey } from '../tokens/TokenTable';
import { Typography } from '../typography/Typography';
import { HStack } from '../utilities/Stack';
import { equalShare } from './SegmentedControlTouchable';

export interface SegmentedControlOption<Value> {
  value: Value;
  label: string;
  icon?: IconKind;
}

export interface SegmentedControlElementProps {
  /**
   * The value isn't read here, so options with any type of value fit.
   */
  option: SegmentedControlOption<unknown>;
  enabled: boolean;
  active: boolean;
}

/**
 * Disabled comes first: a chosen segment then has the same colour as the others, and only its
 * `titleSmall` text sets it apart.
 */
const contentColor = (enabled: boolean, active: boolean): ColorTokenKey => {
  if (!enabled) return 'md.custom.color.on-surface.content.disabled';
  return active ? 'md.sys.color.on-primary-container' : 'md.sys.color.on-surface-variant';
};

/** What one segment says. */
export function SegmentedControlElement({
  option: { label, icon },
  enabled,
  active,
}: SegmentedControlElementProps) {
  const tokens = useDrawnColors();
  const color = tokens[contentColor(enabled, active)];
  return (
    <View style={equalShare}>
      <HStack alignItems="center" justifyContent="center" spacing={8} style={{ marginHorizontal: 28 }}>
        {icon ? <CompatIcon kind={icon} size={18} color={color} /> : null}
        <Typography variant={active ? 'titleSmall' : 'bodyMedium'} numberOfLines={1} style={{ color }}>
          {label}
        </Typography>
      </HStack>
    </View>
  );
}
SegmentedControlElement.displayName = 'SegmentedControlElement';
