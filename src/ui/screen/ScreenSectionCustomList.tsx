import { ListSeparator, listContainerStyle, renderSectionFooter } from '../lists/listSpacing';
import { idKeyExtractor } from './idKeyExtractor';
import { ScreenSectionList, type ScreenSectionListProps } from './ScreenSectionList';

/** A list of rows in sections with the app's usual gaps. */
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
