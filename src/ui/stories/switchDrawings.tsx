/*
 * Draws one list of switches in two ways for the stories: as pictures whose buttons can be chosen,
 * and as the views for switches without targets. Both stories map over `switches`, so an entry
 * added there shows up in each. In the first, a press on any picture goes to one shared state and
 * moves the outline on all of them; the second keeps no state.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { createViewStyle, HStack, type StoryEntry } from '@/design-system';
import { ConfiguredSwitch } from '../switch-views/ConfiguredSwitch';
import type { PicturedSwitch } from '../switch-views/switchFaces';
import { UnconfiguredSwitch } from '../switch-views/UnconfiguredSwitch';

const single = 'de.jung.wallswitch.1button.mains';
const double = 'de.jung.wallswitch.2button.mains';

const switches: readonly PicturedSwitch[] = [
  { type: 'com.orvanta.wallswitch' },
  { type: 'com.orvanta.wallswitch.us' },
  { type: 'com.orvanta.enocean.switch.single' },
  { type: 'com.orvanta.enocean.switch.double' },
  { type: 'com.orvanta.multisensor' },
  { type: 'com.orvanta.wallcontroller' },
  { type: 'com.orvanta.pushbutton' },
  { type: single, layout: 'singleGangRocker' },
  { type: single, layout: 'singleGangButtons' },
  { type: double, layout: 'doubleGangRockerRocker' },
  { type: double, layout: 'doubleGangRockerButtons' },
  { type: double, layout: 'doubleGangButtonsRocker' },
  { type: double, layout: 'doubleGangButtonsButtons' },
];

const wrapping = createViewStyle({ flexWrap: 'wrap' });
const page = createViewStyle({ height: 360 });
/**
 * The types in `single` and `double` occur several times in the list, so the type alone would give
 * React duplicate keys. An entry without a layout gets a key that ends in "undefined", which is
 * still unique here.
 */
const keyOf = ({ type, layout }: PicturedSwitch) => `${type} ${layout}`;

/** They share the active button. */
function ConfiguredSwitches() {
  // Indices start at 0, so 2 outlines button 3 at first. A picture with fewer buttons has no
  // outline until a lower index is pressed.
  const [active, setActive] = useState(2);
  return (
    <HStack justifyContent="center" spacing={16} padding={16} style={wrapping}>
      {switches.map((device) => (
        <ConfiguredSwitch
          key={keyOf(device)}
          switchDevice={device}
          activeButton={active}
          onPress={setActive}
        />
      ))}
    </HStack>
  );
}

const UnconfiguredSwitches = () => (
  <HStack justifyContent="center" spacing={16} padding={16} style={wrapping}>
    {switches.map((device) => (
      <View key={keyOf(device)} style={page}>
        <UnconfiguredSwitch switchDevice={device} />
      </View>
    ))}
  </HStack>
);

const group = 'Switches';

export const switchDrawings: readonly StoryEntry[] = [
  {
    id: 'wallSwitch.configuredWallSwitch',
    title: 'Buttons of a switch',
    group,
    render: () => <ConfiguredSwitches />,
  },
  {
    id: 'wallSwitch.unconfiguredWallSwitch',
    title: 'Switches without targets',
    group,
    render: () => <UnconfiguredSwitches />,
  },
];
