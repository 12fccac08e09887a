import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Chip, HStack, MenuView, observerFC } from '@/design-system';
import type { Group } from '@/network/groups/Group';

interface SetupSummaryFilterViewProps {
  rooms: readonly Group[];
  selectedRoom: Group | null;
  onSelect: (room: Group | null) => void;
}

const ALL = 'all';

export const SetupSummaryFilterView = observerFC<SetupSummaryFilterViewProps>(
  'SetupSummaryFilterView',
  ({ rooms, selectedRoom, onSelect }) => {
    const { t } = useTranslation();
    return (
      <HStack justifyContent="center" padding={8}>
        <MenuView
          actions={[
            { id: ALL, title: t(tk.dashboard.room_title_all) },
            ...rooms.map(({ uiNameLabel }, place) => ({ id: String(place), title: uiNameLabel })),
          ]}
          onPressAction={({ nativeEvent: { event } }) =>
            onSelect(event === ALL ? null : (rooms[Number(event)] ?? null))
          }
          control={(open) => (
            <Chip
              variant="filter"
              active={selectedRoom !== null}
              trailingIcon="ui/arrowExpand"
              onPress={open}
            >
              {selectedRoom?.uiNameLabel ?? t(tk.dashboard.room_title)}
            </Chip>
          )}
        />
      </HStack>
    );
  },
);
