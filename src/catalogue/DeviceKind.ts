type LightKind =
  | 'light'
  /** A light that a sensor can keep as bright as its room needs it. */
  | 'controlledLight'
  | 'tunableLight'
  /** A tunable white of which the app knows no more than its models. */
  | 'otherTunableLight'
  | 'colorLight'
  /** White or coloured, which only its models tell. */
  | 'colorBulb'
  | 'leggera'
  | 'padDownlight'
  | 'padUplight';

type BoxKind =
  /** All of its ports are the user's to configure. */
  | 'portBox'
  | 'ombrix'
  | 'box'
  /** A driver that is a light, or a relay, itself. */
  | 'tunableDriver'
  | 'relayDriver'
  | 'lightingPad';

/** Somebody may be leaning on it, reach into it, or want to see out: no room starts one of these. */
export const movingKinds = [
  'lift',
  'motor',
  'lock',
  /** Locks itself again after a while. */
  'closingLock',
  'flapFitting',
  /** It takes the messages of a light. */
  'curtain',
] as const;
export type MovingKind = (typeof movingKinds)[number];

/** They give others power, or none. */
type RelayKind =
  | 'permanentPower'
  | 'socket'
  | 'socketActuator'
  | 'wallControllerActuator'
  | 'ledvanceSocket'
  | 'jungSocket'
  | 'jungRelay';

/** What has buttons on a front that pages show as a picture. */
export type SwitchKind =
  | 'wallSwitch'
  | 'wallSwitchUS'
  | 'modernWallSwitch'
  | 'multiSensor'
  | 'wallController'
  | 'pushButton'
  | 'enoceanSwitch'
  | 'enoceanDoubleSwitch'
  | 'jungSwitch'
  | 'jungDoubleSwitch';

type RemoteKind = 'remote' | 'remoteEco' | 'furnitureSwitch';

type InputKind =
  | 'switchInput'
  | 'dimmerInput'
  | 'motionInput'
  | 'leggeraSwitch'
  | 'leggeraSlider'
  | 'ombrixSwitch'
  | 'ombrixMotion'
  | 'button'
  | 'level';

type SensorKind =
  'furnitureSensor' | 'batteryFurnitureSensor' | 'steinelSensor' | 'jungMotionSensor' | 'padSensor';

/**
 * Types that differ in facts alone are of one kind. Upper layers know kinds, not types: whatever they make of one
 * is a row of a `Record<DeviceKind, …>`, and the type check names the tables that lack a new kind.
 */
export type DeviceKind =
  | LightKind
  | BoxKind
  | MovingKind
  | RelayKind
  | SwitchKind
  | RemoteKind
  | InputKind
  | SensorKind
  | 'gateway'
  /** A device that the app lists and does nothing with. */
  | 'other';
