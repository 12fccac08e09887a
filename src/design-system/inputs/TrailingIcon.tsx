/*
 * Draws one icon with a padding of 12 at its left and right. `color` is handed to the icon as
 * given, undefined included.
 */
import { View } from 'react-native';
import { CompatIcon } from '../icons/CompatIcon';
import type { IconKind } from '../icons/IconKind';
import { createViewStyle } from '../utilities/createStyle';

export interface TrailingIconProps {
  icon: IconKind;
  color?: string;
}

const place = createViewStyle({ paddingHorizontal: 12 });

/** The icon at the end of an input. */
export function TrailingIcon({ icon, color }: TrailingIconProps) {
  return (
    <View style={place}>
      <CompatIcon kind={icon} color={color} />
    </View>
  );
}
