/**
 * Settings of a gesture that leaves up and down to the page: in the browser, a finger that moves so from the control
 * scrolls. The library passes this on but leaves it out of its types; what its detector takes is lost with the next
 * change. Callbacks in the settings need their "worklet" mark, since the compiler sees no gesture here.
 */
export const pageScrolls = <Settings extends object>(settings: Settings): Settings => ({
  ...settings,
  touchAction: 'pan-y',
});
