/*
 * Draws a time, already formatted as text, in a rounded chip.
 */
import { View } from 'react-native';
import { createViewStyle, Typography, useTheme } from '@/design-system';

/**
 * The minimum width keeps short times from making narrower chips, while longer ones can still
 * grow.
 */
const chip = createViewStyle({ minWidth: 70, borderRadius: 6, paddingVertical: 6, paddingHorizontal: 8 });

/** A time in a row, as iPhones show it. */
export const ScheduleTime = ({ time }: { time: string }) => (
  <View style={[chip, { backgroundColor: useTheme().tokens['md.custom.color.surface.elevation5'] }]}>
    <Typography align="center" numberOfLines={1}>
      {time}
    </Typography>
  </View>
);
