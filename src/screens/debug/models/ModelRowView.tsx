/*
 * Draws a single `ModelRow`. `ModelRowView` picks the drawing function by the row's kind and hands
 * it the row and the model; simple kinds become a list item on the spot, while switches, sliders
 * and registers have components of their own. Values and callbacks come with the row, so nothing
 * here depends on a controller. The only state kept here is whether the last settled slider call
 * failed.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import {
  BasicSlider,
  CompatIcon,
  createViewStyle,
  HStack,
  ListItem,
  Typography,
  useDrawnColors,
  VStack,
} from '@/design-system';
import type { MeshDbModel } from '@/mesh/nodes/MeshDbModel';
import { compatButtonStyle, LoadingButton } from '@/ui/buttons/AsyncButton';
import { Infobox, OptionalInfobox } from '../Infobox';
import { PublishInfo } from '../ModelListItem';
import { TimeInfobox } from '../TimeInfobox';
import type { ModelRow } from './ModelRow';

/**
 * Picks the one member of the union with the given kind, so a drawing function sees just the
 * fields of its own row.
 */
type Row<Kind extends ModelRow['kind']> = Extract<ModelRow, { kind: Kind }>;

/**
 * The mapped type demands an entry for each kind: a kind added to `ModelRow` does not compile
 * until it can be drawn here.
 */
const views: { readonly [Kind in ModelRow['kind']]: (row: Row<Kind>, model: MeshDbModel) => ReactNode } = {
  value: ({ title, value }) => <ListItem primary={title} rightDetail={<OptionalInfobox value={value} />} />,
  clock: ({ title, value }) => <ListItem primary={title} rightDetail={<TimeInfobox value={value} />} />,
  text: ({ title }) => <ListItem primary={title} />,
  // This row carries nothing but its kind; what is shown comes from the model.
  publication: (_, { publish }) => <PublishInfo value={publish} />,
  registers: (row) => <Registers {...row} />,
  switch: (row) => <BooleanState {...row} />,
  slider: (row) => <SliderRow {...row} />,
  // `of` names the thing a button acts on and puts the button at the right of a list item. Without
  // it the button stands alone.
  button: ({ title, press, isPlain, of }) => {
    // `as const` keeps the variant as the literals 'text' and 'filled' instead of widening it to a
    // string.
    const button = { title, onPressPromise: press, variant: isPlain ? 'text' : 'filled' } as const;
    return of ? (
      <ListItem primary={of} rightDetail={<LoadingButton {...button} />} />
    ) : (
      <LoadingButton {...button} style={compatButtonStyle} />
    );
  },
};

/**
 * The lookup yields a union of functions, and TypeScript cannot tell that the row fits the one
 * picked. The cast holds because kind and row come from the same object.
 */
export const ModelRowView = ({ row, model }: { row: ModelRow; model: MeshDbModel }) =>
  (views[row.kind] as (row: ModelRow, model: MeshDbModel) => ReactNode)(row, model);

/** A state of two values. The button of the present one is filled. */
function BooleanState({ title, isOn, set, get }: Omit<Row<'switch'>, 'kind'>) {
  // Each button sends a definite value instead of toggling, so pressing the filled one sends the
  // present value again. The filling follows `isOn` from the row and not the press.
  return (
    <ListItem
      primary={title}
      bottomDetail={
        <HStack spacing={8} paddingHorizontal={16} paddingBottom={8}>
          <LoadingButton title="On" variant={isOn ? 'filled' : 'outlined'} onPressPromise={() => set(true)} />
          <LoadingButton
            title="Off"
            variant={isOn ? 'outlined' : 'filled'}
            onPressPromise={() => set(false)}
          />
          <LoadingButton title="Get" variant="text" onPressPromise={get} />
        </HStack>
      }
    />
  );
}

function SliderRow({ title, value, range, onChange, onFinish }: Row<'slider'>) {
  const [hasFailed, setFailed] = useState(false);
  // Takes a function and not a promise, so an error thrown before any promise exists is caught
  // too. It never rejects, which is why callers may drop its result with `void`. A later success
  // removes the mark.
  const follow = async (tell: () => unknown) => {
    try {
      await tell();
      setFailed(false);
    } catch {
      setFailed(true);
    }
  };
  // Only the shown number is rounded, to two decimals: 0.126 reads 0.13, while the slider keeps
  // the exact value.
  return (
    <VStack>
      <ListItem
        primary={hasFailed ? `${title} ⚠` : title}
        rightDetail={<Infobox value={Math.round(value * 100) / 100} />}
      />
      <VStack paddingHorizontal={16}>
        <BasicSlider
          aria-label={title}
          value={value}
          minimumValue={range.from}
          maximumValue={range.to}
          step={range.step}
          disabled={!onChange}
          onValueChange={(changed) => void follow(() => onChange?.(changed))}
          onSlidingComplete={(final) => void follow(() => onFinish?.(final))}
        />
      </VStack>
    </VStack>
  );
}

const row = createViewStyle({ flexWrap: 'wrap' });
/**
 * An eighth of the width, so eight registers fit on a line and sixteen take two.
 */
const place = createViewStyle({ width: '12.5%', height: 44 });
const dot = createViewStyle({ width: 12, height: 12, borderRadius: 6 });

/**
 * Tells three cases apart: a coloured dot for in use, a faint dot for empty, and a help icon for
 * `undefined`, where nothing is known yet. Labels count from one, so register 0 is shown as 1.
 */
function Registers({ title, text, registers }: Row<'registers'>) {
  const tokens = useDrawnColors();
  const faint = tokens['md.sys.color.outline-variant'];
  return (
    <VStack>
      <ListItem primary={title} secondary={text} />
      <HStack paddingHorizontal={16} paddingBottom={8} style={row}>
        {registers.map((isUsed, index) => (
          <VStack
            key={String(index)}
            role="img"
            aria-label={`${index + 1} ${isUsed === undefined ? 'unknown' : isUsed ? 'in use' : 'empty'}`}
            alignItems="center"
            spacing={4}
            style={place}
          >
            {isUsed === undefined ? (
              <CompatIcon kind="ui/help" size={12} color={faint} />
            ) : (
              <View style={[dot, { backgroundColor: isUsed ? tokens['md.sys.color.primary'] : faint }]} />
            )}
            <Typography variant="labelSmall">{String(index + 1)}</Typography>
          </VStack>
        ))}
      </HStack>
    </VStack>
  );
}
