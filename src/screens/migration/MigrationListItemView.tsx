import { CompatIcon, createViewStyle, useDrawnColors } from '@/design-system';
import { CardListItem, type CardListItemProps } from '@/ui/lists/CardListItem';

export interface MigrationListItemViewProps<Data> extends CardListItemProps<Data> {
  isMigrated: boolean;
  isError?: boolean;
  isProcessing?: boolean;
}

const spaced = createViewStyle({ paddingRight: 4 });

/** A room or a device that is being brought over; once it has been, it takes no press any more. */
export function MigrationListItemView<Data>({
  isMigrated,
  isError = false,
  isProcessing = false,
  disabled = false,
  style,
  ...rowProps
}: MigrationListItemViewProps<Data>) {
  const tokens = useDrawnColors();
  const state = isMigrated
    ? 'md.sys.color.secondary'
    : isProcessing
      ? 'md.sys.color.primary'
      : isError
        ? 'md.sys.color.error'
        : 'md.sys.color.on-surface-variant';
  return (
    <CardListItem
      inactive
      enabled={!(isMigrated || disabled)}
      style={[spaced, style]}
      secondaryProps={{ style: { color: tokens[state] } }}
      rightDetail={
        isMigrated ? (
          <CompatIcon kind="ui/circledDone-filled" color={tokens['md.sys.color.secondary']} />
        ) : null
      }
      {...rowProps}
    />
  );
}
