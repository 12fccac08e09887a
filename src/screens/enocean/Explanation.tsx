import { Typography, useTheme, VStack } from '@/design-system';

/** Tells what a page is about, above its choices. */
export function Explanation({ children }: { children: string }) {
  const { spacing } = useTheme();
  return (
    <VStack paddingHorizontal={spacing(3)} paddingTop={spacing(1)} paddingBottom={spacing(2)}>
      <Typography textColor="secondary">{children}</Typography>
    </VStack>
  );
}
