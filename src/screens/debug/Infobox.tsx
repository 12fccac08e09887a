/*
 * Small boxes that set a value off from its surroundings, for text that is given as children, for
 * plain values and for values that may be absent.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createViewStyle, Typography, useTheme } from '@/design-system';

const shape = createViewStyle({
  paddingHorizontal: 8,
  paddingVertical: 4,
  borderRadius: 8,
  flexShrink: 1,
  maxWidth: '100%',
});

/** Lets a value stand out from its name. */
export function ValueBox({ children }: { children: ReactNode }) {
  const { tokens } = useTheme();
  return (
    <View style={[shape, { backgroundColor: tokens['md.custom.color.surface.elevation3'] }]}>{children}</View>
  );
}

/**
 * React renders nothing for a bare boolean, so the value is made a string first: false reads
 * "false".
 */
export const Infobox = ({ value }: { value: string | number | boolean }) => (
  <ValueBox>
    <Typography variant="bodyMedium" selectable>
      {String(value)}
    </Typography>
  </ValueBox>
);

interface OptionalInfoboxProps {
  value?: string | number | boolean;
  fallback?: () => string;
}

/**
 * Only null and undefined lead to the fallback; 0, false and an empty string are shown as they
 * are.
 */
export const OptionalInfobox = ({ value, fallback = () => 'Unknown' }: OptionalInfoboxProps) => (
  <Infobox value={value ?? fallback()} />
);
