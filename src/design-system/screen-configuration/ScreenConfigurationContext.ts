import { createContext, useContext } from 'react';
import type { AppBarVariant } from '../app-bar/AppBarConstants';

/** What a screen tells what stands on it, such as its bars, scroll view and footer. */
export interface ScreenConfiguration {
  title?: string;
  appBarVariant: AppBarVariant;
  /** The height of the footer, without the phone's own area below it. */
  bottomContainerHeight: number;
  /** How much of it is due to labels that need more lines than usual. */
  footerGrowth?: number;
  onFooterGrowth?: (growth: number) => void;
  /** The content ends above the phone's own area at the bottom. What scrolls goes on to the end of the screen. */
  isAboveInset?: boolean;
  /** How much of the content's end lies under what floats above the footer. */
  overlayHeight?: number;
}

export const ScreenConfigurationContext = createContext<ScreenConfiguration>({
  appBarVariant: 'center-aligned',
  bottomContainerHeight: 0,
});

export const useScreenConfiguration = (): ScreenConfiguration => useContext(ScreenConfigurationContext);
