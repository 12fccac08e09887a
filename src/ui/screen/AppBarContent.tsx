import type { ReactNode } from 'react';
import { HStack, useTheme } from '@/design-system';
import { AppBarTitleExtended, type AppBarTitleExtendedProps } from './AppBarTitleExtended';

/** The content of a tall app bar: what the page is about, with its icon. */
export function AppBarContent({ icon, ...titleProps }: AppBarTitleExtendedProps & { icon?: ReactNode }) {
  const { spacing } = useTheme();
  return (
    <HStack spacing={spacing(2)} alignItems="center">
      {icon}
      <AppBarTitleExtended {...titleProps} />
    </HStack>
  );
}
