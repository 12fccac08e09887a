import { View } from 'react-native';
import { createViewStyle } from '@/design-system';

export const listContainerStyle = createViewStyle({ paddingVertical: 8 });

/** The gap between two rows. */
export const ListSeparator = () => <View style={{ height: 8 }} />;

/** The gap between two sections. */
export const SectionSeparator = () => <View style={{ height: 16 }} />;

export const renderSectionFooter = <Section,>(section: Section, sections: readonly Section[]) =>
  section === sections.at(-1) ? null : <SectionSeparator />;
