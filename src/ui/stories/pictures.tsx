/*
 * Builds the stories for drawings, device pictures, animations and the views made around them.
 * Lists of names and device types at module level are mapped to one picture per entry, so
 * extending a story usually means adding to its list. Small components hold state where a story
 * reacts to presses: the gateway's step, the visible bottom part, and the chosen icon and colour.
 * The entries at the end only choose a component and the box around it, and the shared styles
 * follow them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, type IconKind, type StoryEntry, Typography, useToggle } from '@/design-system';
import { AwakeInstructionsView } from '../attention/AwakeInstructionsView';
import { BatteryAwaitAttentionView } from '../attention/BatteryAwaitAttentionView';
import { BatteryView } from '../attention/BatteryView';
import { EnoceanTeachInView } from '../attention/EnoceanTeachInView';
import { NetworkOptimizationView } from '../attention/NetworkOptimizationView';
import { IconConstructor } from '../color/IconConstructor';
import { symbols } from '../color/symbols';
import { useCustomTokens } from '../color/useCustomTokens';
import { ListItemDeviceButton } from '../device-icons/ListItemDeviceButton';
import { BluetoothIndicator } from '../layout/BluetoothIndicator';
import {
  BottomContainerLayout,
  BottomContainerLayoutBottom,
  BottomContainerLayoutTop,
} from '../layout/BottomContainerLayout';
import { PageDots } from '../layout/PageDots';
import { AnimationPlayer } from '../pictures/animations/AnimationPlayer';
import type { GatewayAnimation } from '../pictures/animations/artboards';
import type { DrawingName } from '../pictures/DrawingSource';
import {
  FurnitureSensorPlaceholder,
  FurnitureSwitchPlaceholder,
  RemoteChannelPlaceholder,
  RemoteEcoPlaceholder,
} from '../pictures/devicePlaceholders';
import { drawings } from '../pictures/drawings';
import { Image } from '../pictures/Image';
import { ImagePlaceholder } from '../pictures/ImagePlaceholder';
import { illustrations } from '../pictures/illustrations';
import { Logo, SingleLineLogo } from '../pictures/Logo';
import { onboardingPictures } from '../pictures/onboardingPictures';
import { SwitchImage } from '../switch-views/SwitchImage';

/**
 * Object.keys returns plain strings, so the cast restores the names that Image expects for a
 * drawing. A drawing added to the record appears in the sheet without a change here, unless the
 * filter below leaves it out.
 */
const names = Object.keys(drawings) as DrawingName[];
/**
 * Leaves out names whose first path segment is exactly one of these three. The anchor and the
 * slash both count: 'badge/new' is dropped, while 'badges/new' and 'ui/logo/new' stay.
 */
const isSheetPicture = (name: string) => !/^(onboarding|badge|logo)\//.test(name);

/** All of them side by side, to compare their weight and size. */
const Sheet = ({ size }: { size: number }) => (
  <View style={styles.sheet}>
    {names.filter(isSheetPicture).map((name) => (
      <View key={name} style={{ width: size }}>
        <Image source={{ drawing: name }} style={{ width: size, height: size }} />
        <Typography variant="labelSmall" align="center" numberOfLines={1}>
          {name}
        </Typography>
      </View>
    ))}
  </View>
);

/** As a phone crops them. */
const OnboardingPictures = () => (
  <View style={styles.sheet}>
    {[onboardingPictures.welcome, onboardingPictures.control, ...onboardingPictures.moods].map((picture) => (
      <Image key={picture.drawing} source={picture} contentFit="cover" style={{ width: 173, height: 375 }} />
    ))}
  </View>
);

/**
 * Only the type is handed to SwitchImage, so these strings alone decide what is drawn. They are
 * React keys too, and a duplicate would clash.
 */
const switchTypes = [
  'com.orvanta.wallswitch.us',
  'com.orvanta.enocean.switch.single',
  'com.orvanta.enocean.switch.double',
  'com.orvanta.multisensor',
  'com.orvanta.wallcontroller',
  'com.orvanta.pushbutton',
  'de.jung.wallswitch.1button.mains',
  'de.jung.wallswitch.2button.mains',
];

/**
 * These are finished elements, not components, created once when the module loads. Their keys are
 * needed twice: for the array itself, and for the story that reads placeholder.key to key the box
 * around each of them.
 */
const placeholders = [
  <FurnitureSensorPlaceholder key="sensor" />,
  <FurnitureSensorPlaceholder key="sensorBattery" batteryDevice />,
  <FurnitureSwitchPlaceholder key="switch" />,
  <RemoteChannelPlaceholder key="remote" />,
  <RemoteEcoPlaceholder key="remoteEco" />,
];

/**
 * The order is the order in which presses walk through the animations, and the length also sets
 * the number of dots.
 */
const gatewayAnimations: readonly GatewayAnimation[] = [
  'Off',
  'Powered',
  'BLE Connecting',
  'BLE Connected',
  'Internet Connecting',
  'Internet Connected',
];

function GatewayStates() {
  // Counts presses and is never reset; the remainder turns it into an index. With six animations,
  // the fifth press shows index 5, 'Internet Connected', the sixth returns to 'Off', and the
  // seventh gives 7 % 6 = 1, 'Powered'.
  const [state, setState] = useState(0);
  // The remainder always lies within the list because the list isn't empty, which is what the
  // non-null assertion depends on. An empty list would give NaN as the index and undefined as the
  // animation.
  const animation = gatewayAnimations[state % gatewayAnimations.length]!;
  return (
    <View style={styles.column}>
      <AnimationPlayer resource="wakeup" artboard="Gateway" animation={animation} />
      <PageDots size={gatewayAnimations.length} activeIndex={state % gatewayAnimations.length} />
      <Button variant="text" onPress={() => setState(state + 1)}>
        {animation}
      </Button>
    </View>
  );
}

/**
 * The button that hides the bottom is placed in the top part, so it doesn't vanish along with what
 * it hides and can bring it back.
 */
function TwoPartLayout() {
  const [isBottomShown, toggleBottom] = useToggle(true);
  return (
    <View style={{ height: 320 }}>
      <BottomContainerLayout bottomVisible={isBottomShown}>
        <BottomContainerLayoutTop>
          <Typography>The page</Typography>
          <Button variant="text" onPress={toggleBottom}>
            Press to hide/show bottom
          </Button>
        </BottomContainerLayoutTop>
        <BottomContainerLayoutBottom>
          <Typography>Its buttons</Typography>
        </BottomContainerLayoutBottom>
      </BottomContainerLayout>
    </View>
  );
}

const deviceTypes = [
  'com.orvanta.led.white',
  'com.orvanta.led.multiwhite.spot',
  'com.orvanta.led.rgb',
  'com.orvanta.socket',
  'com.orvanta.pushlock',
  'com.orvanta.enocean.switch.double',
  'com.orvanta.remote',
];

/**
 * Draws the seven types twice, first active and then inactive, for fourteen tiles in two sheets.
 * The lock is the one type that gets the tertiary variant.
 */
const DeviceTiles = () => (
  <>
    {[false, true].map((inactive) => (
      <View key={String(inactive)} style={styles.sheet}>
        {deviceTypes.map((type) => (
          <ListItemDeviceButton
            key={type}
            deviceType={type}
            inactive={inactive}
            variant={type === 'com.orvanta.pushlock' ? 'tertiary' : 'primary'}
            isConfigured={false}
          />
        ))}
      </View>
    ))}
  </>
);

function SceneIcon() {
  const custom = useCustomTokens();
  const [icon, setIcon] = useState<IconKind>('ui/scene');
  // The token gives only the first value. After that the state holds the colour itself, so a
  // change of theme doesn't replace it, even if nothing was picked yet.
  const [color, setColor] = useState(custom['md.custom.color.red']);
  // The constructor gets its current values from here and reports changes through the two setters,
  // so it shows a new choice only because this component renders again.
  return (
    <IconConstructor
      icon={icon}
      icons={symbols}
      color={color}
      onIconChange={setIcon}
      onColorChange={setColor}
    />
  );
}

const group = 'Pictures';

export const pictures: readonly StoryEntry[] = [
  {
    id: 'images.svg',
    title: 'All drawings',
    group,
    render: () => <Sheet size={104} />,
  },
  { id: 'onboarding', title: 'Onboarding', group, render: () => <OnboardingPictures /> },
  {
    id: 'images.illustartions',
    title: 'Picture with a text',
    group,
    // The box gives the placeholder a fixed height of 310; the device and battery stories use the
    // same style for theirs.
    render: () => (
      <View style={styles.placeholder}>
        <ImagePlaceholder image={illustrations.devicecloud} title="Your devices, from anywhere" />
      </View>
    ),
  },
  {
    id: 'device-pictures',
    title: 'Devices',
    group,
    // Only the placeholders are put into boxes of fixed height. The switch images and the logos
    // are direct children of the column and bring their own size.
    render: () => (
      <View style={styles.column}>
        {placeholders.map((placeholder) => (
          <View key={placeholder.key} style={styles.placeholder}>
            {placeholder}
          </View>
        ))}
        {switchTypes.map((type) => (
          <SwitchImage key={type} switchDevice={{ type }} />
        ))}
        <Logo />
        <SingleLineLogo />
      </View>
    ),
  },
  { id: 'device-tiles', title: 'Tiles of devices', group, render: () => <DeviceTiles /> },
  {
    id: 'battery.await',
    title: 'How to wake a device',
    group,
    render: () => (
      <View style={styles.column}>
        <BatteryAwaitAttentionView deviceType="com.orvanta.furniture.sensor.battery" />
        <AwakeInstructionsView type="com.orvanta.remote" />
      </View>
    ),
  },
  { id: 'gateway', title: 'The gateway connects', group, render: () => <GatewayStates /> },
  {
    id: 'enocean.teachIn',
    title: 'EnOcean teach-in',
    group,
    render: () => <EnoceanTeachInView onPressSwitchMode={() => {}} />,
  },
  {
    id: 'views.battery',
    title: 'Low battery',
    group,
    render: () => (
      <View style={styles.placeholder}>
        <BatteryView warning />
      </View>
    ),
  },
  {
    id: 'views.networkOptimization',
    title: 'Proposal to optimize',
    group,
    render: () => (
      <NetworkOptimizationView onPressOptimizeNetwork={() => {}} onPressHideOptimizationBanner={() => {}} />
    ),
  },
  {
    id: 'components.iconConstructor',
    title: 'Icon and colour of a scene',
    group,
    render: () => <SceneIcon />,
  },
  {
    id: 'components.bottomContainerLayout',
    title: 'Page with a bottom part',
    group,
    render: () => <TwoPartLayout />,
  },
  {
    id: 'components.bluetoothIndicator',
    title: 'Bluetooth is busy',
    group,
    render: () => <BluetoothIndicator />,
  },
];

/**
 * Declared after the components that use it, which works because they read it only when they
 * render, after the module has loaded. Elements created at module level, like the placeholders,
 * must not refer to it, or loading would fail.
 */
const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  placeholder: { height: 310 },
  column: { alignItems: 'center', gap: 24 },
});
