import { SwitchButtons } from './SwitchButtons';
import type { PicturedSwitch } from './switchFaces';

const all = () => true;

/** Which halves of a Jung switch are rockers, and which number each of its buttons has. */
export const JungSwitchLayoutPreview = (switchDevice: Required<PicturedSwitch>) => (
  <SwitchButtons switchDevice={switchDevice} isActive={all} />
);
