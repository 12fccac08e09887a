/*
 * Draws a small headline in the secondary text colour, with the caller's style laid over its
 * reduced font size.
 */
import type { ComponentProps } from 'react';
import { createTextStyle, Typography } from '@/design-system';

const smaller = createTextStyle({ fontSize: 18, lineHeight: 24 });

export const HeaderXSmall = ({ style, ...textProps }: ComponentProps<typeof Typography>) => (
  <Typography variant="headlineSmall" textColor="secondary" style={[smaller, style]} {...textProps} />
);
