import { ModelId } from '@/bluetooth-mesh/values/ModelId';

/** Models with bound states. Those on one element share their list of subscriptions, as the standard has it. */
const families: readonly (readonly (keyof typeof ModelId.mesh)[])[] = [
  [
    'GENERIC_ON_OFF_SERVER',
    'GENERIC_LEVEL_SERVER',
    'GENERIC_POWER_ON_OFF_SERVER',
    'GENERIC_POWER_ON_OFF_SETUP_SERVER',
    'LIGHT_LIGHTNESS_SERVER',
    'LIGHT_LIGHTNESS_SETUP_SERVER',
    'LIGHT_CTL_SERVER',
    'LIGHT_CTL_SETUP_SERVER',
    'LIGHT_CTL_TEMPERATURE_SERVER',
    'LIGHT_HSL_SERVER',
    'LIGHT_HSL_SETUP_SERVER',
    'LIGHT_HSL_HUE_SERVER',
    'LIGHT_HSL_SATURATION_SERVER',
    'LIGHT_LC_SERVER',
    'LIGHT_LC_SETUP_SERVER',
  ],
  ['SCENE_SERVER', 'SCENE_SETUP_SERVER', 'SCHEDULER_SERVER', 'SCHEDULER_SETUP_SERVER'],
  ['SENSOR_SERVER', 'SENSOR_SETUP_SERVER'],
  ['TIME_SERVER', 'TIME_SETUP_SERVER'],
];

const firstOfFamily = new Map(
  families.flatMap((family) => {
    const [first, ...others] = family.map((name) => ModelId.mesh[name].asNumber);
    return others.map((model) => [model, first!]);
  }),
);

/** The model under whose number the subscriptions of a model are kept. */
export const subscriptionOwner = (model: number): number => firstOfFamily.get(model) ?? model;
