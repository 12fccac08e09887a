import type { ComponentProps } from 'react';
import { isAndroid, RadioButton } from '@/design-system';
import { textOf } from '@/design-system/accessibility/textOf';
import { ListItem, type ListItemProps } from './ListItem';
import { TrailingCell } from './TrailingCell';

export interface SelectableListItemProps<Data = unknown> extends ListItemProps<Data> {
  /** Told `data`. */
  onSelect?: (data: Data) => void;
  /** What a press on the row does, if not the same as one on its radio button. */
  onPress?: (data: Data) => void;
  radioButtonProps?: Partial<ComponentProps<typeof RadioButton>>;
}

/** One of several rows of which one is chosen. */
export function SelectableListItem<Data = unknown>({
  selected = false,
  onSelect,
  onPress,
  radioButtonProps,
  ...itemProps
}: SelectableListItemProps<Data>) {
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
