import { bars } from './bars';
import { buttons } from './buttons';
import { colors } from './colors';
import { dialogs } from './dialogs';
import { floatingButtons } from './fabs';
import type { GalleryEntry } from './GalleryEntry';
import { iconButtons } from './iconButtons';
import { information } from './information';
import { inputs } from './inputs';
import { markdown } from './markdown';
import { menus } from './menus';
import { navigation } from './navigation';
import { pin } from './pin';
import { progress } from './progress';
import { sheets } from './sheets';
import { sliders } from './sliders';
import { texts } from './texts';
import { toasts } from './toasts';
import { touchables } from './touchables';

export const galleryEntries: readonly GalleryEntry[] = [
  ...texts,
  ...markdown,
  ...buttons,
  ...iconButtons,
  ...floatingButtons,
  ...inputs,
  ...bars,
  ...navigation,
  ...touchables,
  ...progress,
  ...sliders,
  ...colors,
  ...pin,
  ...information,
  ...toasts,
  ...dialogs,
  ...sheets,
  ...menus,
];
