/*
 * Draws a rounded box around its children, with an optional title below. The caller's style comes
 * last, so it can replace the size and colours of the box. The other view props go to the box and
 * not to the stack around it.
 */
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { createViewStyle, selectAndroidOrIOS, Typography, useTheme, VStack } from '@/design-system';

export interface ControlLabelProps extends ViewProps {
  /**
   * An empty text is left out like a missing one.
   */
  title?: string;
  children?: ReactNode;
}

const box = createViewStyle({
  minHeight: 36,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: 8,
  paddingVertical: selectAndroidOrIOS(0, 8),
});

/** The box in which a control says its value. */
export function ControlLabel({ title, style, children, ...viewProps }: ControlLabelProps) {
  const { tokens } = useTheme();
  return (
    <VStack spacing={8} alignItems="center">
      <View
        style={[
          box,
          {
            backgroundColor: tokens['md.custom.color.surface.elevation3'],
            borderRadius: tokens['md.sys.shape.corner.small'],
          },
          style,
        ]}
        {...viewProps}
      >
        {children}
      </View>
      {title ? <Typography variant="labelLarge">{title}</Typography> : null}
    </VStack>
  );
}
