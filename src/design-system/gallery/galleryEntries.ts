/*
 * Joins the imported sets of entries into the one list that the gallery draws. The order of the
 * spreads is the order on the screen, whatever an entry's `group` says. An `id` has to be unique
 * across all the sets, because the gallery uses it as React key, in the test id and to pick a
 * single story. A new set shows up only once it is spread here.
 */
import { bars } from './bars';
import { buttons } from './buttons';
import { cards } from './cards';
import { colors } from './colors';
import { controls } from './controls';
import { dialogs } from './dialogs';
import { floatingButtons } from './fabs';
import { feedback } from './feedback';
import { footers } from './footers';
import type { GalleryEntry } from './GalleryEntry';
import { iconButtons } from './iconButtons';
import { information } from './information';
import { inputs } from './inputs';
import { lists } from './lists';
import { markdown } from './markdown';
import { menus } from './menus';
import { navigation } from './navigation';
import { pin } from './pin';
import { progress } from './progress';
import { scrolling } from './scrolling';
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
  ...lists,
  ...controls,
  ...inputs,
  ...cards,
  ...bars,
  ...navigation,
  ...footers,
  ...touchables,
  ...scrolling,
  ...progress,
  ...sliders,
  ...colors,
  ...pin,
  ...feedback,
  ...information,
  ...toasts,
  ...dialogs,
  ...sheets,
  ...menus,
];
