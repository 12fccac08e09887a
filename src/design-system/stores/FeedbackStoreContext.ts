/*
 * Shares the stores through one React context, with a hook for each. The context defaults to an
 * empty object, so a hook returns undefined without a provider, or under one that leaves its store
 * out.
 */
import { createContext, useContext } from 'react';
import type { FeedbackEnvironment } from '../feedback/FeedbackEnvironment';
import type { FeedbackStore } from '../feedback/FeedbackStore';
import type { ThemeStore } from './ThemeStore';

export interface DesignSystemStores {
  env: FeedbackEnvironment;
  feedbackStore: FeedbackStore;
  themeStore: ThemeStore;
}

/** Hands the views below all of the design system's stores, or some. */
export const FeedbackStoreContext = createContext<Partial<DesignSystemStores>>({});

export const useEnv = () => useContext(FeedbackStoreContext).env;
export const useFeedbackStore = () => useContext(FeedbackStoreContext).feedbackStore;
export const useThemeStore = () => useContext(FeedbackStoreContext).themeStore;
