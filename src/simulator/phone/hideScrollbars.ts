import { element } from './element';

/** On phones, scrollbars lie above a page and go by themselves. Those of many computers would take room from it. */
export const hideScrollbars = (): void =>
  document.head.append(element('style', '', '* { scrollbar-width: none; }'));
