/*
 * Joins the stories of all components into one flat list. Each component module exports its own
 * array, and a new module shows up here once it is imported and spread.
 */
import { bars } from './components/bars';
import { buttons } from './components/buttons';
import { cards } from './components/cards';
import { colors } from './components/colors';
import { controls } from './components/controls';
import { dialogs } from './components/dialogs';
import { floatingButtons } from './components/fabs';
import { feedback } from './components/feedback';
import { footers } from './components/footers';
import { iconButtons } from './components/iconButtons';
import { information } from './components/information';
import { inputs } from './components/inputs';
import { lists } from './components/lists';
import { longTexts } from './components/longTexts';
import { markdown } from './components/markdown';
import { menus } from './components/menus';
import { navigation } from './components/navigation';
import { pin } from './components/pin';
import { progress } from './components/progress';
import { scrolling } from './components/scrolling';
import { sheets } from './components/sheets';
import { sliders } from './components/sliders';
import { texts } from './components/texts';
import { toasts } from './components/toasts';
import { touchables } from './components/touchables';
import type { StoryEntry } from './StoryEntry';

/**
 * Spreading keeps the order written here, as well as the order inside each array. Entries of one
 * group need not be neighbours: `sliders` and `pin` both use the group Inputs, with `colors`
 * between them. Duplicate ids are not detected, so a new entry needs an id of its own.
 */
export const storyEntries: readonly StoryEntry[] = [
  ...texts,
  ...longTexts,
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
