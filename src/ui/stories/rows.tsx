/*
 * Builds the stories for the rows and section heads that lists are made of. Fixed rows show how
 * the looks differ, while a few rows share state so that a press is visible in more than one
 * place. Scenes keeps a single selected name, and Settings keeps the mode and the lock that its
 * header shows. Presses without a result in a story go to one empty function. The lists use the
 * same negative margin to reach beyond the padding around them.
 */
import { useState } from 'react';
import type { AppSettings } from '@/core/app-settings/appSettings';
import {
  Button,
  Divider,
  type IconKind,
  ListItemIcon,
  MaterialListContainer,
  type StoryEntry,
  Switch,
  useTheme,
  useToggle,
  VStack,
} from '@/design-system';
import { useCustomTokens } from '../color/useCustomTokens';
import { ListItemDeviceButton, ListItemDeviceIcon } from '../device-icons/ListItemDeviceButton';
import { ListItemLeadingButton } from '../device-icons/ListItemLeadingButton';
import { CardListItem } from '../lists/CardListItem';
import { DevicesListItemView } from '../lists/DevicesListItemView';
import { ListAccordion, ListHeaderTouchable } from '../lists/ListAccordion';
import { ListItemCheckbox } from '../lists/ListItemCheckbox';
import { ListSectionContainer } from '../lists/listSpacing';
import { SceneIcon, SceneListItem } from '../lists/SceneListItem';
import { SelectableCardListItem } from '../lists/SelectableCardListItem';
import { MainSettingsListItem, SettingsListItem, SettingsListItemDivider } from '../lists/SettingsListItem';
import { SettingsHeader } from '../settings-header/SettingsHeader';

const group = 'Rows';
const nothing = () => {};
/**
 * Widens a list by 16 on both sides, which fits a parent that pads its content by 16; with another
 * padding the rows would overshoot or fall short. Settings gives its header the same 16 back
 * through paddingHorizontal.
 */
const edgeToEdge = { marginHorizontal: -16 };

/**
 * The first head stands alone with a button at its right, and its text is fixed. The second
 * belongs to an accordion that wraps three rows, so there is something to fold away. The three
 * rows differ only by key.
 */
const Headers = () => (
  <VStack spacing={24} style={edgeToEdge}>
    <ListHeaderTouchable rightDetailIcon={<Button>View details</Button>}>
      8 devices in 2 rooms
    </ListHeaderTouchable>
    <ListAccordion title="Collapsable list">
      <ListSectionContainer>
        {[1, 2, 3].map((number) => (
          <CardListItem
            key={number}
            primary="Headline"
            secondary="Subheadline"
            leftDetail={<ListItemDeviceIcon deviceType="com.orvanta.power.permanent" />}
            onPress={nothing}
          />
        ))}
      </ListSectionContainer>
    </ListAccordion>
  </VStack>
);

/**
 * Goes from fixed looks to rows that react. The device rows come from two types times two states,
 * inactive first, which makes four rows; the key joins type and state because neither is unique
 * alone. The group rows spread a look over the row, but the leading button is a separate element
 * and has to be given inactive and disabled again. The look for 'On' leaves both out, so they
 * arrive as undefined.
 */
function Rows() {
  // Shared by the row with the checkbox and the selectable row further down, so pressing one
  // changes both. In the checkbox row, the row and the box call the same toggle, and a press on
  // either has the same effect.
  const [isSelected, toggleSelected] = useToggle(true);
  // Drives the last row as a whole: its text, its inactive look, the leading button and the
  // switch. The row, the button and the switch all call the same toggle, so they can't disagree.
  // Turned off, the text reads 'Off' and inactive becomes true.
  const [isOn, toggleOn] = useToggle(true);
  return (
    <ListSectionContainer style={edgeToEdge}>
      <CardListItem primary="Inactive row" inactive />
      <CardListItem
        primary="Device"
        secondary="Not reachable"
        inactive
        leftDetail={<ListItemDeviceIcon inactive deviceType="com.orvanta.power.permanent" />}
      />
      {(['com.orvanta.power.permanent', 'com.orvanta.led.multiwhite.spot'] as const).flatMap((deviceType) =>
        [true, false].map((inactive) => (
          <CardListItem
            key={`${deviceType} ${inactive}`}
            primary="Device"
            secondary={inactive ? 'Off' : 'On'}
            inactive={inactive}
            onPress={nothing}
            leftDetail={
              <ListItemDeviceButton deviceType={deviceType} inactive={inactive} onPress={nothing} />
            }
          />
        )),
      )}
      <CardListItem
        primary="Lock"
        secondary="Open"
        variant="tertiary"
        onPress={nothing}
        leftDetail={
          <ListItemDeviceButton variant="tertiary" deviceType="com.orvanta.pushlock.5s" onPress={nothing} />
        }
      />
      {[
        { secondary: 'Off', inactive: true },
        { secondary: 'On' },
        { secondary: 'Disabled', inactive: true, disabled: true },
      ].map((look) => (
        <CardListItem
          key={look.secondary}
          primary="Group"
          onPress={nothing}
          {...look}
          leftDetail={
            <ListItemLeadingButton
              icon="ui/circle"
              inactive={look.inactive}
              disabled={look.disabled}
              onPress={nothing}
            />
          }
        />
      ))}
      <CardListItem primary="Group" secondary="Working" loading onPress={nothing} />
      <CardListItem
        primary="Device"
        secondary="Checkbox"
        inactive
        onPress={toggleSelected}
        rightDetail={<ListItemCheckbox value={isSelected} onPress={toggleSelected} />}
      />
      <CardListItem
        primary="Device with a name that is too long for the row"
        secondary="Opens a page and says so at length, too long for one line"
        onPress={nothing}
        rightDetail={<ListItemIcon kind="ui/arrowRight" />}
      />
      <SelectableCardListItem
        primary="Device"
        secondary="Selectable"
        selected={isSelected}
        onSelect={toggleSelected}
      />
      <CardListItem
        primary="Device"
        secondary={isOn ? 'On' : 'Off'}
        inactive={!isOn}
        onPress={toggleOn}
        leftDetail={<ListItemLeadingButton icon="ui/circle" inactive={!isOn} onPress={toggleOn} />}
        rightDetail={<Switch value={isOn} onValueChange={toggleOn} />}
      />
    </ListSectionContainer>
  );
}

/**
 * The same entity twice, where only disabled differs, so that the two looks can be compared
 * directly.
 */
const Entities = () => (
  <VStack spacing={8} style={edgeToEdge}>
    <DevicesListItemView name="Bed Lights" description="2 Devices" icon="rooms/bedroom" />
    <DevicesListItemView name="Bed Lights" description="2 Devices" icon="rooms/bedroom" disabled />
  </VStack>
);

/**
 * The colour is limited to four names because it is put into a token key: 'emerald' becomes
 * 'md.custom.color.emerald'. With a plain string type, the compiler couldn't check that the token
 * exists. The icons are checked against IconKind in the same way.
 */
const scenes: readonly [name: string, icon: IconKind, color: 'yellow' | 'blue' | 'emerald' | 'red'][] = [
  ['All Lights On', 'ui/idea', 'yellow'],
  ['Concentrate', 'ui/thinkingBubble', 'blue'],
  ['Sports', 'modules/electricity', 'emerald'],
  ['Romantic', 'ui/favorite', 'red'],
];

/**
 * The name of a scene is its React key, the data of its row and the value compared with the
 * selection, so names must be unique; two equal ones would be selected together. The last row is
 * outside the loop: it shows the loading look and takes no part in the selection.
 */
function Scenes() {
  const colors = useCustomTokens();
  const { tokens } = useTheme();
  // Holds one name, so selecting 'Sports' also unselects 'All Lights On'. The initial value reads
  // the first entry, which means that an empty list would throw here.
  const [selected, setSelected] = useState(scenes[0][0]);
  // Taken from the theme's shape tokens and given to the selectable rows only; the row of the
  // recalled scene keeps its default corners.
  const rounded = { borderRadius: tokens['md.sys.shape.corner.extra-large'] };
  return (
    <ListSectionContainer style={edgeToEdge}>
      {scenes.map(([name, icon, color]) => (
        <SelectableCardListItem
          key={name}
          primary={name}
          data={name}
          selected={name === selected}
          onSelect={setSelected}
          style={rounded}
          leftDetail={<SceneIcon icon={icon} backgroundColor={colors[`md.custom.color.${color}`]} />}
        />
      ))}
      <SceneListItem
        primary="Scene being recalled"
        leftDetail={<SceneIcon loading icon="ui/idea" backgroundColor={colors['md.custom.color.pink']} />}
      />
    </ListSectionContainer>
  );
}

/**
 * The mode and the lock are passed down to the header and changed through its callbacks, so a
 * press there shows at once. The header is always connected, as its disconnect callback does
 * nothing. The rows below are fixed, and 'Advanced' shows the disabled look.
 */
function Settings() {
  const { tokens } = useTheme();
  // Starts as 'project'. A press on the mode turns 'user' into 'project' and any other value into
  // 'user', so the first press gives 'user' and the second returns to 'project'.
  const [appMode, setAppMode] = useState<AppSettings['appMode']>('project');
  const [isLocked, toggleLock] = useToggle(false);
  // Built here because its colour needs the theme's tokens. It separates the header from the first
  // group of rows, while the two groups are parted by SettingsListItemDivider.
  const line = <Divider style={{ backgroundColor: tokens['md.sys.color.surface-variant'] }} />;
  return (
    <VStack flex spacing={8} style={edgeToEdge}>
      <VStack paddingHorizontal={16}>
        <SettingsHeader
          name="My project"
          icon="ui/networkDecentral"
          appMode={appMode}
          isConnected
          isLocked={isLocked}
          onPressMode={() => setAppMode(appMode === 'user' ? 'project' : 'user')}
          onPressLock={toggleLock}
          onPressShare={nothing}
          onPressDisconnect={nothing}
        />
      </VStack>
      {line}
      <MaterialListContainer>
        <SettingsListItem icon="ui/details" title="Network" onPress={nothing} />
        <SettingsListItem icon="rooms/defaultroom" title="Rooms" onPress={nothing} />
      </MaterialListContainer>
      <SettingsListItemDivider />
      <MaterialListContainer>
        <MainSettingsListItem icon="ui/help" title="Help" subtitle="Answers and videos" onPress={nothing} />
        <MainSettingsListItem icon="ui/information" title="About" onPress={nothing} />
        <MainSettingsListItem icon="ui/configuration" title="Advanced" disabled onPress={nothing} />
      </MaterialListContainer>
    </VStack>
  );
}

/** The rows that the app's lists are made of. */
export const rows: readonly StoryEntry[] = [
  { id: 'list.listHeader', title: 'Titles of sections', group, render: () => <Headers /> },
  { id: 'list.listItems', title: 'Rows of devices and groups', group, render: () => <Rows /> },
  { id: 'list.devicesListItem', title: 'What a control acts on', group, render: () => <Entities /> },
  { id: 'list.sceneListItem', title: 'Rows of scenes', group, render: () => <Scenes /> },
  { id: 'components.settings', title: 'Head and rows of the settings', group, render: () => <Settings /> },
];
