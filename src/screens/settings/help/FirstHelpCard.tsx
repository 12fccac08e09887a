import { View } from 'react-native';
import { createViewStyle } from '@/design-system';
import { LIST_ITEM_DETAIL_CONTAINER_STYLE } from '@/ui/layout/rowLayout';
import { CardListItem } from '@/ui/lists/CardListItem';
import { CardListItemIcon } from '@/ui/lists/CardListItemIcon';
import { testIds } from '@/ui/testIds';
import type { HelpEntry } from './HelpEntry';
import { useOpenHelp } from './useOpenHelp';

const spaced = createViewStyle({ paddingVertical: 6 });

/** For those who came because something doesn't work. */
export function FirstHelpCard({ help }: { help: HelpEntry }) {
  const openHelp = useOpenHelp();
  return (
    <CardListItem
      withoutPadding
      primary={help.title}
      secondary={help.subtitle}
      style={spaced}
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
