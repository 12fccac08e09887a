import { View } from 'react-native';
import { createViewStyle, VStack, withDefaultProps } from '@/design-system';

export const listContainerStyle = createViewStyle({ paddingVertical: 8 });

/** Rows that reach from edge to edge. */
export const MaterialListContainer = withDefaultProps(VStack, { style: listContainerStyle });
MaterialListContainer.displayName = 'MaterialListContainer';

/** Sections below one another. */
export const ListContainer = withDefaultProps(VStack, { spacing: 16, style: listContainerStyle });
ListContainer.displayName = 'ListContainer';

/** The rows of a section. */
export const ListSectionContainer = withDefaultProps(VStack, { spacing: 8 });
ListSectionContainer.displayName = 'ListSectionContainer';

/** Room beside what isn't a row. */
export const ListItemContainer = withDefaultProps(VStack, { paddingHorizontal: 16 });
ListItemContainer.displayName = 'ListItemContainer';

/** The gap between two rows. */
export const ListSeparator = () => <View style={{ height: 8 }} />;

/** The gap between two sections. */
export const SectionSeparator = () => <View style={{ height: 16 }} />;

export const renderSectionFooter = <Section,>(section: Section, sections: readonly Section[]) =>
  section === sections.at(-1) ? null : <SectionSeparator />;
