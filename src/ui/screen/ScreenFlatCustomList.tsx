import { ListSeparator, listContainerStyle } from '../lists/listSpacing';
import { idKeyExtractor } from './idKeyExtractor';
import { ScreenFlatList, type ScreenFlatListProps } from './ScreenFlatList';

/** A short list of rows with the app's usual gaps. Devices of a home can be many: they take `ScreenRowList`. */
export const ScreenFlatCustomList = <Item,>(listProps: ScreenFlatListProps<Item>) => (
  <ScreenFlatList<Item>
    style={listContainerStyle}
    ItemSeparatorComponent={ListSeparator}
    keyExtractor={idKeyExtractor}
    {...listProps}
  />
);
