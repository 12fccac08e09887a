import { View } from 'react-native';
import { LIST_ITEM_DETAIL_CONTAINER_STYLE } from '@/ui/layout/rowLayout';
import { CardListItem } from '@/ui/lists/CardListItem';
import { CardListItemIcon } from '@/ui/lists/CardListItemIcon';
import { testIds } from '@/ui/testIds';
import type { HelpEntry } from './HelpEntry';
import { useOpenHelp } from './useOpenHelp';

/** For those who came because something doesn't work. */
export function FirstHelpCard({ help }: { help: HelpEntry }) {
  const openHelp = useOpenHelp();
  return (
    <CardListItem
      withoutPadding
      primary={help.title}
      secondary={help.subtitle}
      leftDetail={
        <View style={LIST_ITEM_DETAIL_CONTAINER_STYLE}>
          <CardListItemIcon kind={help.icon} size={24} />
        </View>
      }
      testID={testIds.help.trouble}
      onPress={() => openHelp(help)}
    />
  );
}
