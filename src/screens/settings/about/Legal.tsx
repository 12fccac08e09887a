import type { ComponentProps } from 'react';
import { MarkdownView, Typography, VStack } from '@/design-system';
import type { LegalDocument } from './LegalDocument';

interface LegalProps extends ComponentProps<typeof VStack> {
  legals: LegalDocument;
}

export const Legal = ({ legals: { title, updated, info, markdown }, ...stackProps }: LegalProps) => (
  <VStack spacing={8} {...stackProps}>
    <Typography variant="titleMedium">{title}</Typography>
    <Typography variant="bodyMedium" textColor="secondary">
      {updated}
    </Typography>
    <Typography variant="bodyMedium" textColor="secondary">
      {info}
    </Typography>
    <MarkdownView markdown={markdown} />
  </VStack>
);
