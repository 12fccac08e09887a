/*
 * Turns a model and its controller into the rows of its debug page. `modelRows` finds the entry
 * for the model id in `lines`; the entry checks the class of the controller and then calls the
 * builder for it. Builders read the present state and place controller methods in the rows as
 * callbacks, so building sends nothing and a message goes out only when a row is used. An unlisted
 * id or a controller of another class gives an empty list. Rows are snapshots: a changed state
 * shows when they are built again.
 */
import { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { PropertyId, SensorSamplingFunction, StatusTriggerType } from '@/bluetooth-mesh/values/properties';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';

import { KvoPropertiesServerUIController } from '@/mesh/controllers/KvoPropertiesServerUIController';
import { LightLCServerUIController } from '@/mesh/controllers/LightLCServerUIController';
import { LightLCSetupServerUIController } from '@/mesh/controllers/LightLCSetupServerUIController';
import { LightLightnessServerUIController } from '@/mesh/controllers/LightLightnessServerUIController';
import type { ModelUIController } from '@/mesh/controllers/ModelUIController';
import { OutputUIController } from '@/mesh/controllers/OutputUIController';
import { SceneServerUIController } from '@/mesh/controllers/SceneServerUIController';
import { SchedulerServerUIController } from '@/mesh/controllers/SchedulerServerUIController';
import {
  SensorServerUIController,
  SensorSetupServerUIController,
  type SensorState,
} from '@/mesh/controllers/SensorServerUIController';
import {
  TimeServerUIController,
  TimeSetupServerUIController,
} from '@/mesh/controllers/TimeServerUIController';
import { lightControlRows } from './lightControlRows';
import type { ModelRow } from './ModelRow';

/**
 * What the promise resolves to is not used, so controller methods with different answers all fit.
 */
type Press = () => Promise<unknown>;
type Rows<Controller> = (controller: Controller) => ModelRow[];

/**
 * `shown` may be left out or undefined for a value not known yet; the row then keeps its title.
 */
const value = (title: string, shown?: string | number): ModelRow => ({ kind: 'value', title, value: shown });
const button = (title: string, press: Press): ModelRow => ({ kind: 'button', title, press });
/**
 * Drawn as text, where `button` is drawn filled.
 */
const plainButton = (title: string, press: Press): ModelRow => ({
  kind: 'button',
  title,
  press,
  isPlain: true,
});

/**
 * The full range of an unsigned 16-bit number, 0 to 65535.
 */
const lightness = { from: 0, to: 0xffff, step: 1 };
/**
 * Levels are signed 16-bit numbers, -32768 to 32767, so the middle of the slider is about 0.
 */
const levels = { from: -0x8000, to: 0x7fff, step: 1 };

/**
 * Methods are handed over detached from the controller, here and in the builders below, so one
 * that uses `this` must already be bound to it.
 */
const onOff: Rows<OutputUIController> = (output) => {
  // Both switches share the state and the way to read it, and differ only in whether the device is
  // asked to acknowledge. They therefore show the same position.
  const state = { kind: 'switch', isOn: output.onOffState, get: output.getOnOff } as const;
  return [
    { kind: 'publication' },
    { ...state, title: 'On Off', set: output.setOnOff },
    { ...state, title: 'Unacknowledged', set: output.setOnOffUnacknowledged },
  ];
};

/**
 * Each change is sent without acknowledgement while the slider moves. There is no `onFinish`, so
 * lifting the finger sends nothing more.
 */
const level: Rows<OutputUIController> = (output) => [
  {
    kind: 'slider',
    title: 'Level',
    value: output.level,
    range: levels,
    onChange: output.setLevelUnacknowledged,
  },
  plainButton('Get', output.getLevel),
];

const lightnessOfLight: Rows<LightLightnessServerUIController> = (light) => {
  // Shared by the four sliders. "Last" has no `onChange`, which makes it read-only.
  const slider = { kind: 'slider', range: lightness } as const;
  return [
    {
      ...slider,
      title: 'Lightness',
      value: light.lightnessActual,
      onChange: light.setLightnessActualUnacknowledged,
    },
    plainButton('Get actual ', light.getLightnessActual),
    {
      ...slider,
      title: 'Linear',
      value: light.lightnessLinear,
      onChange: light.setLightnessLinearUnacknowledged,
    },
    plainButton('Get linear ', light.getLightnessLinear),
    {
      ...slider,
      title: 'Default',
      value: light.lightnessDefault,
      onChange: light.setLightnessDefaultUnacknowledged,
    },
    plainButton('Get default ', light.getLightnessDefault),
    { ...slider, title: 'Last', value: light.lightnessLast },
    plainButton('Get last ', light.getLightnessLast),
  ];
};

const lightControl: Rows<LightLCServerUIController> = (light) => [
  { kind: 'switch', title: 'LC Mode', isOn: light.lcMode, set: light.setLcMode, get: light.getLCMode },
  {
    kind: 'switch',
    title: 'Occupancy Mode',
    isOn: light.occupancyMode,
    set: light.setOccupancyMode,
    get: light.getOccupancyMode,
  },
  {
    kind: 'switch',
    title: 'Light OnOff',
    isOn: light.lightOnOff,
    set: light.setLightOnOff,
    get: light.getLightOnOff,
  },
];

/**
 * The position is the role number, so the order must not change.
 */
const timeRoles = ['None', 'Time Authority', 'Time Relay', 'Time Client'];

/**
 * Compared with `undefined` because 0 is a role too and reads "None". An unread role shows no
 * value, and a number beyond the list, such as 4, reads "Prohibited".
 */
const timeRole: Rows<TimeSetupServerUIController> = ({ timeRole: role, getTimeRole }) => [
  value('Time role', role === undefined ? undefined : (timeRoles[role] ?? 'Prohibited')),
  button('Get time role', getTimeRole),
];

/**
 * The registers pass through unchanged, so an entry may be true, false or `undefined` for not
 * known.
 */
const schedules: Rows<SchedulerServerUIController> = ({ scheduleRegisters, getScheduler }) => [
  {
    kind: 'registers',
    title: 'Index overview',
    text: 'Shows which indexes contain a schedule action',
    registers: scheduleRegisters,
  },
  button('Get schedules', getScheduler),
];

/**
 * Scenes 1 and 2 read "1, 2". An unread register and an empty one both give an empty text.
 */
const scenes: Rows<SceneServerUIController> = (controller) => [
  value('Scene register', controller.scenes?.join(', ') ?? ''),
  button('Get', controller.getState),
  button('Clear all', controller.clearAll),
];

/**
 * Before descriptors are known the list falls back to empty and only the button remains. Each
 * descriptor adds six rows in a flat list, so titles repeat. A property or sampling function
 * without a name in its enum is shown as its number.
 */
const sensor: Rows<SensorServerUIController> = ({ sensorDescriptors = [], getSensorDescriptors }) => [
  ...sensorDescriptors.flatMap((descriptor) => [
    value('Sensor Property ID', PropertyId[descriptor.propertyId] ?? descriptor.propertyId),
    value('Sensor Positive Tolerance', descriptor.sensorPositiveTolerance),
    value('Sensor Negative Tolerance', descriptor.sensorNegativeTolerance),
    value(
      'Sensor Sampling Function',
      SensorSamplingFunction[descriptor.sensorSamplingFunction] ?? descriptor.sensorSamplingFunction,
    ),
    value('Sensor Measurement Period', descriptor.sensorMeasurementPeriod),
    value('Sensor Update Interval', descriptor.sensorUpdateInterval),
  ]),
  plainButton('Get Sensor Descriptors', getSensorDescriptors),
];

/**
 * Gives the same seven rows whether or not the cadence was read, with values missing until then.
 * The trigger type is compared with `undefined` so that a type numbered 0 is still looked up.
 */
const cadence = ({ cadence: known }: SensorState): ModelRow[] => [
  value('Fast Cadence High', known?.fastCadenceHigh),
  value('Fast Cadence Low', known?.fastCadenceLow),
  value('Fast Cadence Period Divisor', known?.fastCadencePeriodDivisor),
  value('Min Interval', known?.minInterval),
  value('Trigger Delta Down', known?.triggerDeltaDown),
  value('Trigger Delta Up', known?.triggerDeltaUp),
  value('Trigger Type', known?.triggerType === undefined ? undefined : StatusTriggerType[known.triggerType]),
];

const sensorSetup: Rows<SensorSetupServerUIController> = (controller) => {
  const { sensorStateMap, getSensorSettings, getSensorCadence, getSensorDescriptors } = controller;
  // Goes through the map in the order its properties were added. Each property gives its id, its
  // settings, and the cadence, with a button to read the settings and one to read the cadence. The
  // arrow functions hold on to the property, as a press passes no argument.
  const known = [...sensorStateMap].flatMap(([property, state]) => [
    value('Sensor Property ID', PropertyId[property] ?? property),
    ...(state.settings ?? []).flatMap((setting) => [
      { kind: 'text', title: PropertyId[setting] ?? String(setting) } as const,
      value('Access'),
      value('Raw'),
    ]),
    plainButton('Sensor Settings Get', () => getSensorSettings(property)),
    ...cadence(state),
    plainButton('Sensor Cadence Get', () => getSensorCadence(property)),
  ]);
  // With an empty map a line of text stands in for the sensors. The button is there in both cases,
  // as it is the way to ask for descriptors.
  return [
    ...(known.length > 0 ? known : [{ kind: 'text', title: 'No sensor descriptors known' } as const]),
    plainButton('Get Sensor Descriptors', getSensorDescriptors),
  ];
};

const vendorProperties: Rows<KvoPropertiesServerUIController> = (controller) => {
  const { properties, kvoPropertyGet, kvoUserPropertiesGet } = controller;
  // One button for each property the controller holds, with its name beside it, or its number if
  // the enum has no name for it. "Gateway Status" is offered even when the controller does not
  // list that property.
  return [
    ...[...properties].map(
      (property): ModelRow => ({
        kind: 'button',
        of: KvoPropertyId[property] ?? String(property),
        title: 'Properties Get',
        press: () => kvoPropertyGet(property),
      }),
    ),
    button('Gateway Status', () => kvoPropertyGet(KvoPropertyId.GatewayStatus)),
    button('Properties Get', kvoUserPropertiesGet),
  ];
};

/**
 * The time may be undefined until it has been heard; the row is shown all the same.
 */
const clock: Rows<TimeServerUIController> = ({ time, getTime }) => [
  { kind: 'clock', title: 'Current Time', value: time },
  button('Get time', getTime),
];

/** The rows of a model, for controllers that know its state. */
const line = <Controller extends ModelUIController>(
  { asNumber }: ModelId,
  Class: abstract new (...context: never[]) => Controller,
  rows: Rows<Controller>,
) =>
  [
    asNumber,
    (controller: ModelUIController) => (controller instanceof Class ? rows(controller) : []),
  ] as const;

const { mesh } = ModelId;

/**
 * Keyed by the number of the id, because a `Map` compares objects by identity and an equal
 * `ModelId` made elsewhere would not be found. The on-off and level servers share a controller
 * class, so the class alone could not choose the builder. This must stay below the builders: they
 * are constants and are read when the map is made. A second line with the same id would replace
 * the first.
 */
const lines = new Map([
  line(mesh.GENERIC_ON_OFF_SERVER, OutputUIController, onOff),
  line(mesh.GENERIC_LEVEL_SERVER, OutputUIController, level),
  line(mesh.LIGHT_LIGHTNESS_SERVER, LightLightnessServerUIController, lightnessOfLight),
  line(mesh.LIGHT_LC_SERVER, LightLCServerUIController, lightControl),
  line(mesh.LIGHT_LC_SETUP_SERVER, LightLCSetupServerUIController, lightControlRows),
  line(mesh.TIME_SERVER, TimeServerUIController, clock),
  line(mesh.TIME_SETUP_SERVER, TimeSetupServerUIController, timeRole),
  line(mesh.SCHEDULER_SERVER, SchedulerServerUIController, schedules),
  line(mesh.SCENE_SERVER, SceneServerUIController, scenes),
  line(mesh.SENSOR_SERVER, SensorServerUIController, sensor),
  line(mesh.SENSOR_SETUP_SERVER, SensorSetupServerUIController, sensorSetup),
  line(Vendors.orvanta.KVO_PROPERTIES_SERVER, KvoPropertiesServerUIController, vendorProperties),
]);

/** What there is to read and to set of a model. None for one that only tells how it is set up. */
export const modelRows = ({ asNumber }: ModelId, controller: ModelUIController): ModelRow[] =>
  lines.get(asNumber)?.(controller) ?? [];
