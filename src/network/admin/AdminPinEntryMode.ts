/** What the PIN that is being typed is for. */
export enum AdminPinEntryMode {
  initial = 0,
  repeat = 1,
  verification = 2,
}
