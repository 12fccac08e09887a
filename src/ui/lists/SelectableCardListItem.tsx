/*
 * Builds a card row that can be chosen, with a radio button at its end on Android. Without
 * `onPress` the whole row selects and has the radio role; with it, a press on the row does
 * something else, and selecting is left to the button, which then needs a label of its own.
 */
import {
  isAndroid,
  type SelectableListItemProps as MaterialSelectableListItemProps,
  RadioButton,
  textOf,
} from '@/design-system';
import { CardListItem, type CardListItemProps } from './CardListItem';
import { TrailingCell } from './TrailingCell';

export type SelectableCardListItemProps<Data = unknown> = Omit<CardListItemProps<Data>, 'onPress'> &
  Pick<MaterialSelectableListItemProps<Data>, 'onSelect' | 'onPress' | 'radioButtonProps'>;

/** One of several rows of which one is chosen. */
export function SelectableCardListItem<Data = unknown>({
  selected = false,
  onSelect,
  onPress,
  radioButtonProps,
  ...itemProps
}: SelectableCardListItemProps<Data>) {
  // Read but not removed, since the row gets them too. An explicit `enabled` wins over `disabled`.
  const { primary, data, disabled = false, enabled = !disabled } = itemProps;
  return (
    <CardListItem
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
