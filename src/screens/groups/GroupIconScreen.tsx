import { observer } from 'mobx-react-lite';
import { iconOf } from '@/network/groups/GroupModel';
import { SymbolScreen } from '@/ui/naming/SymbolScreen';
import { useGroupSelection } from '@/ui/stores/storeHooks';
import { GroupIcon } from './GroupIcon';
import { GROUP_ICONS } from './groupIcons';

export const GroupIconScreen = observer(function GroupIconScreen() {
  const group = useGroupSelection();
  if (!group) return null;
  const { source } = group.uiIcon;
  return (
    <SymbolScreen
      icon={source}
      icons={GROUP_ICONS}
      iconPreview={<GroupIcon icon={source} />}
      onIconChange={(icon) => group.onChangeGroupIcon(iconOf(icon))}
    />
  );
});
