import { ListSeparator, listContainerStyle, renderSectionFooter } from '../lists/listSpacing';
import { idKeyExtractor } from './idKeyExtractor';
import { ScreenSectionList, type ScreenSectionListProps } from './ScreenSectionList';

/** A short list of rows in sections with the app's usual gaps. Devices of a home can be many: they take `ScreenRowList`. */
export const ScreenSectionCustomList = <Item, Section>(listProps: ScreenSectionListProps<Item, Section>) => (
  <ScreenSectionList<Item, Section>
    style={listContainerStyle}
    ItemSeparatorComponent={ListSeparator}
    keyExtractor={idKeyExtractor}
    renderSectionFooter={({ section }) => renderSectionFooter(section, listProps.sections)}
    stickySectionHeadersEnabled={false}
    {...listProps}
  />
);
