import { ListHeader } from '@/design-system';

/** The title of a section, if it has one. */
export const renderSectionHeader = ({ section }: { section: { title?: string } }) =>
  section.title ? <ListHeader>{section.title}</ListHeader> : null;
