import type { ReactNode } from 'react';
import { useTheme } from '../theme/ThemeContext';
import { createViewStyle } from '../utilities/createStyle';
import { HStack } from '../utilities/Stack';

const wrapping = createViewStyle({ marginTop: 8, flexWrap: 'wrap' });

/** The row of buttons at the end of a dialog. Long ones stand below each other. */
export function DialogActions({ children }: { children?: ReactNode }) {
  const { spacing } = useTheme();
  return (
    <HStack spacing={spacing(1)} paddingHorizontal={24} justifyContent="flex-end" style={wrapping}>
      {children}
    </HStack>
  );
}
DialogActions.displayName = 'DialogActions';
