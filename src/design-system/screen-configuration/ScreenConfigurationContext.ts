import { createContext, useContext } from 'react';
import type { AppBarVariant } from '../app-bar/AppBarConstants';

/** What a screen tells the bars, the scroll view and the footer on it. */
export interface ScreenConfiguration {
  appBarVariant: AppBarVariant;
  isModal: boolean;
  /** The height of the footer, without the phone's own area below it. */
  bottomContainerHeight: number;
  /** The content ends above the phone's own area at the bottom. What scrolls goes on to the end of the screen. */
  isAboveInset?: boolean;
}

export const ScreenConfigurationContext = createContext<ScreenConfiguration>({
  appBarVariant: 'center-aligned',
  isModal: false,
  bottomContainerHeight: 0,
});

export const useScreenConfiguration = (): ScreenConfiguration => useContext(ScreenConfigurationContext);
