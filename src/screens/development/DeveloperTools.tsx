/*
 * Lists the developer tools: the switch for logging, the recorded log files and the way to the
 * design system. The log store holds the state, and the observer draws the list again when the
 * settings or the files change. A press on a file shares it by name, while the row for deleting
 * shows only when there are files.
 */
import { observer } from 'mobx-react-lite';
import type { DebugLogStore } from '@/core/debug-log/DebugLogStore';
import { asTranslatedText, dynamicText, tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  ListContainer,
  ListItem,
  ListItemIcon,
  ListItemLeadingIcon,
  ListItemNavigationLink,
  Switch,
} from '@/design-system';

interface Props {
  debugLogStore: DebugLogStore;
  onOpenDesignSystem: () => void;
}

export const DeveloperTools = observer(function DeveloperTools({ debugLogStore, onOpenDesignSystem }: Props) {
  const { t } = useTranslation();
  // The toggle is taken off the store and later called without it, so it has to work without its
  // `this`. Both the row and its switch use it, and it flips the setting whatever value the switch
  // passes. File names serve as list keys and must therefore be unique.
  const { logSettings, logFiles, toggleLogging } = debugLogStore;
  return (
    <ListContainer title={asTranslatedText('For developers')}>
      <ListItem
        primary={t(tk.settings.item.debug)}
        secondary={asTranslatedText('Record what the app does')}
        leftDetail={<ListItemLeadingIcon kind="ui/document" size={24} />}
        rightDetail={<Switch value={logSettings !== 'none'} onValueChange={toggleLogging} />}
        onPress={toggleLogging}
      />
      {logFiles.map(({ name, size }) => (
        <ListItem
          key={name}
          primary={dynamicText(name)}
          secondary={dynamicText(size)}
          rightDetail={<ListItemIcon kind="ui/share" />}
          onPress={() => debugLogStore.shareFile(name)}
        />
      ))}
      {logFiles.length > 0 ? (
        <ListItem
          primary={t(tk.common.delete)}
          primaryProps={{ textColor: 'error' }}
          onPress={() => debugLogStore.deleteAll()}
        />
      ) : null}
      <ListItemNavigationLink
        primary={asTranslatedText('Design system')}
        secondary={asTranslatedText('Every component, to look at and to try')}
        leftDetail={<ListItemLeadingIcon kind="ui/palette" size={24} />}
        onPress={onOpenDesignSystem}
      />
    </ListContainer>
  );
});
