import type { ComponentProps } from 'react';
import { SectionCell, SectionChevron, SectionIcon } from '@/ui/lists/settingsSections';
import type { HelpEntry } from './HelpEntry';
import { useOpenHelp } from './useOpenHelp';

interface HelpListItemViewControllerProps
  extends Omit<ComponentProps<typeof SectionCell>, 'primary' | 'leftDetail' | 'onPress'> {
  item: HelpEntry;
}

/** A row that opens a page of the manual. */
export function HelpListItemViewController({ item, ...cellProps }: HelpListItemViewControllerProps) {
  const openHelp = useOpenHelp();
  return (
    <SectionCell
      primary={item.title}
      leftDetail={<SectionIcon kind={item.icon} />}
      rightDetail={<SectionChevron />}
      testID={item.testID}
      onPress={() => openHelp(item)}
      {...cellProps}
    />
  );
}
