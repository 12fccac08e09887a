export enum DeviceRemoteBehaviour {
  LegacyToggle = 0,
  /** One action always switches on, the other always off. */
  UnsyncedToggle = 1,
}

/** What records of the previous app generation hold for a module of a wall switch. */
export enum DeviceWallswitchLegacyBehaviour {
  LegacyToggle = 0,
  On = 1,
  Off = 2,
  Scene = 3,
}
