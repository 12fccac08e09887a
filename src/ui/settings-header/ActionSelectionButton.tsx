/*
 * Stacks an icon and a label of at most two lines inside one touchable area. The caller brings the
 * finished icon, so `variant` colours the label alone. Props that aren't named here go to the
 * touchable, after its own.
 */
import type { ReactNode } from 'react';
import {
  createViewStyle,
  Touchable,
  type TouchableProps,
  Typography,
  useDrawnColors,
  VStack,
} from '@/design-system';

export interface ActionSelectionButtonProps extends Omit<TouchableProps, 'children'> {
  icon: ReactNode;
  /**
   * Keeps the same `testID` target as the icon: the ID sits on the column inside the touchable,
   * not on the touchable.
   */
  label: string;
  /**
   * 'warning' gives the label the error colour; 'primary' lays the primary token over the text
   * colour through `style`.
   */
  variant?: 'default' | 'primary' | 'warning';
  disabled?: boolean;
}

const room = createViewStyle({ minWidth: 80, overflow: 'hidden' });

/** An icon over its name, one of a row of things to do. */
export function ActionSelectionButton({
  icon,
  label,
  variant = 'default',
  disabled = false,
  testID,
  ...touchableProps
}: ActionSelectionButtonProps) {
  const tokens = useDrawnColors();
  return (
    <Touchable
      enabled={!disabled}
      underlayColor={tokens['md.sys.color.on-surface']}
      activeOpacity={tokens['md.sys.state.pressed.state-layer-opacity']}
      style={[
        room,
        {
          borderRadius: tokens['md.sys.shape.corner.small'],
          opacity: disabled ? tokens['md.custom.disabled.content.opacity'] : 1,
        },
      ]}
      {...touchableProps}
    >
      <VStack testID={testID} alignItems="center" spacing={8} padding={8}>
        {icon}
        <Typography
          variant="labelLarge"
          align="center"
          numberOfLines={2}
          textColor={variant === 'warning' ? 'error' : 'primary'}
          style={variant === 'primary' && { color: tokens['md.sys.color.primary'] }}
        >
          {label}
        </Typography>
      </VStack>
    </Touchable>
  );
}
