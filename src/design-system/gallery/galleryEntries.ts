import { bars } from './bars';
import { buttons } from './buttons';
import { dialogs } from './dialogs';
import type { GalleryEntry } from './GalleryEntry';
import { iconButtons } from './iconButtons';
import { information } from './information';
import { menus } from './menus';
import { pin } from './pin';
import { progress } from './progress';
import { sheets } from './sheets';
import { sliders } from './sliders';
import { texts } from './texts';
import { toasts } from './toasts';
import { touchables } from './touchables';

export const galleryEntries: readonly GalleryEntry[] = [
  ...texts,
  ...buttons,
  ...iconButtons,
  ...bars,
  ...touchables,
  ...progress,
  ...sliders,
  ...pin,
  ...information,
  ...toasts,
  ...dialogs,
  ...sheets,
  ...menus,
];
