import type { FilterCategory } from '@/catalogue/VendorEntry';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ChipSelection } from '@/design-system';

interface HomeListFilterViewProps {
  categories: readonly FilterCategory[];
  selected: readonly FilterCategory[];
  onSelect: (category: FilterCategory) => void;
}

/** Narrows the devices down to some categories. */
export function HomeListFilterView({ categories, selected, onSelect }: HomeListFilterViewProps) {
  const { t } = useTranslation();
  return (
    <ChipSelection<FilterCategory>
      selectable={categories.map((value) => ({ value, label: t(tk.devices_category[value]) }))}
      selected={selected}
      onSelect={onSelect}
      showsHorizontalScrollIndicator={false}
      style={{ paddingHorizontal: 16 }}
    />
  );
}
