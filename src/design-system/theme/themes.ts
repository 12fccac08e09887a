/*
 * Defines the themes as copies of the default one that differ in their token table and their
 * `dark` flag. The spacing and radius functions and the empty custom tokens are shared by them
 * all. Results cached by `fromTokens` depend on the table, so themes with the same table share
 * those too.
 */
import { tokensDarkMirelo, tokensLightMirelo } from '../tokens/mireloTokens';
import { tokensDarkNext, tokensLightNext } from '../tokens/nextTokens';
import { tokensDarkOrvanta, tokensLightOrvanta } from '../tokens/orvantaTokens';
import { radius } from './radius';
import { spacing } from './spacing';
import type { Theme } from './Theme';

export const defaultTheme: Theme = {
  dark: false,
  tokens: tokensLightMirelo,
  customTokens: {},
  spacing,
  radius,
};
/**
 * The same object as `defaultTheme`, not a copy.
 */
export const defaultThemeLight = defaultTheme;
export const defaultThemeDark: Theme = { ...defaultTheme, dark: true, tokens: tokensDarkMirelo };

export const orvantaThemeLight: Theme = { ...defaultTheme, tokens: tokensLightOrvanta };
export const orvantaThemeDark: Theme = { ...defaultTheme, dark: true, tokens: tokensDarkOrvanta };

/**
 * Draws with the same tables as the default themes, but is an object of its own.
 */
export const ombrixThemeLight: Theme = { ...defaultTheme, tokens: tokensLightMirelo };
export const ombrixThemeDark: Theme = { ...defaultTheme, dark: true, tokens: tokensDarkMirelo };

export const nextThemeLight: Theme = { ...defaultTheme, tokens: tokensLightNext };
export const nextThemeDark: Theme = { ...defaultTheme, dark: true, tokens: tokensDarkNext };
