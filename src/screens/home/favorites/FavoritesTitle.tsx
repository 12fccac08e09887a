import { CompatIcon, ListHeader, useDrawnColors } from '@/design-system';
import { ListHeaderTouchable } from '@/ui/lists/ListAccordion';

interface FavoritesTitleProps {
  title: string;
  isCollapsible: boolean;
  isOpen: boolean;
  onPress: () => void;
}

/** A title that opens and closes what stands below it. */
export function FavoritesTitle({ title, isCollapsible, isOpen, onPress }: FavoritesTitleProps) {
  const tokens = useDrawnColors();
  if (!isCollapsible) return <ListHeader>{title}</ListHeader>;
  return (
    <ListHeaderTouchable
      onPress={onPress}
      aria-expanded={isOpen}
      rightDetailIcon={
        <CompatIcon
          kind={isOpen ? 'ui/arrowUp' : 'ui/arrowDown'}
          color={tokens['md.sys.color.on-surface-variant']}
        />
      }
    >
      {title}
    </ListHeaderTouchable>
  );
}
