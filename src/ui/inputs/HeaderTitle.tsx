/*
 * Draws a page title in title case and, on Android, keeps it below the safe area at the top.
 */
import type { ComponentProps } from 'react';
import { titleCase } from '@/core/stdlib/string';
import { isAndroid, Typography, useTheme } from '@/design-system';
import { LayoutContainer } from '../layout/LayoutContainer';

interface HeaderTitleProps extends Omit<ComponentProps<typeof Typography>, 'children'> {
  children: string;
}

/** The title of a page, every word with a capital. */
export function HeaderTitle({ children, style, ...textProps }: HeaderTitleProps) {
  const { tokens } = useTheme();
  const { top } = LayoutContainer.hooks.useSafeAreaInsets();
  // The colour and the Android margin come after the caller's style and win over it; other text
  // props, such as variant, can be overridden.
  return (
    <Typography
      variant="titleLarge"
      style={[style, { color: tokens['md.sys.color.on-surface'] }, isAndroid && { marginTop: top }]}
      {...textProps}
    >
      {titleCase(children)}
    </Typography>
  );
}
