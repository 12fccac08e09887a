/** Whether a node passes on what it hears. */
export enum RelayState {
  disabled = 0,
  enabled = 1,
  notSupported = 2,
}
