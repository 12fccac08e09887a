import { textOf } from '../accessibility/textOf';
import { RadioButton, type RadioButtonProps } from '../radio-buttons/RadioButton';
import { isAndroid } from '../utilities/platform';
import { ListItem, type ListItemProps } from './ListItem';
import { ListItemIcon } from './ListItemIcon';

export interface SelectableListItemProps<Data = unknown> extends ListItemProps<Data> {
  selected?: boolean;
  /** Told `data`. */
  onSelect?: (data: Data) => void;
  /** What a press on the row does, if not the same as one on its radio button. */
  onPress?: (data: Data) => void;
  radioButtonProps?: Partial<RadioButtonProps>;
}

/** One of several rows of which one is chosen. */
export function SelectableListItem<Data = unknown>({
  selected = false,
  onSelect,
  onPress,
  radioButtonProps,
  ...itemProps
}: SelectableListItemProps<Data>) {
  const { data, enabled = true, disabled = false } = itemProps;
  const mark = isAndroid ? (
    <RadioButton
      selected={selected}
      onPress={onSelect && (() => onSelect(data as Data))}
      enabled={enabled && !disabled}
      aria-label={onPress && textOf(itemProps.primary)}
      {...radioButtonProps}
    />
  ) : (
    selected && <ListItemIcon kind="ui/done" selected />
  );
  return (
    <ListItem
      rightDetail={mark}
      onPress={onPress ?? onSelect}
      role={onPress ? undefined : 'radio'}
      aria-checked={onPress ? undefined : selected}
      {...itemProps}
    />
  );
}
