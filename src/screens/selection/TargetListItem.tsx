import type { ComponentProps } from 'react';
import { SectionCell, SectionChevron } from '@/ui/lists/settingsSections';

/** One kind of target, and the way to its choices. */
export const TargetListItem = ({ disabled = false, ...cellProps }: ComponentProps<typeof SectionCell>) => (
  <SectionCell disabled={disabled} rightDetail={disabled ? undefined : <SectionChevron />} {...cellProps} />
);
