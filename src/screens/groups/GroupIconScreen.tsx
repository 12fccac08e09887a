/*
 * Lets the user choose a symbol from GROUP_ICONS. The choice goes to group.draft, which also feeds
 * the preview, so the page that opened this one saves it.
 */
import { iconOf } from '@/network/groups/Group';
import { SymbolScreen } from '@/ui/naming/SymbolScreen';
import { groupPage } from '@/ui/navigation/pagesAbout';
import { GroupIcon } from './GroupIcon';
import { GROUP_ICONS } from './groupIcons';

export const GroupIconScreen = groupPage('GroupIconScreen', ({ group }) => {
  const { source } = group.draft.uiIcon;
  return (
    <SymbolScreen
      icon={source}
      icons={GROUP_ICONS}
      iconPreview={<GroupIcon icon={source} />}
      onIconChange={(icon) => group.draft.onChangeIcon(iconOf(icon))}
    />
  );
});
