/*
 * Shows the switches, radio buttons, checkboxes, chips and segmented controls, mostly as
 * controlled components: a handler changes the story's state, and the new value comes back as a
 * prop. Several controls in a story often share one state, so that using one visibly moves the
 * others. Two stories break this pattern on purpose and keep the values fixed: RefusingOwner,
 * which writes down the requested values, and NestedControls, which writes down who reported a
 * press.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Checkbox } from '../../checkboxes/Checkbox';
import { CheckboxItem } from '../../checkboxes/CheckboxItem';
import { Chip } from '../../chips/Chip';
import { ChipSelection } from '../../chips/ChipSelection';
import { InputLabel } from '../../input-labels/InputLabel';
import { TextInputBottomText } from '../../input-labels/TextInputBottomText';
import { ListItem } from '../../lists/ListItem';
import { RadioButton } from '../../radio-buttons/RadioButton';
import { RadioButtonGroup } from '../../radio-buttons/RadioButtonGroup';
import { SegmentedButtons } from '../../segmented-controls/SegmentedButtons';
import { SegmentedControl } from '../../segmented-controls/SegmentedControl';
import { BasicSlider } from '../../sliders/BasicSlider';
import { SwitchAndroid } from '../../switches/SwitchAndroid';
import { SwitchNative } from '../../switches/SwitchNative';
import { Typography } from '../../typography/Typography';
import { HStack, VStack } from '../../utilities/Stack';
import type { StoryEntry } from '../StoryEntry';
import { fullWidth } from './fullWidth';

/**
 * Draws the same row for both switch components. The second switch shows the opposite of isOn and
 * negates what it reports: turning it on reports true, which sets isOn to false, and the first one
 * goes off. The disabled ones have fixed values and no handler. The rows are keyed by displayName,
 * so the two components need different ones.
 */
function Switches() {
  const [isOn, setIsOn] = useState(true);
  return (
    <VStack spacing={16}>
      {[SwitchAndroid, SwitchNative].map((Switch) => (
        <HStack key={Switch.displayName} spacing={16}>
          <Switch aria-label="On" value={isOn} onValueChange={setIsOn} />
          <Switch aria-label="Off" value={!isOn} onValueChange={(value) => setIsOn(!value)} />
          <Switch aria-label="On, disabled" value disabled />
          <Switch aria-label="Off, disabled" value={false} disabled />
        </HStack>
      ))}
      <SwitchAndroid aria-label="Linked" androidIcon="ui/link" value={isOn} onValueChange={setIsOn} />
    </VStack>
  );
}

/** What it holds stays as it is; each request makes it render again. */
function RefusingOwner() {
  const [requests, setRequests] = useState<string[]>([]);
  // Turns any value into text, so it serves both the switch and the slider: asking for on and then
  // for 35 shows true 35. The new array makes React render even when the same value is asked for
  // twice, and the controls are handed false and 20 again.
  const refuse = (value: unknown) => setRequests((earlier) => [...earlier, String(value)]);
  return (
    <VStack spacing={16}>
      <SwitchAndroid aria-label="Refused switch" value={false} onValueChange={refuse} />
      <BasicSlider
        aria-label="Refused slider"
        value={20}
        minimumValue={0}
        maximumValue={100}
        step={1}
        onSlidingComplete={refuse}
      />
      <Typography testID="requests">{requests.join(' ')}</Typography>
    </VStack>
  );
}

/** Counts what every control in it reports. */
function NestedControls() {
  const [reports, setReports] = useState<string[]>([]);
  // Returns a handler that adds its name to the list and ignores the value it is called with. The
  // names appear in order of arrival, which shows who was told of a press: switch alone means that
  // the row around it was not, while switch and row together mean that both were.
  const report = (name: string) => () => setReports((earlier) => [...earlier, name]);
  // Each row has a handler of its own besides that of the control in it. The rows share the name
  // row, except for the last, which reports schedule or evening.
  return (
    <View style={fullWidth}>
      <ListItem
        testID="row-with-switch"
        primary="Switch"
        onPress={report('row')}
        rightDetail={<SwitchAndroid testID="switch" value={false} onValueChange={report('switch')} />}
      />
      <ListItem
        testID="row-with-phone-switch"
        primary="Phone switch"
        onPress={report('row')}
        rightDetail={
          <SwitchNative testID="phone-switch" value={false} onValueChange={report('phone-switch')} />
        }
      />
      <ListItem
        testID="row-with-radio"
        primary="Radio button"
        onPress={report('row')}
        rightDetail={<RadioButton testID="radio" onPress={report('radio')} />}
      />
      <ListItem
        testID="row-with-checkbox"
        primary="Checkbox"
        onPress={report('row')}
        rightDetail={<Checkbox testID="checkbox" onPress={report('checkbox')} />}
      />
      <CheckboxItem testID="item-box" label="Checkbox with label" onPress={report('item')} />
      <ListItem
        primary="Schedule"
        onPress={report('schedule')}
        rightDetail={<SwitchAndroid aria-label="Evening" value onValueChange={report('evening')} />}
      />
      <Typography testID="reports" style={{ padding: 16 }}>
        {reports.join(' ')}
      </Typography>
    </View>
  );
}

function RadioButtons() {
  // Has to equal one of the options in the group for a button to be chosen. The two disabled
  // buttons stand outside the group and don't follow it.
  const [channel, setChannel] = useState('Broadcast');
  return (
    <VStack spacing={8}>
      <RadioButtonGroup options={['Broadcast', 'Direct']} value={channel} onValueChange={setChannel} />
      <HStack>
        <RadioButton aria-label="Disabled, chosen" selected enabled={false} />
        <RadioButton label="Disabled" enabled={false} />
      </HStack>
    </VStack>
  );
}

/**
 * All enabled boxes share one flag, so pressing any of them changes them all. Empty shows the
 * opposite, and is therefore unchecked at the start. Partly passes indeterminate along with the
 * flag, and that mark stays whatever the flag is.
 */
function Checkboxes() {
  const [isChecked, setIsChecked] = useState(true);
  const toggle = () => setIsChecked((checked) => !checked);
  return (
    <VStack spacing={8}>
      <HStack>
        <Checkbox aria-label="Plain" value={isChecked} onPress={toggle} />
        <Checkbox aria-label="Partly" value={isChecked} indeterminate onPress={toggle} />
        <Checkbox aria-label="Wrong" value={isChecked} error onPress={toggle} />
        <Checkbox aria-label="Empty" value={!isChecked} onPress={toggle} />
        <Checkbox aria-label="Disabled, checked" value enabled={false} />
        <Checkbox aria-label="Disabled" enabled={false} />
      </HStack>
      <CheckboxItem label="Keep me informed about new devices" value={isChecked} onPress={toggle} />
    </VStack>
  );
}

function Chips() {
  const [categories, setCategories] = useState(['lights']);
  // Removes a chosen category and appends one that isn't: from lights, pressing sensors gives
  // lights and sensors, and pressing lights then leaves sensors. The last one can be removed too,
  // which leaves an empty list.
  const toggle = (category: string) =>
    setCategories((chosen) =>
      chosen.includes(category) ? chosen.filter((other) => other !== category) : [...chosen, category],
    );
  // The upper chips only show their looks, with empty handlers or none. The selection below takes
  // a list, so several chips can be active, unlike in ThemeSelection, which passes a single
  // variant.
  return (
    <VStack spacing={16}>
      <HStack spacing={8} style={{ flexWrap: 'wrap' }}>
        <Chip onPress={() => {}}>Assist</Chip>
        <Chip icon="ui/time" onPress={() => {}}>
          With icon
        </Chip>
        <Chip variant="suggestion" onPress={() => {}}>
          Suggestion
        </Chip>
        <Chip elevated onPress={() => {}}>
          Elevated
        </Chip>
        <Chip circleColor="#ff8a00" onPress={() => {}}>
          Amber
        </Chip>
        <Chip variant="filter" trailingIcon="ui/arrowExpand" onPress={() => {}}>
          All rooms
        </Chip>
        <Chip icon="ui/time" enabled={false}>
          Disabled
        </Chip>
        <Chip variant="filter" active enabled={false}>
          Disabled, active
        </Chip>
      </HStack>
      <View style={fullWidth}>
        <ChipSelection
          selectable={[
            { label: 'Lights', value: 'lights' },
            { label: 'Switches', value: 'switches' },
            { label: 'Sensors', value: 'sensors' },
            { label: 'Furniture fittings', value: 'furniture' },
          ]}
          selected={categories}
          onSelect={toggle}
        />
      </View>
    </VStack>
  );
}

/**
 * Only the first view has an icon, which shows a segment with one next to segments without.
 */
const views = [
  { label: 'Day', value: 'day', icon: 'ui/time' },
  { label: 'Week', value: 'week' },
  { label: 'Month', value: 'month' },
];

function SegmentedControls() {
  // Starts with week because it is in both lists used below: slice(1) drops Day, leaving Week and
  // Month. Choosing Day in the upper controls gives the lower two a selected value that none of
  // their segments has.
  const [view, setView] = useState('week');
  // All four follow the same view. The last one is disabled, but still shows what is chosen in the
  // others. The second takes flexItems and a density of -1, to compare with the first.
  return (
    <VStack spacing={24}>
      <SegmentedButtons selectable={views} selected={view} onSelect={setView} />
      <SegmentedButtons flexItems density={-1} selectable={views} selected={view} onSelect={setView} />
      <SegmentedControl selectable={views.slice(1)} selected={view} onSelect={setView} />
      <SegmentedControl enabled={false} selectable={views.slice(1)} selected={view} onSelect={setView} />
    </VStack>
  );
}

/**
 * The group text is compared exactly, so an entry spelled differently would get a heading of its
 * own. The order here is the order within the group.
 */
export const controls: readonly StoryEntry[] = [
  { id: 'switches', title: 'Switches', group: 'Controls', render: () => <Switches /> },
  { id: 'radio-buttons', title: 'Radio buttons', group: 'Controls', render: () => <RadioButtons /> },
  { id: 'checkboxes', title: 'Checkboxes', group: 'Controls', render: () => <Checkboxes /> },
  { id: 'chips', title: 'Chips', group: 'Controls', render: () => <Chips /> },
  { id: 'segmented', title: 'Segmented controls', group: 'Controls', render: () => <SegmentedControls /> },
  {
    id: 'input-labels',
    title: 'Texts around an input',
    group: 'Controls',
    // Label and bottom texts stand without an input between them, so the required mark, the
    // supporting text and the error can be seen by themselves.
    render: () => (
      <VStack>
        <InputLabel label="Broker address" required />
        <TextInputBottomText supportingText="12 of 64 characters" textColor="secondary" />
        <TextInputBottomText supportingText="This address is taken" error />
      </VStack>
    ),
  },
  { id: 'nested-controls', title: 'Controls in rows', group: 'Controls', render: () => <NestedControls /> },
  {
    id: 'refusing-owner',
    title: 'Owner that refuses a change',
    group: 'Controls',
    render: () => <RefusingOwner />,
  },
];
