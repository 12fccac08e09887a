import { type ReactElement, type ReactNode, useMemo } from 'react';
import { View } from 'react-native';
import { createViewStyle, ListHeader } from '@/design-system';
import { idKeyExtractor } from './idKeyExtractor';
import { ScreenFlashList, type ScreenFlashListProps } from './ScreenFlashList';
import { ScreenScrollView } from './ScreenScrollView';

export interface RowSection<Item> {
  title?: string;
  data: readonly Item[];
}

type Row = { key: string } & ({ title: ReactElement | null } | { item: unknown; isLast: boolean });

interface ScreenRowListProps<Section extends RowSection<unknown>>
  extends Pick<ScreenFlashListProps<unknown>, 'testID' | 'ref'> {
  sections: readonly Section[];
  renderItem: (item: Section['data'][number]) => ReactElement;
  /** A plain title unless told otherwise. */
  renderTitle?: (section: Section) => ReactElement | null;
  /** Scrolls with the rows. */
  header?: ReactElement | null;
  /** Stands below the rows. */
  footer?: ReactElement | null;
  /** Fills the page when there are no sections. */
  empty?: ReactNode;
}

const gap = createViewStyle({ paddingBottom: 8 });
const sectionGap = createViewStyle({ paddingBottom: 16 });

const plainTitle = ({ title }: { title?: string }) => (title ? <ListHeader>{title}</ListHeader> : null);

/**
 * Rows of any number, under the titles of their sections, as the content of a page. Only those in sight are drawn, and
 * each follows what it shows by itself.
 */
export function ScreenRowList<Section extends RowSection<unknown>>({
  sections,
  renderItem,
  renderTitle = plainTitle,
  header,
  footer,
  empty,
  testID,
  ref,
}: ScreenRowListProps<Section>) {
  const rows = useMemo(
    () =>
      sections.flatMap((section, index): Row[] => [
        { key: `title ${index}`, title: renderTitle(section) },
        ...section.data.map((item, place) => ({
          key: `${index} ${idKeyExtractor(item, place)}`,
          item,
          isLast: place === section.data.length - 1,
        })),
      ]),
    [sections, renderTitle],
  );
  if (sections.length === 0 && empty) {
    return (
      <ScreenScrollView testID={testID}>
        {header}
        {empty}
      </ScreenScrollView>
    );
  }
  return (
    <ScreenFlashList
      ref={ref as ScreenFlashListProps<Row>['ref']}
      testID={testID}
      data={rows}
      keyExtractor={({ key }) => key}
      getItemType={(row) => ('item' in row ? 'item' : 'title')}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      renderItem={({ item: row }) =>
        'item' in row ? <View style={row.isLast ? sectionGap : gap}>{renderItem(row.item)}</View> : row.title
      }
    />
  );
}

/** For lists without sections. */
export const oneSection = <Item,>(data: readonly Item[]): RowSection<Item>[] =>
  data.length > 0 ? [{ data }] : [];
