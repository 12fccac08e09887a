/*
 * Builds the stories that show whole pages in a phone frame. Each entry mounts its own
 * IsolatedNavigation and maps route names to the components declared above it, so a page reaches
 * another by calling navigate with one of those names. Rooms leads to RoomName this way, and
 * Groups leads to GroupPage with the id of the pressed row. Choices and typed names live in
 * component state and are written to no store. Only the group story reads a store, so it alone is
 * wrapped in StoryStores.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  CompatIcon,
  observerFC,
  PhoneFrame,
  type StoryEntry,
  TextInput,
  Typography,
  useTheme,
} from '@/design-system';
import { ListItemLeadingButton } from '../device-icons/ListItemLeadingButton';
import { NamingScreen } from '../naming/NamingScreen';
import { IsolatedNavigation } from '../navigation/IsolatedNavigation';
import { groupPage } from '../navigation/pagesAbout';
import { useLeaveGuard } from '../navigation/useLeaveGuard';
import { useRootNavigation } from '../navigation/useRootNavigation';
import { AppBarContent } from '../screen/AppBarContent';
import { KeyboardAwareScreenScrollView } from '../screen/KeyboardAwareScreenScrollView';
import { MenuIconButton } from '../screen/MenuIconButton';
import { RadioListScreen } from '../screen/RadioListScreen';
import { Screen } from '../screen/Screen';
import { ScreenScrollView } from '../screen/ScreenScrollView';
import { ScreenWithCustomAppBar } from '../screen/ScreenWithCustomAppBar';
import { useAlert } from '../screen/useAlert';
import { useGroupStore } from '../stores/storeHooks';
import { StoryStores } from './StoryStores';

const group = 'Pages';

function TallAppBar() {
  const { tokens } = useTheme();
  // Rows alternate between these two by index % 2: row 0 takes the first shade, row 1 the second,
  // row 2 the first again. Twenty rows of height 50 make 1000 of content to scroll under the bar.
  const shades = [tokens['md.custom.color.surface.elevation2'], tokens['md.custom.color.surface.elevation3']];
  return (
    <ScreenWithCustomAppBar
      collapsedTitle="Group name"
      headerRight={<MenuIconButton withIndicator />}
      AppBarContent={
        <AppBarContent
          icon={<ListItemLeadingButton icon="ui/circle" />}
          title="Group name"
          subtitle="4 Devices"
        />
      }
    >
      <ScreenScrollView>
        {Array.from({ length: 20 }, (_, index) => (
          <View key={String(index)} style={{ height: 50, padding: 12, backgroundColor: shades[index % 2] }}>
            <Typography>{String(index + 1)}</Typography>
          </View>
        ))}
      </ScreenScrollView>
    </ScreenWithCustomAppBar>
  );
}

/**
 * Used twice: as the choices in Rooms and as the names that RoomName treats as taken. An entry
 * added here therefore also becomes a name that can't be given.
 */
const rooms = ['Kitchen', 'Living room', 'Bathroom', 'Garage'];

function Rooms() {
  const { navigate } = useRootNavigation();
  // Stays undefined until a row is selected, and the Next button is disabled for just that long.
  // Garage is shown as a disabled row.
  const [chosen, setChosen] = useState<string>();
  return (
    <RadioListScreen
      title="Rooms"
      backButton="none"
      items={rooms}
      isSelected={(room) => room === chosen}
      onSelect={setChosen}
      row={(room) => ({
        primary: room,
        disabled: room === 'Garage',
        leftDetail: <CompatIcon kind="rooms/kitchen" />,
      })}
      confirm={{
        label: 'Next',
        disabled: chosen === undefined,
        // The name must match an entry in the pages of the choose-and-name story, which maps it to
        // RoomName. The chosen room isn't passed along, so RoomName starts with an empty name
        // whatever was picked.
        onPress: () => navigate('RootSettingsScreen'),
      }}
    />
  );
}

/** Asks before a name is lost, and lets go once it is saved. */
function RoomName() {
  const { goBack } = useRootNavigation();
  const alert = useAlert();
  const [name, setName] = useState('');
  // With an empty name the guard gets undefined, since there is nothing to lose. From the first
  // typed character it gets a callback that opens the alert, and only the Leave button calls
  // leaveAnyway; Stay has no handler, so the page remains. Save hands goBack to the returned
  // function instead of calling it directly, which would meet the guard's question.
  const leave = useLeaveGuard(
    name === ''
      ? undefined
      : (leaveAnyway) =>
          alert({
            title: 'Leave without the name?',
            message: 'The room keeps the one that it has.',
            buttons: [
              { text: 'Stay', style: 'cancel' },
              { text: 'Leave', style: 'destructive', onPress: () => leaveAnyway() },
            ],
          }),
  );
  // The comparison is exact, so 'Kitchen' counts as taken while 'kitchen' or 'Kitchen ' does not.
  return (
    <NamingScreen
      input={{ name, onChangeName: setName }}
      isTaken={rooms.includes(name)}
      confirm={{ label: 'Save', onPress: () => leave(goBack) }}
    />
  );
}

const Groups = observerFC('Groups', () => {
  const { navigate } = useRootNavigation();
  // Hides the module's list of room names inside this component. The non-null assertion relies on
  // StoryStores being mounted above. The row 'Attic' is added afterwards with the id 'gone', which
  // doesn't come from the store, so pressing it opens GroupScreen for a group that the store
  // didn't list.
  const rooms = useGroupStore()!.roomGroups.map(({ id, name }) => ({ id, name }));
  return (
    <RadioListScreen
      title="Groups"
      items={[...rooms, { id: 'gone', name: 'Attic' }]}
      isSelected={() => false}
      onSelect={({ id }) => navigate('GroupScreen', { groupId: id })}
      row={({ name }) => ({ primary: name })}
    />
  );
});

/**
 * The callback reads the name without a check, so it can only run for a group that exists; the
 * case of a missing group is left to groupPage.
 */
const GroupPage = groupPage('GroupScreen', ({ group: { name } }) => (
  <Screen title={name}>
    <Typography>{`All of ${name}`}</Typography>
  </Screen>
));

const Inputs = () => (
  <Screen title="Inputs" variant="center-aligned">
    <KeyboardAwareScreenScrollView testID="inputs">
      {Array.from({ length: 16 }, (_, index) => (
        <TextInput key={String(index)} variant="filled" placeholder={`Field ${index + 1}`} />
      ))}
    </KeyboardAwareScreenScrollView>
  </Screen>
);

export const pages: readonly StoryEntry[] = [
  {
    id: 'screens.customAppBar',
    title: 'Page with a tall app bar',
    group,
    render: () => (
      <PhoneFrame>
        <IsolatedNavigation pages={[{ name: 'GroupScreen', component: TallAppBar }]} />
      </PhoneFrame>
    ),
  },
  {
    id: 'inputs-above-keyboard',
    title: 'Page whose inputs move above the keyboard',
    group,
    render: () => (
      <PhoneFrame>
        <IsolatedNavigation pages={[{ name: 'SettingsScreen', component: Inputs }]} />
      </PhoneFrame>
    ),
  },
  {
    id: 'choose-and-name',
    title: 'Pages to choose and to name',
    group,
    render: () => (
      <PhoneFrame>
        <IsolatedNavigation
          pages={[
            { name: 'RoomManagerScreen', component: Rooms },
            { name: 'RootSettingsScreen', component: RoomName },
          ]}
        />
      </PhoneFrame>
    ),
  },
  {
    id: 'deleted-group',
    title: 'Page of a group that may have been deleted',
    group,
    // StoryStores sits outside the navigation so that the list and the page opened from it read
    // the same stores.
    render: () => (
      <PhoneFrame>
        <StoryStores>
          <IsolatedNavigation
            pages={[
              { name: 'Root', component: Groups },
              { name: 'GroupScreen', component: GroupPage },
            ]}
          />
        </StoryStores>
      </PhoneFrame>
    ),
  },
];
