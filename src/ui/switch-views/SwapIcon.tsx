import { CompatIcon, useDrawnColors, useTheme } from '@/design-system';

/** Tells that a press on the row chooses something else. */
export function SwapIcon() {
  const { spacing } = useTheme();
  const tokens = useDrawnColors();
  return (
    <CompatIcon
      kind="ui/swapVertical"
      color={tokens['md.sys.color.on-surface-variant']}
      style={{ marginRight: spacing(2) }}
    />
  );
}
