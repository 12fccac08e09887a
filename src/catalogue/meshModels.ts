import { sigModelIds as MeshSigModel } from '@/bluetooth-mesh/values/sigModelIds';

type Models = readonly number[];

/** The mesh models of a device, and what its groups do with them. */
export interface MeshModels {
  /** Bound to the application key on the device's own element. */
  sigModels: Models;
  /** The same on the elements that follow. */
  sigModels2?: Models;
  sigModels3?: Models;
  sigModels4?: Models;
  /** Publish to a group from the device's own element. */
  groupPublishBindings?: Models;
  /** The same from the elements that follow: the second rocker or channel, and so on. */
  groupPublishBindings2?: Models;
  /** Listen to a group's first address. */
  groupSubscribeBindings?: Models;
  /** The same from the third element: the switch on a lamp follows what the group does. */
  groupSubscribeBindings3?: Models;
  /** Listen to a group's second address, for the colour temperature. */
  groupSubscribeBindings2_multi2?: Models;
  /** Listen to a group's third address, for the hue. */
  groupSubscribeBindings2_multi3?: Models;
  /** Listen to a group's fourth address, for the saturation. */
  groupSubscribeBindings3_multi4?: Models;
}

const {
  GENERIC_ON_OFF_SERVER,
  GENERIC_ON_OFF_CLIENT,
  GENERIC_LEVEL_SERVER,
  GENERIC_LEVEL_CLIENT,
  SENSOR_SERVER,
  SENSOR_SETUP_SERVER,
  SCENE_SERVER,
  SCENE_SETUP_SERVER,
  SCENE_CLIENT,
  LIGHT_LIGHTNESS_SERVER,
  LIGHT_LIGHTNESS_CLIENT,
  LIGHT_CTL_SERVER,
  LIGHT_CTL_CLIENT,
  LIGHT_CTL_TEMPERATURE_SERVER,
  LIGHT_HSL_SERVER,
  LIGHT_HSL_CLIENT,
  LIGHT_HSL_HUE_SERVER,
  LIGHT_HSL_SATURATION_SERVER,
  LIGHT_LC_SERVER,
  LIGHT_LC_SETUP_SERVER,
} = MeshSigModel;

const sceneServers = [SCENE_SERVER, SCENE_SETUP_SERVER];
const dimmableLight = [GENERIC_ON_OFF_SERVER, GENERIC_LEVEL_SERVER, LIGHT_LIGHTNESS_SERVER, ...sceneServers];
const tunableWhiteLight = {
  sigModels: [...dimmableLight, LIGHT_CTL_SERVER],
  sigModels2: [GENERIC_LEVEL_SERVER, LIGHT_CTL_TEMPERATURE_SERVER],
};
const sensor = [SENSOR_SERVER, SENSOR_SETUP_SERVER];
const switchAndDim = [GENERIC_ON_OFF_CLIENT, GENERIC_LEVEL_CLIENT];
const allLightClients = [...switchAndDim, LIGHT_LIGHTNESS_CLIENT, LIGHT_CTL_CLIENT, LIGHT_HSL_CLIENT];
const twoRockers = { groupPublishBindings: switchAndDim, groupPublishBindings2: switchAndDim };
const fourElements = {
  sigModels: switchAndDim,
  sigModels2: [GENERIC_LEVEL_CLIENT],
  sigModels3: [GENERIC_LEVEL_CLIENT],
  sigModels4: [GENERIC_LEVEL_CLIENT],
  groupPublishBindings2: [GENERIC_LEVEL_CLIENT],
};

/** The models by which some inputs control others. */
export const inputClients = {
  switching: [GENERIC_ON_OFF_CLIENT],
  dimming: [GENERIC_LEVEL_CLIENT],
  tunable: [...switchAndDim, LIGHT_CTL_CLIENT],
} as const;

/** The device publishes to its groups from the models that also listen to them. */
const inGroups = (...models: number[]) => ({ groupPublishBindings: models, groupSubscribeBindings: models });

const tunableWhite = {
  ...tunableWhiteLight,
  ...inGroups(LIGHT_CTL_SERVER, SCENE_SERVER),
  groupSubscribeBindings2_multi2: [LIGHT_CTL_TEMPERATURE_SERVER],
};

/** The sets that device types share. */
export const meshModels = {
  /** A box, for example: its parts have models of their own. */
  none: { sigModels: [] },

  lightness: { sigModels: dimmableLight, ...inGroups(LIGHT_LIGHTNESS_SERVER, SCENE_SERVER) },
  lightnessWithController: {
    sigModels: [...dimmableLight, LIGHT_LC_SERVER, LIGHT_LC_SETUP_SERVER],
    ...inGroups(LIGHT_LIGHTNESS_SERVER, SCENE_SERVER),
    groupPublishBindings2: [LIGHT_LC_SERVER],
    groupSubscribeBindings2_multi2: [LIGHT_LC_SERVER],
  },
  tunableWhite,
  color: {
    sigModels: [...dimmableLight, LIGHT_HSL_SERVER],
    sigModels2: [GENERIC_LEVEL_SERVER, LIGHT_HSL_HUE_SERVER],
    sigModels3: [GENERIC_LEVEL_SERVER, LIGHT_HSL_SATURATION_SERVER],
    ...inGroups(LIGHT_HSL_SERVER, SCENE_SERVER),
    groupSubscribeBindings2_multi3: [LIGHT_HSL_HUE_SERVER],
    groupSubscribeBindings3_multi4: [LIGHT_HSL_SATURATION_SERVER],
  },
  lightingPad: tunableWhiteLight,
  lightingPadSensor: { ...tunableWhiteLight, groupPublishBindings: [...switchAndDim, LIGHT_CTL_CLIENT] },

  onOff: { sigModels: [GENERIC_ON_OFF_SERVER], ...inGroups(GENERIC_ON_OFF_SERVER) },
  onOffWithScenes: {
    sigModels: [GENERIC_ON_OFF_SERVER, ...sceneServers],
    ...inGroups(GENERIC_ON_OFF_SERVER, SCENE_SERVER),
  },
  jungRelay: { sigModels: [GENERIC_ON_OFF_SERVER], ...inGroups(GENERIC_ON_OFF_SERVER, SCENE_SERVER) },
  tvLift: { sigModels: [GENERIC_ON_OFF_SERVER] },
  ombrixUpDown: { sigModels: [GENERIC_LEVEL_SERVER] },

  switchInput: {
    sigModels: [GENERIC_ON_OFF_CLIENT],
    ...inGroups(GENERIC_ON_OFF_CLIENT),
  },
  dimmerInput: { sigModels: switchAndDim, ...inGroups(...switchAndDim) },
  dimOnlyInput: {
    sigModels: switchAndDim,
    ...inGroups(GENERIC_LEVEL_CLIENT),
  },
  ombrixSwitch: {
    sigModels: switchAndDim,
    ...inGroups(...switchAndDim),
  },
  socketInput: {
    sigModels: [GENERIC_ON_OFF_CLIENT],
    groupPublishBindings: switchAndDim,
    groupSubscribeBindings: allLightClients,
  },
  leggera: { ...tunableWhite, groupSubscribeBindings3: allLightClients },
  leggeraSwitch: {
    sigModels: [],
    groupPublishBindings: switchAndDim,
    groupSubscribeBindings: allLightClients,
  },
  leggeraSlider: { sigModels: [], ...inGroups(GENERIC_LEVEL_CLIENT) },

  enoceanSwitch: { sigModels: [GENERIC_ON_OFF_CLIENT], ...twoRockers },
  wallController: { sigModels: switchAndDim, ...twoRockers },
  wallSwitch: { sigModels: switchAndDim, ...twoRockers },
  jungWallSwitch: {
    sigModels: switchAndDim,
    groupPublishBindings: [...switchAndDim, SCENE_CLIENT],
  },

  remote: {
    sigModels: [...switchAndDim, LIGHT_CTL_CLIENT, LIGHT_HSL_CLIENT, SCENE_CLIENT],
    groupPublishBindings: [...switchAndDim, LIGHT_HSL_CLIENT, LIGHT_CTL_CLIENT, SCENE_CLIENT],
    groupSubscribeBindings: [
      ...switchAndDim,
      LIGHT_LIGHTNESS_CLIENT,
      LIGHT_HSL_CLIENT,
      LIGHT_CTL_CLIENT,
      SCENE_CLIENT,
    ],
  },
  fourElementRemote: { ...fourElements, groupPublishBindings: [...switchAndDim, SCENE_CLIENT] },
  furnitureSwitch: { ...fourElements, groupPublishBindings: switchAndDim },

  furnitureSensor: { sigModels: [], ...inGroups(GENERIC_ON_OFF_CLIENT, SCENE_CLIENT) },
  steinelSensor: { sigModels: sensor, sigModels2: sensor },
  jungMotionSensor: {
    sigModels: switchAndDim,
    groupPublishBindings: [GENERIC_ON_OFF_CLIENT],
  },

  devkitButton: { sigModels: [GENERIC_ON_OFF_CLIENT], ...inGroups(GENERIC_LEVEL_CLIENT) },
} satisfies Record<string, MeshModels>;
