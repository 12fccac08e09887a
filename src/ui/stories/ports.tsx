/*
 * Builds the stories for the ports of a box and the tiles that sit in them. SlotStory shows ports
 * and tiles in both highlight states, DeviceConfigSlotsStory runs the real slots view with one
 * real ConfigEntry on a minimal plan, and DeviceConfigButtonsStory shows the buttons for what can
 * be plugged in. The slots view needs both the stores and the shared scroll values, so its story
 * provides them around it. Callbacks that have no effect here share one empty function.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import {
  BasicSlider,
  HStack,
  InteractionState,
  SharedScrollViewValueContext,
  type StoryEntry,
  Typography,
  VStack,
} from '@/design-system';
import { ConfigEntry } from '@/devices/box/ConfigEntry';
import type { PortPlan } from '@/devices/box/PortPlan';
import { DeviceTypeIcon } from '../device-icons/DeviceTypeIcon';
import { ConfigurationDeviceButton, ConfigurationDeviceIcon } from '../slots/ConfigurationDeviceButton';
import { DeviceConfigSlotsView } from '../slots/DeviceConfigSlotsView';
import { Slot } from '../slots/Slot';
import { SlotActive } from '../slots/SlotActive';
import { StoryStores } from './StoryStores';

const group = 'Ports of a box';
const nothing = () => {};

const types = [
  'com.orvanta.tvlift',
  'com.orvanta.led.white',
  'com.orvanta.led.multiwhite.spot',
  'com.orvanta.led.rgb.spot',
];

function Tile({ type, isHighlighted }: { type: string; isHighlighted: boolean }) {
  // The prop sets only the starting value. Cancelling clears the selection, and nothing in the
  // tile selects it again, so it stays that way until the story is mounted anew.
  const [selected, setSelected] = useState(isHighlighted);
  // The two shared values are created by hooks inside the JSX. That is allowed because they run
  // unconditionally and in the same order on each render; moving them behind a condition would
  // break the rule of hooks.
  return (
    <SlotActive
      elevation={useSharedValue(3)}
      stateValue={useSharedValue<InteractionState>(InteractionState.default)}
      selected={selected}
      width={108}
      height={50}
      label="2-3"
      onCancel={() => setSelected(false)}
    >
      <DeviceTypeIcon deviceType={type} />
    </SlotActive>
  );
}

/**
 * Two columns, the plain one first and the highlighted one second. Each has an empty slot on top
 * and one tile for each type below it.
 */
const SlotStory = () => (
  <HStack spacing={40} padding={24}>
    {[false, true].map((isHighlighted) => (
      <VStack key={String(isHighlighted)} spacing={24}>
        <Slot slotSize={50} label="2" isHighlighted={isHighlighted} />
        {types.map((type) => (
          <Tile key={type} type={type} isHighlighted={isHighlighted} />
        ))}
      </VStack>
    ))}
  </HStack>
);

/** Ports without a box behind them: tiles are moved and chosen, but not unplugged. */
const slots = [0, 1, 2, 3, 4, 5];
/**
 * Has just these three members. The cast through unknown below stops the compiler from comparing
 * it with PortPlan, so an entry that begins to use another member gets undefined at run time and
 * needs it added here. All six slots are reported as free, including the one at which the lamp is
 * created.
 */
const plan = { deselectAll: nothing, freeActuatorSlots: slots, removeActuatorConfig: nothing };

function DeviceConfigSlotsStory() {
  const window = useWindowDimensions().width;
  // Starts at the window's width and afterwards follows the slider alone; turning the device
  // doesn't change it.
  const [width, setWidth] = useState(window);
  // Created once per mount, so that the entry keeps its identity and its changes while the slider
  // renders the story again. It is selected before it is returned, so the first render already
  // shows it selected.
  const [entry] = useState(() => {
    const lamp = new ConfigEntry(plan as unknown as PortPlan, 'com.orvanta.led.white', 0, 'actuator');
    lamp.setSelected(true);
    return lamp;
  });
  // The object is new on each render, but the shared values inside it stay the same. They start at
  // 0 and no scroll view here updates them.
  const scroll = {
    contentOffsetY: useSharedValue(0),
    contentSizeHeight: useSharedValue(0),
    scrollViewHeight: useSharedValue(0),
  };
  // The slider limits the width of the slots view only, not of itself, so it stays usable at
  // narrow settings. The text rounds the value: 411.4 is shown as 411.
  return (
    <StoryStores>
      <SharedScrollViewValueContext value={scroll}>
        <View style={{ maxWidth: width }}>
          <DeviceConfigSlotsView
            availableSlots={slots}
            activeSlots={[entry]}
            highlightedSlot={0}
            onPressSlot={nothing}
            editable
          />
        </View>
        <BasicSlider
          aria-label="Width"
          minimumValue={0}
          maximumValue={1000}
          value={width}
          onValueChange={setWidth}
        />
        <Typography>{`${Math.round(width)}`}</Typography>
      </SharedScrollViewValueContext>
    </StoryStores>
  );
}

/**
 * The const assertion keeps the tuples and their literal types, so the third place is a boolean
 * and not a union with string. Here the second place is a device type.
 */
const lights = [
  ['Monochrome', 'com.orvanta.led.white', true],
  ['Tunable', 'com.orvanta.led.multiwhite.spot', false],
  ['Color', 'com.orvanta.led.rgb.spot', true],
] as const;
/**
 * Same shape as the lights, but the second place is an icon kind for ConfigurationDeviceIcon. That
 * is why the two lists are drawn by separate loops.
 */
const others = [
  ['Lock', 'devices/lock', true],
  ['Lock 5s', 'devices/lockTime', false],
  ['TV Lift', 'devices/tvLiftUp', true],
  ['Sliding Door', 'devices/slidingDoorLeft', false],
] as const;

/**
 * Equal flex gives the buttons in a row the same width whatever their label: three in the first
 * row, four narrower ones in the second.
 */
const DeviceConfigButtonsStory = () => (
  <VStack spacing={16} padding={16}>
    <HStack spacing={16} alignItems="flex-start">
      {lights.map(([label, type, available]) => (
        <ConfigurationDeviceButton
          key={label}
          label={label}
          available={available}
          onPress={nothing}
          style={{ flex: 1 }}
        >
          <DeviceTypeIcon deviceType={type} size={36} />
        </ConfigurationDeviceButton>
      ))}
    </HStack>
    <HStack spacing={16} alignItems="flex-start">
      {others.map(([label, icon, available]) => (
        <ConfigurationDeviceButton
          key={label}
          label={label}
          available={available}
          onPress={nothing}
          style={{ flex: 1 }}
        >
          <ConfigurationDeviceIcon kind={icon} />
        </ConfigurationDeviceButton>
      ))}
    </HStack>
  </VStack>
);

export const ports: readonly StoryEntry[] = [
  { id: 'deviceConfig.slots', title: 'Ports and what is plugged in', group, render: () => <SlotStory /> },
  {
    id: 'deviceConfig.slotSelection',
    title: 'Ports of a box',
    group,
    render: () => <DeviceConfigSlotsStory />,
  },
  {
    id: 'deviceConfig.buttons',
    title: 'What can be plugged in',
    group,
    render: () => <DeviceConfigButtonsStory />,
  },
];
