import { isRemoteEcoType } from '@/catalogue/deviceTypes';
import { tk } from '@/core/translation';
import type { IconKind } from '@/design-system';
import type { TextKey } from '@/i18n/TextKey';

interface RemoteButton {
  /** By which the rest of the app knows the button, whatever is printed on it. */
  letter: 'A' | 'B' | 'C' | 'D';
  label: TextKey;
  icon: IconKind;
}

const { buttons, buttons_eco: numbered } = tk.device.remote;

const remoteButtons: readonly RemoteButton[] = [
  { letter: 'A', label: buttons.a, icon: 'ui/circledA-filled' },
  { letter: 'B', label: buttons.b, icon: 'ui/circledB-filled' },
  { letter: 'C', label: buttons.c, icon: 'ui/circledC-filled' },
];

const remoteEcoButtons: readonly RemoteButton[] = [
  { letter: 'A', label: numbered.a, icon: 'ui/circled1-filled' },
  { letter: 'B', label: numbered.b, icon: 'ui/circled2-filled' },
  { letter: 'C', label: numbered.c, icon: 'ui/circled3-filled' },
  { letter: 'D', label: numbered.d, icon: 'ui/circled4-filled' },
];

/** The scene buttons of a remote in the order of a channel's scenes. */
export const sceneButtonsOf = ({ type }: { type: string }): readonly RemoteButton[] =>
  isRemoteEcoType(type) ? remoteEcoButtons : remoteButtons;
