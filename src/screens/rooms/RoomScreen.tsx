/*
 * Draws a room's page from one list, contents.listed: the header counts it, the rows show it, and
 * the cleanup goes through it when the page is left. The header buttons and the toast get the room
 * itself and decide on their own what to show.
 */
import { useEffect } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, ListHeader, MaterialListItem } from '@/design-system';
import { groupPage } from '@/ui/navigation/pagesAbout';
import { oneSection, ScreenRowList } from '@/ui/screen/ScreenRowList';
import { ScreenWithCustomAppBar } from '@/ui/screen/ScreenWithCustomAppBar';
import { GroupAppBarHeaderView } from '../groups/GroupAppBarHeaderView';
import { useDeviceCountLabel } from '../groups/useDeviceCountLabel';
import { HeaderButtonsRoomViewController } from './HeaderButtonsRoomViewController';
import { RoomDeviceViewController } from './RoomDeviceViewController';
import { RoomToastViewController } from './RoomToastViewController';

/** Which devices are in a room, and what can be done with it. */
export const RoomScreen = groupPage('RoomScreen', ({ group: room }) => {
  const { t } = useTranslation();
  // The effect hangs on this object: should the room hand out another one, the cleanup runs for
  // the devices of the former.
  const { contents } = room;
  // Not with its row, which goes when it is scrolled away.
  useEffect(
    () => () => {
      // The list is read when the cleanup runs, so devices that joined after the page opened are
      // included. Nodes without a primary device are passed over.
      for (const { node } of contents.listed) node.primaryDevice?.place.endRepair();
    },
    [contents],
  );
  // The subtitle calls a hook inside the JSX, so an early return must not be put above this one.
  return (
    <ScreenWithCustomAppBar
      modal={isIOS}
      collapsedTitle={room.uiNameLabel}
      AppBarContent={
        <GroupAppBarHeaderView group={room} subtitle={useDeviceCountLabel(contents.listed.length)} />
      }
      headerRight={<HeaderButtonsRoomViewController room={room} />}
      ScreenOverlayContent={<RoomToastViewController room={room} />}
    >
      <ScreenRowList
        sections={oneSection(contents.listed)}
        renderItem={(device) => <RoomDeviceViewController device={device} />}
        header={<ListHeader>{t(tk.common.devices)}</ListHeader>}
        empty={
          <MaterialListItem
            primary={t(tk.group_management.device.count.label.none)}
            secondary={t(tk.room.management.empty_placeholder)}
          />
        }
      />
    </ScreenWithCustomAppBar>
  );
});
