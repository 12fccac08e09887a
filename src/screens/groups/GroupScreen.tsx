/*
 * Lays out the page that groups and rooms share: a collapsing app bar, the light controls with the
 * member list, and a message on top. The type decides what is added around the same content.
 */
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { groupPage } from '@/ui/navigation/pagesAbout';
import { ScreenWithCustomAppBar } from '@/ui/screen/ScreenWithCustomAppBar';
import { testIds } from '@/ui/testIds';
import { GroupAppBarHeaderView } from './GroupAppBarHeaderView';
import { GroupProblemToastViewController } from './GroupProblemToastViewController';
import { GroupViewController } from './GroupViewController';
import { HeaderButtonsGroupViewController } from './HeaderButtonsGroupViewController';

/** The page of a group or room. */
export const GroupScreen = groupPage('GroupScreen', ({ group }) => {
  // Anything that isn't of type 'group' gets no header buttons and just the network message. The
  // problem message of a group covers a lost connection itself, so both branches report it.
  const isGroup = group.type === 'group';
  return (
    <ScreenWithCustomAppBar
      testID={testIds.group.container}
      collapsedTitle={group.uiNameLabel}
      AppBarContent={<GroupAppBarHeaderView group={group} />}
      headerRight={isGroup ? <HeaderButtonsGroupViewController group={group} /> : null}
      ScreenOverlayContent={
        isGroup ? <GroupProblemToastViewController group={group} /> : <NetworkToastViewController />
      }
    >
      <GroupViewController group={group} />
    </ScreenWithCustomAppBar>
  );
});
