import { useTheme } from '@/design-system';

/** What can be plugged in stands out from the page, as the cells of settings do on iPhones. */
export function useTileColor(): string {
  const { tokens, dark } = useTheme();
  return tokens[dark ? 'md.custom.color.surface.elevation5' : 'md.ref.palette.neutral100'];
}
