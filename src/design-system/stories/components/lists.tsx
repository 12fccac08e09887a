/*
 * Builds six catalogue pages around rows: their anatomy, a settings page, sections that open,
 * tables, an animated icon and the states of a row icon. The interactive pages keep their choices
 * in local state and pass values down and setters back, so rows hold no selection of their own.
 * Pages whose rows should reach the screen edge wrap them in fullWidth, which cancels the page
 * margin. The animated icon differs from the rest, since its state is a shared value that changes
 * without a render.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Button } from '../../buttons/Button';
import { Checkbox } from '../../checkboxes/Checkbox';
import { AnimatedIcon } from '../../icons/AnimatedIcon';
import { Accordion } from '../../lists/Accordion';
import { ListContainer } from '../../lists/ListContainer';
import { ListItem } from '../../lists/ListItem';
import { ListItemChips } from '../../lists/ListItemChips';
import { ListItemDivider } from '../../lists/ListItemDivider';
import { ListItemIcon, ListItemLeadingIcon } from '../../lists/ListItemIcon';
import { ListItemNavigationLink } from '../../lists/ListItemNavigationLink';
import { ListItemProgressBar } from '../../lists/ListItemProgressBar';
import { ListItemRightDetailLabel } from '../../lists/ListItemRightDetailLabel';
import { ListItemSliderInput } from '../../lists/ListItemSliderInput';
import { SectionCollapsible } from '../../lists/SectionCollapsible';
import { SelectableListItem } from '../../lists/SelectableListItem';
import { Switch } from '../../switches/Switch';
import { TableViewCell } from '../../table-views/TableViewCell';
import { TableViewContainer } from '../../table-views/TableViewContainer';
import { TableViewChevron } from '../../table-views/TableViewIcon';
import { TableViewLeadingIcon } from '../../table-views/TableViewLeadingIcon';
import { Typography } from '../../typography/Typography';
import { VStack } from '../../utilities/Stack';
import type { StoryEntry } from '../StoryEntry';
import { fullWidth } from './fullWidth';

/**
 * Goes through the layouts and states of one row. Empty onPress handlers make rows pressable
 * without an effect, while the warning row has none and leaves the press to its button. The
 * disabled row marks its icon as disabled too, so both parts state it. Two lines for the long
 * description allow it to wrap once.
 */
function RowAnatomy() {
  return (
    <View style={fullWidth}>
      <ListItem primary="One line" onPress={() => {}} />
      <ListItem
        primary="Two lines"
        secondary="With an icon and a value"
        leftDetail={<ListItemLeadingIcon kind="ui/time" size={24} />}
        rightDetail={<ListItemRightDetailLabel>-57 dBm</ListItemRightDetailLabel>}
        onPress={() => {}}
      />
      <ListItem
        primary="Three lines"
        secondary="A longer description may wrap once; the details at both ends then stand at the top of the row."
        secondaryProps={{ numberOfLines: 2 }}
        leftDetail={<ListItemLeadingIcon kind="ui/home" size={24} />}
        onPress={() => {}}
      />
      <ListItem primary="Loading" secondary="Still takes presses" loading onPress={() => {}} />
      <ListItem primary="Not enabled" secondary="A label for what stands below" enabled={false} />
      <ListItem
        primary="Disabled"
        secondary="Nothing can be done here now"
        disabled
        leftDetail={<ListItemLeadingIcon kind="ui/time" size={24} disabled />}
      />
      <ListItem
        primary="Warning"
        secondary="The firmware is out of date"
        secondaryProps={{ textColor: 'error' }}
        rightDetail={<Button>Update</Button>}
      />
      <ListItemDivider />
      <ListItemNavigationLink primary="More settings" onPress={() => {}} />
    </View>
  );
}

/**
 * The names serve as label, key and selection value at once, so they must differ. The first is the
 * initial choice.
 */
const themes = ['Same as the phone', 'Light', 'Dark'] as const;

/**
 * A settings page in three groups, with every control bound to state that is lost when the page
 * unmounts. The rows with enabled set to false act as labels for the slider, chips or progress bar
 * below them.
 */
function SettingsPage() {
  const [isLocked, setIsLocked] = useState(false);
  // The explicit string is needed: from the constant list, the state would be typed as its first
  // name alone, and setTheme could not take the others.
  const [theme, setTheme] = useState<string>(themes[0]);
  // Must stay within the slider's range of 1 to 8, in whole steps.
  const [repeats, setRepeats] = useState(3);
  // Matches the value of a chip, 'normal', and not its label 'Normal'.
  const [speed, setSpeed] = useState('normal');
  const [opened, setOpened] = useState(0);
  // The row flips the state, while the switch sets the value it reports; both write to the same
  // state, so they show the same answer. The updater form lets two quick presses flip it twice,
  // even before a render.
  const toggleLock = () => setIsLocked((locked) => !locked);
  // The progress value is a fraction written by hand: 3 of 5 devices gives 0.6, so the text and
  // the number have to change together.
  return (
    <View style={fullWidth}>
      <ListContainer title="Security">
        <ListItem
          testID="lock-row"
          primary="Lock settings"
          secondary="Only the owner can change this home"
          leftDetail={<ListItemLeadingIcon kind="ui/shield" size={24} />}
          rightDetail={<Switch testID="lock-switch" value={isLocked} onValueChange={setIsLocked} />}
          onPress={toggleLock}
        />
        <ListItemNavigationLink
          testID="name-row"
          primary="Name of this home"
          secondary={`Opened ${opened} times`}
          leftDetail={<ListItemLeadingIcon kind="ui/home" size={24} />}
          onPress={() => setOpened((times) => times + 1)}
        />
      </ListContainer>
      <ListItemDivider />
      <ListContainer title="Theme">
        {themes.map((name) => (
          <SelectableListItem
            key={name}
            primary={name}
            selected={theme === name}
            data={name}
            onSelect={setTheme}
          />
        ))}
      </ListContainer>
      <ListItemDivider />
      <ListContainer title="Connection">
        <ListItem primary="Repetitions" secondary="How often each message is sent" enabled={false} />
        <ListItemSliderInput
          aria-label="Repetitions"
          minimumValue={1}
          maximumValue={8}
          step={1}
          value={repeats}
          onValueChange={setRepeats}
        />
        <ListItem primary="Speed" enabled={false} />
        <ListItemChips
          selectable={[
            { label: 'Slow', value: 'slow' },
            { label: 'Normal', value: 'normal' },
            { label: 'Fast', value: 'fast' },
          ]}
          selected={speed}
          onSelect={setSpeed}
        />
        <ListItem primary="Update" secondary="3 of 5 devices" enabled={false} />
        <ListItemProgressBar value={0.6} />
      </ListContainer>
    </View>
  );
}

/**
 * The checkbox and its row both flip the same state. Each computes the new value from the current
 * render, so if both handlers ran for one press they would set the same value and not undo each
 * other.
 */
function Sections() {
  const [isChecked, setIsChecked] = useState(true);
  // fullWidth takes 16 off each side, and the text in the accordion adds 16 back as padding, so it
  // lines up with the page margin again while the headers reach the edges.
  return (
    <View style={fullWidth}>
      <SectionCollapsible title="Advanced">
        <ListItem
          primary="Report motion"
          rightDetail={<Checkbox value={isChecked} onPress={() => setIsChecked(!isChecked)} />}
          onPress={() => setIsChecked(!isChecked)}
        />
      </SectionCollapsible>
      <SectionCollapsible title="Always open" disabled>
        <ListItem primary="Serial number" secondary="0C:21:9A" />
      </SectionCollapsible>
      <Accordion title="What is a scene?">
        <Typography style={{ paddingHorizontal: 16 }}>
          A scene remembers what several devices do, and brings all of it back with one press.
        </Typography>
      </Accordion>
    </View>
  );
}

const rooms = ['Kitchen', 'Living room', 'Hallway'] as const;

/**
 * The first table acts as a single choice. setRoom is handed to the cells as it is, so a cell has
 * to call it with its data, the room name, and not with a press event. Comparing that name with
 * the state marks one cell as selected, at first 'Living room'.
 */
function Tables() {
  const [room, setRoom] = useState<string>(rooms[1]);
  return (
    <View style={fullWidth}>
      <TableViewContainer title="Room">
        {rooms.map((name) => (
          <TableViewCell key={name} primary={name} data={name} selected={room === name} onPress={setRoom} />
        ))}
      </TableViewContainer>
      <TableViewContainer>
        <TableViewCell
          primary="Schedules"
          secondary="2 active"
          leftDetail={<TableViewLeadingIcon variant="filled" kind="ui/time" />}
          rightDetail={<TableViewChevron />}
          onPress={() => {}}
        />
        <TableViewCell primary="Loading" loading leftDetail={<TableViewLeadingIcon kind="ui/home" />} />
        <TableViewCell
          primary="Disabled"
          disabled
          rightDetail={<TableViewChevron label="Off" disabled />}
          leftDetail={<TableViewLeadingIcon kind="ui/shield" disabled />}
        />
      </TableViewContainer>
    </View>
  );
}

/**
 * Fades an icon between two strengths by animating a shared value. The target is 1.2 minus the
 * opacity at the time of the press, so from rest 1 leads to 0.2, and 0.2 leads back to 1.
 */
function FadingIcon() {
  const opacity = useSharedValue(1);
  // Reading the shared value in here subscribes the style to it, so each step of the animation
  // reaches the icon without rendering FadingIcon again.
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <VStack spacing={8} alignItems="flex-start">
      <AnimatedIcon kind="modules/bluetooth" style={style} />
      <Button variant="tonal" onPress={() => opacity.set(withTiming(1.2 - opacity.get()))}>
        Fade
      </Button>
    </VStack>
  );
}

export const lists: readonly StoryEntry[] = [
  { id: 'list-rows', title: 'Rows', group: 'Lists', render: () => <RowAnatomy /> },
  { id: 'list-settings', title: 'Settings page', group: 'Lists', render: () => <SettingsPage /> },
  { id: 'list-sections', title: 'Sections that open', group: 'Lists', render: () => <Sections /> },
  { id: 'list-tables', title: 'Tables', group: 'Lists', render: () => <Tables /> },
  { id: 'animated-icon', title: 'Animated icon', group: 'Lists', render: () => <FadingIcon /> },
  {
    id: 'list-icons',
    title: 'Icons of rows',
    group: 'Lists',
    // Selected is given as true, given as false and left out, so an icon in an unselected choice
    // can be compared with one that belongs to no choice. The last icon adds the disabled state.
    render: () => (
      <View style={{ flexDirection: 'row', gap: 16 }}>
        <ListItemIcon kind="ui/done" selected />
        <ListItemIcon kind="ui/done" selected={false} />
        <ListItemIcon kind="ui/done" />
        <ListItemIcon kind="ui/done" disabled />
      </View>
    ),
  },
];
