import { observer } from 'mobx-react-lite';
import type { ComponentProps, ReactElement } from 'react';
import { ListItem, RadioButton } from '@/design-system';
import { Screen, type ScreenProps } from './Screen';
import { ScreenFlatCustomList } from './ScreenFlatCustomList';
import type { ScreenFlatListProps } from './ScreenFlatList';

type RowProps = Pick<
  ComponentProps<typeof ListItem>,
  'primary' | 'secondary' | 'secondaryProps' | 'leftDetail' | 'disabled' | 'loading' | 'testID'
>;

export interface RadioListScreenProps<Item> extends Omit<ScreenProps, 'children'> {
  items: readonly Item[];
  isSelected: (item: Item) => boolean;
  onSelect: (item: Item) => void;
  /** What the row of an item says. */
  row: (item: Item) => RowProps;
  /** Header, footer, what stands in for an empty list. */
  listProps?: Partial<ScreenFlatListProps<Item>>;
}

type RadioRowProps<Item> = Pick<RadioListScreenProps<Item>, 'isSelected' | 'onSelect' | 'row'> & {
  item: Item;
};

/** Follows what its own texts and its choice are read from. */
const RadioRow = observer(function RadioRow<Item>({ item, isSelected, onSelect, row }: RadioRowProps<Item>) {
  const props = row(item);
  const select = () => onSelect(item);
  return (
    <ListItem
      onPress={select}
      rightDetail={props.disabled ? null : <RadioButton selected={isSelected(item)} onPress={select} />}
      {...props}
    />
  );
}) as <Item>(props: RadioRowProps<Item>) => ReactElement;

/** The page on which one thing of many is chosen. A press on the row or on its radio button does the same. */
export const RadioListScreen = <Item,>({
  items,
  isSelected,
  onSelect,
  row,
  listProps,
  ...screenProps
}: RadioListScreenProps<Item>) => (
  <Screen variant="center-aligned" {...screenProps}>
    <ScreenFlatCustomList
      role="radiogroup"
      data={items}
      renderItem={({ item }) => (
        <RadioRow item={item} isSelected={isSelected} onSelect={onSelect} row={row} />
      )}
      {...listProps}
    />
  </Screen>
);
