import { useTranslation } from '@/core/translation/translations';
import { ProgressIndicator } from '@/design-system';
import type { TextKey } from '@/i18n/TextKey';
import { ListItem, type ListItemProps } from '@/ui/lists/ListItem';

interface ListItemAsyncProps<State extends string> extends ListItemProps {
  /** What is being done with what the row stands for. */
  state: State | undefined;
  translations: Readonly<Record<State, TextKey>>;
}

/** A row that says what is being done, and offers nothing else meanwhile. */
export function ListItemAsync<State extends string>({
  state,
  translations,
  secondary,
  rightDetail,
  ...itemProps
}: ListItemAsyncProps<State>) {
  const { t } = useTranslation();
  return (
    <ListItem
      secondary={state ? t(translations[state]) : secondary}
      rightDetail={state ? <ProgressIndicator size="small" /> : rightDetail}
      {...itemProps}
    />
  );
}
