/*
 * Holds stories for light, scene, lock and power controls: small components that own the state a
 * control needs, feed it in and take its callbacks back. Several pass those callbacks through
 * useReports, which writes them as text into the page, so a scenario can read what a control said
 * and in what order. Values live in React state, which redraws, or in Reanimated shared values,
 * which don't; Brightness keeps both and has to keep them in step. The exported list ties the
 * components to their story ids.
 */
import { useRef, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { BasicSlider, HStack, type StoryEntry, Typography, VStack, type WheelColor } from '@/design-system';
import type { ColorEffectSpeed } from '@/mesh/lights/ColorEffectSpeed';
import { hsvToHex } from '../color/colorTexts';
import { useCustomTokens } from '../color/useCustomTokens';
import {
  ActionSelectionButtonColor,
  ActionSelectionButtonColorRun,
  ActionSelectionButtonTunable,
} from '../controls/actionSelectionButtons';
import { BrightnessControl } from '../controls/BrightnessControl';
import { ColorRunView } from '../controls/ColorRunView';
import { ColorWheelPicker } from '../controls/ColorWheelPicker';
import { valueAnimationDuration } from '../controls/controlConstants';
import { FavoriteColors } from '../controls/FavoriteColors';
import { LockButton } from '../controls/LockButton';
import { OnOffButton } from '../controls/OnOffButton';
import { RadialSlider } from '../controls/RadialSlider';
import { SceneActivationButton } from '../controls/SceneActivationButton';
import { SceneIconButton } from '../controls/SceneIconButton';
import { PresetIcon, SceneIconConstructor } from '../controls/SceneIconConstructor';
import { TemperatureSlider } from '../controls/TemperatureSlider';
import { getTemperatureColor, useTemperatureColors } from '../controls/temperatureColors';

const group = 'Controls';

/** What a control reported, for scenarios to read. */
function useReports() {
  // Keeps all the reports until the story unmounts, though only the last 12 are drawn.
  const [reports, setReports] = useState<string[]>([]);
  // The outer call fixes the kind and the inner one takes the value, so report('end')({ h: 0.31,
  // s: 0.73 }) adds "end h=0.31 s=0.73". The updater form matters: two reports in one event both
  // land, since each builds on the former list and not on the one from the last render.
  const report = (kind: string) => (value: unknown) =>
    setReports((former) => [...former, `${kind} ${format(value)}`]);
  return [
    <Typography key="reports" testID="reports">
      {reports.slice(-12).join(', ')}
    </Typography>,
    report,
  ] as const;
}

/**
 * Turns a value into short text and calls itself for the parts of an object, so nested numbers are
 * rounded too.
 */
const format = (value: unknown): string => {
  // Rounds to three decimals without padding: 0.123456 reads 0.123, and 0.5 stays 0.5. This keeps
  // the noise of floating point out of the text that scenarios compare.
  if (typeof value === 'number') return String(Math.round(value * 1000) / 1000);
  // The check for null is needed because its typeof is 'object' and Object.entries would throw on
  // it. An empty string stays empty, so report('stop')('') leaves just the kind and a space.
  if (typeof value !== 'object' || value === null) return String(value);
  return Object.entries(value)
    .map(([name, part]) => `${name}=${format(part)}`)
    .join(' ');
};

/** The ring and a plain slider hold the same value, in a page that scrolls. */
function Brightness() {
  // The ring needs its size as a number, so it is left out until the first layout has given a
  // width above 0.
  const { width, onLayout } = useMeasured();
  // The same number is held twice: the shared value goes to the ring, and React state goes to the
  // text and the plain slider, because a change of a shared value doesn't render the component.
  const value = useSharedValue(0.4);
  const [shown, setShown] = useState(0.4);
  const [reports, report] = useReports();
  return (
    <VStack spacing={24} onLayout={onLayout} style={{ minHeight: 1700 }}>
      {width > 0 ? (
        <VStack alignItems="center">
          <RadialSlider
            size={width}
            sharedValue={value}
            useThumbIndicator
            label="Brightness"
            onValueChange={(changed) => {
              // Brings the React copy, and with it the plain slider, up to what the ring reports.
              setShown(changed);
              report('step')(changed);
            }}
            onComplete={(final) => {
              setShown(final);
              report('end')(final);
            }}
            onPress={() => {
              // Switches between the two ends: 0.4 goes to 0, and 0 goes to 1, not back to 0.4.
              // The shared value is read, so a press during the animation judges by how far the
              // value has got.
              const next = value.get() > 0 ? 0 : 1;
              value.set(withTiming(next, { duration: valueAnimationDuration }));
              // The text and the plain slider jump to the target at once, while the shared value
              // is still on its way there.
              setShown(next);
              report('press')(next);
            }}
            onOffTestID="power"
          />
        </VStack>
      ) : null}
      <Typography testID="value">{String(shown)}</Typography>
      <BasicSlider
        aria-label="Value"
        value={shown}
        onValueChange={(changed) => {
          // Both copies have to be written here. Without this line the ring would stay where it
          // was while the text moved on.
          value.set(changed);
          setShown(changed);
        }}
      />
      {reports}
    </VStack>
  );
}

/**
 * Measures the view that is given onLayout and caps its width at 324: a view 360 wide gives 324,
 * one 300 wide gives 300. The width is 0 until the first layout, which the caller has to take as
 * not measured yet.
 */
function useMeasured() {
  const [width, setWidth] = useState(0);
  return {
    width,
    onLayout: ({ nativeEvent }: { nativeEvent: { layout: { width: number } } }) =>
      setWidth(Math.min(nativeEvent.layout.width, 324)),
  };
}

/**
 * Milliseconds between sending a value and the lamp taking it over.
 */
const MESSAGE_TIME = 200;

/** A lamp that takes its time: it tells each step that it was sent when the finger is elsewhere. */
function SlowLamp() {
  const [lightness, setLightness] = useState(0.2);
  const [sent, setSent] = useState<string[]>([]);
  // A ref and not state: the handlers of a slide have to see at once that a message is on its way,
  // without waiting for a render.
  const onItsWay = useRef<Promise<void>>(undefined);
  // Logs the value at the moment of sending, but takes it over as the lightness only after
  // MESSAGE_TIME. The promise it returns settles after the lightness is set and the ref is
  // cleared, so whoever awaits it can send the next value.
  const send = (value: number) => {
    setSent((former) => [...former, format(value)]);
    const message = new Promise<void>((done) => setTimeout(done, MESSAGE_TIME)).then(() => {
      setLightness(value);
      onItsWay.current = undefined;
    });
    onItsWay.current = message;
    return message;
  };
  return (
    <VStack spacing={24} alignItems="center">
      <BrightnessControl
        value={lightness}
        label="Brightness"
        onValueChange={(value) => {
          // Steps that come while a message is on its way are dropped, not queued. Of steps at 0,
          // 50 and 250 ms, the first and the last are sent.
          if (!onItsWay.current) send(value);
        }}
        onComplete={async (value) => {
          // The final value must not be dropped like a step, so it waits for the message on its
          // way and is sent after it. With nothing on its way this awaits undefined and goes on
          // almost at once.
          await onItsWay.current;
          await send(value);
        }}
        onPress={() => send(lightness > 0 ? 0 : 1)}
      />
      <Typography testID="sent">{sent.join(' ')}</Typography>
      <Typography testID="lightness">{format(lightness)}</Typography>
    </VStack>
  );
}

function DisabledBrightness() {
  return <RadialSlider sharedValue={useSharedValue(0.7)} label="Brightness" disabled />;
}

/**
 * The current colour and the favourites are linked only by equal numbers: a favourite is marked
 * when both h and s match exactly, and findIndex gives -1 when none does. The same colour can be
 * added twice, and then the first of the two is marked. While the favourites are edited, the wheel
 * is disabled.
 */
function Colors() {
  const [value, setValue] = useState<WheelColor>({ h: 0.31, s: 0.73 });
  const [colors, setColors] = useState<WheelColor[]>([]);
  const [isEditMode, setEditMode] = useState(false);
  const [reports, report] = useReports();
  return (
    <VStack spacing={24} alignItems="center">
      <ColorWheelPicker
        value={value}
        disabled={isEditMode}
        onChangeValue={setValue}
        onSlidingComplete={(color) => {
          // Only the end of a slide is reported. The steps before it set the value silently, so
          // they don't push older entries out of the 12 that are drawn.
          setValue(color);
          report('end')(color);
        }}
        testID="wheel"
      />
      <FavoriteColors
        colors={colors.map(({ h, s }) => hsvToHex(h, s, 1))}
        isEditMode={isEditMode}
        selectedIndex={colors.findIndex(({ h, s }) => h === value.h && s === value.s)}
        onAdd={() => setColors([...colors, value])}
        onDelete={(index) => setColors(colors.filter((_, at) => at !== index))}
        onSelect={(index) => setValue(colors[index]!)}
        onToggleMode={setEditMode}
      />
      {reports}
    </VStack>
  );
}

function Temperature() {
  // Not on the scale of minValue and maxValue: it starts at 0.5, while those are 2700 and 5000.
  // The favourites keep the same kind of number, so indexOf can find the current one among them.
  const [value, setValue] = useState(0.5);
  const [favorites, setFavorites] = useState<number[]>([]);
  const [isEditMode, setEditMode] = useState(false);
  const [reports, report] = useReports();
  const colors = useTemperatureColors();
  return (
    <VStack spacing={24} alignItems="center">
      <TemperatureSlider
        value={value}
        minValue={2700}
        maxValue={5000}
        disabled={isEditMode}
        onSlidingComplete={(temperature) => {
          // Set only when the slide ends, so the marked favourite doesn't change before that.
          setValue(temperature);
          report('end')(temperature);
        }}
        testID="disc"
      />
      <FavoriteColors
        colors={favorites.map((favorite) => getTemperatureColor(colors, favorite))}
        isEditMode={isEditMode}
        selectedIndex={favorites.indexOf(value)}
        onAdd={() => setFavorites([...favorites, value])}
        onDelete={(index) => setFavorites(favorites.filter((_, at) => at !== index))}
        onSelect={(index) => setValue(favorites[index]!)}
        onToggleMode={setEditMode}
      />
      {reports}
    </VStack>
  );
}

/** With as many favourites as there can be. */
function Favorites() {
  const [isEditMode, setEditMode] = useState(false);
  // Ten hues in steps of 0.1, from 0 to 0.9. A hue of 1 would be the same red as 0.
  const colors = Array.from({ length: 10 }, (_, index) => hsvToHex(index / 10, 0.8, 1));
  // An index into the ten colours above. It stays valid because adding and deleting do nothing
  // here.
  const [selectedIndex, setSelected] = useState(3);
  return (
    <FavoriteColors
      colors={colors}
      isEditMode={isEditMode}
      selectedIndex={selectedIndex}
      onAdd={() => {}}
      onDelete={() => {}}
      onSelect={setSelected}
      onToggleMode={setEditMode}
    />
  );
}

function ColorRun() {
  const [reports, report] = useReports();
  // Null means that no run is active: starting stores the speed, and stopping goes back to null.
  const [run, setRun] = useState<ColorEffectSpeed | null>(null);
  return (
    <VStack spacing={24}>
      <ColorRunView
        run={run}
        onStart={(speed) => {
          setRun(speed);
          report('start')(speed);
        }}
        onStop={() => {
          setRun(null);
          report('stop')('');
        }}
      />
      {reports}
    </VStack>
  );
}

function Lock() {
  // Flips only when the button calls onPress. The activation time is handed to the button, and no
  // timer runs here.
  const [isLocked, setLocked] = useState(false);
  return (
    <LockButton
      isLocked={isLocked}
      activationDuration={5000}
      label={isLocked ? 'Locked' : 'Unlocked'}
      labelTitle="Status"
      onPress={() => setLocked(!isLocked)}
    />
  );
}

function Power() {
  // A boolean here, while the second button gets the number 0, so both forms of the value are
  // drawn. The hook call inside the JSX is allowed because it runs on each render and in the same
  // order.
  const isOn = useSharedValue(true);
  return (
    <HStack spacing={24} alignItems="center">
      <OnOffButton
        sharedValue={isOn}
        size={194}
        variant="outlined"
        onPress={() => isOn.set(!isOn.get())}
        aria-label="Socket"
      />
      <OnOffButton sharedValue={useSharedValue(0)} size={96} aria-label="Off" />
    </HStack>
  );
}

const LightActions = () => (
  <HStack spacing={8} padding={16} justifyContent="center">
    <ActionSelectionButtonTunable />
    <ActionSelectionButtonColor />
    <ActionSelectionButtonColorRun />
  </HStack>
);

function SceneActivation() {
  const red = useCustomTokens()['md.custom.color.red'];
  const [reports, report] = useReports();
  return (
    <VStack spacing={24} alignItems="center">
      <SceneActivationButton
        icon="ui/sunset"
        backgroundColor={red}
        onPress={() => report('recall')('')}
        testID="recall"
      />
      <SceneIconButton icon="ui/sunset" backgroundColor={red} aria-label="Sunset" />
      {reports}
    </VStack>
  );
}

function SceneSymbol() {
  // Icon and colour both start undefined, so the story opens with nothing chosen.
  const [icon, setIcon] = useState<string>();
  const [color, setColor] = useState<string>();
  return <SceneIconConstructor icon={icon} color={color} onIconChange={setIcon} onColorChange={setColor} />;
}

function PresetIcons() {
  const custom = useCustomTokens();
  return (
    <HStack spacing={16}>
      <PresetIcon icon="ui/sunset" backgroundColor={custom['md.custom.color.warm']} />
      <PresetIcon icon="ui/sun" backgroundColor={custom['md.custom.color.cold']} />
      <PresetIcon icon="ui/moon" backgroundColor={custom['md.custom.color.gray']} />
    </HStack>
  );
}

/**
 * Each render makes an element instead of calling the function, so the hooks inside belong to that
 * component and its state goes when the story unmounts.
 */
export const controls: readonly StoryEntry[] = [
  { id: 'control.radialSlider', title: 'Brightness', group, render: () => <Brightness /> },
  { id: 'control.slowLamp', title: 'Brightness of a slow lamp', group, render: () => <SlowLamp /> },
  { id: 'control.disabled', title: 'Without a connection', group, render: () => <DisabledBrightness /> },
  { id: 'control.colorPicker', title: 'Colour', group, render: () => <Colors /> },
  { id: 'control.temperatureSlider', title: 'Colour temperature', group, render: () => <Temperature /> },
  { id: 'control.favorites', title: 'Favourite colours', group, render: () => <Favorites /> },
  { id: 'control.colorRunButton', title: 'Colour run', group, render: () => <ColorRun /> },
  { id: 'control.lockButton', title: 'Lock', group, render: () => <Lock /> },
  { id: 'control.onOffButton', title: 'Power buttons', group, render: () => <Power /> },
  {
    id: 'control.actionSelectionButton',
    title: 'What a light can do',
    group,
    render: () => <LightActions />,
  },
  { id: 'scene.sceneActivationButton', title: 'Recall a scene', group, render: () => <SceneActivation /> },
  { id: 'scene.sceneIconConstructor', title: 'Symbol of a scene', group, render: () => <SceneSymbol /> },
  { id: 'scene.presetIcon', title: 'Icons of presets', group, render: () => <PresetIcons /> },
];
