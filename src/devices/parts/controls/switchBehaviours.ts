import type { SwitchBehaviour } from '@/mesh/formats/moduleTarget';

/** What a button does as long as nobody has chosen anything else. */
export const SWITCH_BEHAVIOUR_DEFAULT_ON: SwitchBehaviour = {
  tap: { type: 'on' },
  hold: { type: 'brightnessUp' },
  tapTap: { type: 'none' },
  tapHold: { type: 'none' },
};
