/*
 * Builds a plain list row that can be chosen, with an Android radio button in the trailing cell.
 * `onPress` decides the roles: if it is absent, the row itself is the radio and calls `onSelect`;
 * if present, the row calls `onPress` and the button alone calls `onSelect` with the row's `data`.
 */
import {
  isAndroid,
  type SelectableListItemProps as MaterialSelectableListItemProps,
  RadioButton,
  textOf,
} from '@/design-system';
import { ListItem, type ListItemProps } from './ListItem';
import { TrailingCell } from './TrailingCell';

export type SelectableListItemProps<Data = unknown> = Omit<ListItemProps<Data>, 'onPress'> &
  Pick<MaterialSelectableListItemProps<Data>, 'onSelect' | 'onPress' | 'radioButtonProps'>;

/** One of several rows of which one is chosen. */
export function SelectableListItem<Data = unknown>({
  selected = false,
  onSelect,
  onPress,
  radioButtonProps,
  ...itemProps
}: SelectableListItemProps<Data>) {
  // These stay in `itemProps` for the row. With `disabled` alone, `enabled` becomes false, and the
  // button follows.
  const { primary, data, disabled = false, enabled = !disabled } = itemProps;
  return (
    <ListItem
      selected={selected}
      onPress={onPress ?? onSelect}
      role={onPress ? undefined : 'radio'}
      aria-checked={onPress ? undefined : selected}
      rightDetail={
        isAndroid ? (
          <TrailingCell>
            <RadioButton
              selected={selected}
              enabled={enabled}
              onPress={onSelect && (() => onSelect(data as Data))}
              aria-label={onPress && textOf(primary)}
              {...radioButtonProps}
            />
          </TrailingCell>
        ) : undefined
      }
      {...itemProps}
    />
  );
}
