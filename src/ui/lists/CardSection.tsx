import type { ReactNode } from 'react';
import { MaterialListContainer, selectAndroidOrIOS, TableViewHeader, VStack } from '@/design-system';
import { inCapitals } from '@/platform/writing';

interface CardSectionProps {
  title: string;
  children: ReactNode;
}

/** Cards under a title like that of settings, beside which they stand. */
export const CardSection = selectAndroidOrIOS(
  MaterialListContainer,
  ({ title, children }: CardSectionProps) => (
    <VStack paddingTop={16}>
      <TableViewHeader style={{ paddingHorizontal: 16 }}>{inCapitals(title)}</TableViewHeader>
      {children}
    </VStack>
  ),
);
