import { type MenuAction, MenuView } from '@/design-system';
import { MenuIconButton } from './MenuIconButton';

export interface PageMenuItem extends Omit<MenuAction, 'id' | 'onPress'> {
  id: string;
  onPress: () => void;
}

/** The three dots in a page's app bar, and all that can be done with what the page is about. */
export const PageMenu = ({ items, testID }: { items: readonly PageMenuItem[]; testID: string }) => (
  <MenuView
    actions={items.map(({ onPress: _, ...item }) => item)}
    onPressAction={({ nativeEvent }) => items.find(({ id }) => id === nativeEvent.event)?.onPress()}
    control={(open) => <MenuIconButton onPress={open} testID={testID} />}
  />
);
