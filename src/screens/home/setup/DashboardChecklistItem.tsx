import { ListItemIcon, MaterialListItem, useDrawnColors } from '@/design-system';
import type { ChecklistEntry } from './useChecklist';

export function DashboardChecklistItem({ title, subtitle, done, icon, onPress }: ChecklistEntry) {
  const tokens = useDrawnColors();
  return (
    <MaterialListItem
      primary={title}
      secondary={subtitle}
      enabled={!done}
      primaryProps={done ? { textColor: 'secondary' } : undefined}
      leftDetail={
        done ? (
          <ListItemIcon kind="ui/done" color={tokens['md.sys.color.secondary']} />
        ) : (
          <ListItemIcon kind={icon} />
        )
      }
      onPress={onPress}
    />
  );
}
