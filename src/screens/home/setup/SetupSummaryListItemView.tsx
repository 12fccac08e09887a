import { View } from 'react-native';
import { CompatIcon, HStack, MaterialListItem, Typography, useDrawnColors, useToggle } from '@/design-system';
import { categoryColors, type SetupUIController } from '@/devices/store/SetupUIController';
import { useCustomTokens } from '@/ui/color/useCustomTokens';

type CategorySection = SetupUIController['sectionDataList'][number];

interface SetupSummaryListItemViewProps {
  item: CategorySection;
  /** Its place, which gives it its colour. */
  index: number;
}

/** As wide as a colour circle and as an arrow. */
const CELL = 24;

/** A category with the number of its devices, and on a press how many there are of each kind. */
export function SetupSummaryListItemView({ item, index }: SetupSummaryListItemViewProps) {
  const tokens = useDrawnColors();
  const colors = useCustomTokens();
  const [isOpen, toggle] = useToggle(false);
  const count = item.data.reduce((sum, { data }) => sum + data.length, 0);
  if (count === 0) return null;
  const color = categoryColors[index];
  const circle = { width: CELL, height: CELL, borderRadius: CELL, backgroundColor: color && colors[color] };
  return (
    <>
      <MaterialListItem
        primary={item.title}
        leftDetail={<View style={circle} />}
        rightDetail={
          <>
            {isOpen ? null : <Typography variant="bodyLarge">{String(count)}</Typography>}
            <CompatIcon
              kind={isOpen ? 'ui/arrowCollapse' : 'ui/arrowExpand'}
              color={tokens['md.sys.color.on-surface-variant']}
            />
          </>
        }
        aria-expanded={isOpen}
        onPress={toggle}
      />
      {isOpen ? <SubcategoriesView subcategories={item.data} /> : null}
    </>
  );
}

const SubcategoriesView = ({ subcategories }: { subcategories: CategorySection['data'] }) =>
  subcategories.map(({ title, data }) => (
    <MaterialListItem
      key={title}
      enabled={false}
      primary={title}
      primaryProps={{ textColor: 'secondary' }}
      leftDetail={<View style={{ width: CELL }} />}
      rightDetail={
        <HStack spacing={8}>
          <Typography variant="bodyLarge">{String(data.length)}</Typography>
          <View style={{ width: CELL }} />
        </HStack>
      }
    />
  ));
