/** The codes by which a box names what sits on its ports. */
export enum ConfigEntryType {
  WhiteSpot = 0,
  MultiWhiteStrip = 1,
  RgbStrip = 2,
  TvLift = 3,
  Drawer = 4,
  Switch = 5,
  Level = 6,
  RemoteControl = 7,
  Relay = 8,
  LedIrDimmerSwitch = 9,
  DoorSensorSwitch = 10,
  IrDimmerModular = 11,
  IrSensorSwitchModular = 12,
  MotionDetector = 13,
  CapacitiveSwitch = 14,
  CapacitiveDimmerSwitch = 15,
  DoorLockAutoLock = 16,
  WhiteStrip = 17,
  MultiWhiteSpot = 18,
  DoorLockStayOpen = 19,
  RgbSpot = 20,
  /** An input; the next byte is its `InputKind`. */
  OrvantaIn = 21,
  AlwaysOn = 22,
  Wardrobe = 23,
  TwoWireMultiWhiteStripe = 24,
  TwoWireMultiWhiteSpot = 25,
  TwoWireMultiWhiteStripOnPort = 28,
  TwoWireMultiWhiteSpotOnPort = 29,
  TwoWireMonoStripOnPort = 30,
  TwoWireMonoSpotOnPort = 31,
  /** The form that boxes with firmware before 5.0.0 know. */
  EnoceanLegacy = 236,
  Enocean = 251,
}

export enum InputKind {
  Switch = 0,
  Dimmer = 1,
  Motion = 2,
  OmbrixButton = 3,
  OmbrixUpDown = 4,
}

export enum InputMode {
  Digital = 0,
  Analog = 1,
}

/** The changes of an input on which a box recalls a scene, as bits. */
export enum SceneMask {
  SceneHigh = 1,
  SceneLow = 2,
  SceneBoth = 3,
  Off = 8,
}
