/*
 * Carries the current theme down the view tree; views without a provider above them get the
 * default theme.
 */
import { createContext, useContext } from 'react';
import type { Theme } from './Theme';
import { defaultTheme } from './themes';

export const ThemeContext = createContext<Theme>(defaultTheme);
export const ThemeProvider = ThemeContext.Provider;

/** The theme of the nearest `ThemeProvider`. */
export const useTheme = (): Theme => useContext(ThemeContext);
