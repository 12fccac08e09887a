/*
 * Shows text fields, sliders, overlays, messages, buttons, the code scanner and the connection
 * settings as stories. Where a value has to change, a small component holds it in local state and
 * hands it back to the control; the rest are drawn from fixed props, with a shared handler that
 * does nothing where one is asked for. The exported list at the end gives them their ids and
 * titles.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import {
  Button,
  CompatIcon,
  createViewStyle,
  PhoneFrame,
  type StoryEntry,
  Typography,
  useToggle,
  VStack,
} from '@/design-system';
import { AsyncButton, LoadingButton } from '../buttons/AsyncButton';
import { SettingsAdvancedConnectionView } from '../connection-settings/SettingsAdvancedConnectionView';
import { SnackBarWrapped } from '../feedback/SnackBarWrapped';
import { SnackbarViewContainer, useSnackbar } from '../feedback/SnackbarViewContainer';
import { HeaderTitle } from '../inputs/HeaderTitle';
import { LabeledSlider, LabeledSliderPlain } from '../inputs/LabeledSlider';
import { NumberPinValues } from '../inputs/NumberPinValues';
import { InputDropdownButton, InputText } from '../inputs/outlinedInputs';
import { OverlayColor, OverlayEditIcon } from '../inputs/overlays';
import { RoomNamingInput } from '../naming/RoomNamingInput';
import { IsolatedNavigation } from '../navigation/IsolatedNavigation';
import { QRScanner } from '../scanner/QRScanner';
import { Screen } from '../screen/Screen';

const group = 'Inputs and messages';
const nothing = () => {};
/**
 * Pulls a view 16 past its container on the left and on the right.
 */
const edgeToEdge = { marginHorizontal: -16 };
/**
 * Gives the content of both overlay stories a fixed height, so there is an area to cover.
 */
const sample = createViewStyle({ height: 96, alignItems: 'center', justifyContent: 'center' });

function Field() {
  // The setter is passed on as it is, so InputText has to call onChange with the text itself and
  // not with an event.
  const [value, setValue] = useState('Value');
  return <InputText label="Label" placeholder="Placeholder" value={value} onChange={setValue} />;
}

/**
 * The second pin has two digits against the four of the first, and shows the error look on a pin
 * that isn't complete.
 */
const Pins = () => (
  <VStack spacing={16}>
    <NumberPinValues pin="1407" />
    <NumberPinValues pin="14" errorActive />
  </VStack>
);

function RoomName() {
  // Starts empty, so the story opens on the field without a name.
  const [name, setName] = useState('');
  return <RoomNamingInput icon="rooms/bathroom" name={name} onChangeName={setName} onPressIcon={nothing} />;
}

/**
 * The default covers a call without a value: percent() gives "0%", and percent(0.256) gives "26%".
 */
const percent = (value = 0) => `${Math.round(value * 100)}%`;
/**
 * Variants for both kinds of slider. The key is split off in the map below because React wants it
 * given directly and not inside a spread; what is left are plain props.
 */
const looks = [{ key: 'plain' }, { key: 'coloured', color: '#D6A33E' }, { key: 'disabled', disabled: true }];

const Sliders = ({ isPlain }: { isPlain: boolean }) => {
  // One value for all three looks, so moving one slider moves the others too, the disabled one
  // included. The plain slider takes it as value, the other one as valueContainer.
  const [value, setValue] = useState(0);
  const shared = {
    icon: <CompatIcon kind="ui/testTube" size={24} />,
    label: 'Label',
    captionTransformer: percent,
    onValueChange: setValue,
  };
  return (
    <VStack spacing={16}>
      {looks.map(({ key, ...look }) =>
        isPlain ? (
          <LabeledSliderPlain key={key} {...shared} {...look} value={value} />
        ) : (
          <LabeledSlider key={key} {...shared} {...look} description="Description" valueContainer={value} />
        ),
      )}
    </VStack>
  );
};

function ColorOverlay() {
  // Starts active, so the overlay is visible before the first press.
  const [isActive, toggle] = useToggle(true);
  return (
    <VStack spacing={16}>
      <OverlayColor active={isActive} style={{ borderRadius: 12 }}>
        <View style={sample}>
          <Typography>Children</Typography>
        </View>
      </OverlayColor>
      <Button onPress={toggle}>Toggle overlay</Button>
    </VStack>
  );
}

const EditOverlay = () => (
  <OverlayEditIcon active>
    <View style={sample}>
      <Typography>Children</Typography>
    </View>
  </OverlayEditIcon>
);

/**
 * The first three messages are drawn in place. The buttons are a component of their own so that
 * useSnackbar is called below SnackbarViewContainer and not beside it.
 */
const Messages = () => (
  <VStack spacing={8}>
    <SnackBarWrapped label="Test" detailRight={<Button variant="text-inverse">Test</Button>} />
    <SnackBarWrapped label="Test" />
    <SnackBarWrapped label="Test" loading />
    <SnackbarViewContainer>
      <MessageButtons />
    </SnackbarViewContainer>
  </VStack>
);

function MessageButtons() {
  const { addItem } = useSnackbar();
  // A helper that returns an element, called during render, and not a component. Only the error is
  // posted as sticky; the others keep the default of false.
  const post = (type: 'error' | 'info' | 'success', sticky = false): ReactNode => (
    <Button onPress={() => addItem({ label: `Message: ${type}`, type, sticky })}>{`Post ${type}`}</Button>
  );
  return (
    <VStack>
      {post('error', true)}
      {post('info')}
      {post('success')}
    </VStack>
  );
}

/**
 * Stays pending for a second, long enough for the waiting look of a button to be seen.
 */
const wait = () => new Promise((resolve) => setTimeout(resolve, 1000));
/**
 * Waits the same second and then rejects, so the button goes through waiting into failure. The
 * error is made anew on each press.
 */
const fail = () => wait().then(() => Promise.reject(new Error('no answer')));

const Buttons = () => (
  <VStack spacing={16}>
    <AsyncButton variant="outlined" onPress={wait}>
      Read
    </AsyncButton>
    <LoadingButton title="Write" onPressPromise={fail} />
  </VStack>
);

/**
 * Passed to IsolatedNavigation as a page, so it has to stay a component and not become an element.
 */
const Scanner = () => (
  <Screen title="Scan a code" variant="center-aligned">
    <VStack flex padding={16}>
      <QRScanner description="Test" onScan={nothing} />
    </VStack>
  </Screen>
);

function ConnectionSettings() {
  // The count and the interval each feed two settings, one for the network and one for the relay,
  // so changing either of a pair changes both.
  const [count, setCount] = useState(1);
  // The setter's name hides the global setInterval inside this component, so a timer can't be
  // started by that name here.
  const [interval, setInterval] = useState(10);
  // The toggle for the time client works on this number: any TTL above 0 becomes 0, and 0 becomes
  // 1. A TTL of 5 that is switched off and on again therefore comes back as 1.
  const [ttl, setTTL] = useState(1);
  const [isPublishing, togglePublishing] = useToggle(true);
  return (
    <View style={edgeToEdge}>
      <SettingsAdvancedConnectionView
        isDebugMode
        includeDisableGroupPublishingToggle
        shouldAllPublishStatusToGroups={isPublishing}
        setShouldAllPublishStatusToGroups={togglePublishing}
        toggleShouldAllPublishStatusToGroups={togglePublishing}
        defaultNetworkTransmissionCount={count}
        setDefaultNetworkTransmissionCount={setCount}
        defaultNetworkTransmissionIntervalValue={interval}
        onChangeNetworkInterval={setInterval}
        defaultRelayCount={count}
        setDefaultRelayCount={setCount}
        defaultRelayIntervalValue={interval}
        onChangeRelayInterval={setInterval}
        defaultTimeClientTTL={ttl}
        onChangeTimeClientTTL={setTTL}
        toggleTimeClientPublish={() => setTTL(ttl > 0 ? 0 : 1)}
        chips={['chip1', 'chip2']}
        onPressPreset={nothing}
      />
    </View>
  );
}

export const inputs: readonly StoryEntry[] = [
  {
    id: 'header.title',
    title: 'Title of a page',
    group,
    render: () => <HeaderTitle>title of a page</HeaderTitle>,
  },
  {
    id: 'input.dropdownButton',
    title: 'Field that opens a list',
    group,
    render: () => <InputDropdownButton label="InputDropdownButton" value="Value" placeholder="Placeholder" />,
  },
  { id: 'input.text', title: 'Field for a text', group, render: () => <Field /> },
  { id: 'numberPad.values', title: 'What was typed of a PIN', group, render: () => <Pins /> },
  { id: 'room.namingInput', title: 'Name of a room', group, render: () => <RoomName /> },
  {
    id: 'slider.labeledSlider',
    title: 'Sliders with a name',
    group,
    render: () => <Sliders isPlain={false} />,
  },
  {
    id: 'slider.labeledSliderPlain',
    title: 'Plain sliders with a name',
    group,
    render: () => <Sliders isPlain />,
  },
  { id: 'overlay.overlayColor', title: 'Coloured overlay', group, render: () => <ColorOverlay /> },
  {
    id: 'overlay.overlayEditIcon',
    title: 'Overlay of what can be changed',
    group,
    render: () => <EditOverlay />,
  },
  { id: 'snackbar.default', title: 'Messages', group, render: () => <Messages /> },
  { id: 'async-buttons', title: 'Buttons that wait', group, render: () => <Buttons /> },
  {
    id: 'components.qrScanner',
    title: 'Scanner of codes',
    group,
    // The scanner is a whole screen with a title, so it gets a phone frame and a navigation with
    // this single page.
    render: () => (
      <PhoneFrame>
        <IsolatedNavigation pages={[{ name: 'QRImportScreen', component: Scanner }]} />
      </PhoneFrame>
    ),
  },
  {
    id: 'components.settingsAdvanced',
    title: 'Settings of the connection',
    group,
    render: () => <ConnectionSettings />,
  },
];
