/*
 * Draws a list row with a label and a forward arrow, and picks its background by whether anything
 * is left to do.
 */
import type { ComponentProps } from 'react';
import { CompatIcon, type ListItem, MaterialListItem, useTheme } from '@/design-system';

interface DashboardSummaryButtonProps extends Omit<ComponentProps<typeof ListItem>, 'primary'> {
  label: string;
  /** Makes it stand out: nothing else is left to do. */
  isDone: boolean;
}

export function DashboardSummaryButton({ label, isDone, style, ...rowProps }: DashboardSummaryButtonProps) {
  const { tokens } = useTheme();
  const color = tokens['md.sys.color.on-secondary-container'];
  const look = {
    borderRadius: tokens['md.sys.shape.corner.small'],
    backgroundColor:
      tokens[isDone ? 'md.sys.color.secondary-container' : 'md.custom.color.surface.elevation3'],
  };
  // The caller's style comes after look and can override its corners and background. rowProps are
  // spread last, so a rightDetail passed in replaces the arrow.
  return (
    <MaterialListItem
      primary={label}
      primaryProps={{ style: { color } }}
      rightDetail={<CompatIcon kind="ui/arrowForward" color={color} />}
      style={[look, style]}
      {...rowProps}
    />
  );
}
