/*
 * Gives a list row very round corners, and a circle icon a size equal to the row's height.
 */
import { useTheme, withDefaultProps } from '@/design-system';
import { LIST_ITEM_HEIGHT } from '../layout/rowLayout';
import { CircleIcon } from '../settings-header/CircleIcon';
import { ListItem, type ListItemProps } from './ListItem';

/** The row of a scene, as round as its icon. */
export function SceneListItem<Data = unknown>({ style, ...itemProps }: ListItemProps<Data>) {
  // The caller's `style` comes after the theme's corner in the array, so it can override it.
  const { tokens } = useTheme();
  return (
    <ListItem style={[{ borderRadius: tokens['md.sys.shape.corner.extra-large'] }, style]} {...itemProps} />
  );
}

export const SceneIcon = withDefaultProps(CircleIcon, { size: LIST_ITEM_HEIGHT });
SceneIcon.displayName = 'SceneIcon';
