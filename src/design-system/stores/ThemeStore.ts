/*
 * Holds the chosen variant and mode and derives from them the one `theme` that observers read. The
 * setters of both store their choice and then call `updateTheme`, which looks the theme up again.
 * A custom colour first makes a light and a dark theme of its own and then selects the custom
 * variant.
 */
import Color from 'color';
import { action, makeObservable, observable, observableRef } from 'mobx';
import type { Theme } from '../theme';
import {
  defaultThemeDark,
  defaultThemeLight,
  nextThemeDark,
  nextThemeLight,
  ombrixThemeDark,
  ombrixThemeLight,
  orvantaThemeDark,
  orvantaThemeLight,
} from '../theme';
import { materialTokensFromColor } from '../tokens/materialTokensFromColor';

export const ThemeMode = { dark: 'dark', light: 'light' } as const;
export type ThemeMode = (typeof ThemeMode)[keyof typeof ThemeMode];

export const ThemeVariant = { next: 'next', linvo: 'linvo', ombrix: 'ombrix', custom: 'custom' } as const;
export type ThemeVariant = (typeof ThemeVariant)[keyof typeof ThemeVariant];

/** The look of the story catalogue: a built-in one, or one made from any colour. */
export class ThemeStore {
  theme: Theme = nextThemeDark;
  themeMode: ThemeMode = ThemeMode.dark;
  themeVariant: ThemeVariant = ThemeVariant.next;
  /** Whether the panel that chooses the theme is shown. */
  isOpen = false;
  customColor = '#ff0000';
  customLigthTheme: Theme = defaultThemeLight;
  customDarkTheme: Theme = defaultThemeDark;

  constructor(readonly ctx: { env: unknown }) {
    // The theme is observed by reference, so it has to be replaced, not changed in place. The
    // custom colour and its two themes are not observed at all; observers learn of them through
    // `theme`.
    makeObservable(this, {
      theme: observableRef,
      themeMode: observable,
      themeVariant: observable,
      isOpen: observable,
      setMode: action,
      setVariant: action,
      setSelectionOpen: action,
      setCustomColor: action,
      updateTheme: action,
    });
  }

  setMode(themeMode: ThemeMode): void {
    this.themeMode = themeMode;
    // Still within the action, so observers see the mode and its theme change together.
    this.updateTheme();
  }

  setVariant(themeVariant: ThemeVariant): void {
    this.themeVariant = themeVariant;
    this.updateTheme();
  }

  setSelectionOpen(isOpen: boolean): void {
    this.isOpen = isOpen;
  }

  /** Both from 0 to 1. */
  setCustomColor(hue: number, saturation: number): void {
    // `Color.hsv` takes degrees and percentages, with the brightness fixed at its highest: 0.5 and
    // 1 become 180 and 100, which is #00FFFF.
    this.customColor = Color.hsv(hue * 360, saturation * 100, 100).hex();
    const { tokensLight, tokensDark } = materialTokensFromColor(this.customColor);
    this.customLigthTheme = { ...defaultThemeLight, tokens: tokensLight };
    this.customDarkTheme = { ...defaultThemeDark, tokens: tokensDark };
    // Comes last because `updateTheme` reads the two custom themes. Called earlier, it would pick
    // the previous ones.
    this.setVariant(ThemeVariant.custom);
  }

  updateTheme(): void {
    // Built on each call, since the custom pair changes with the colour. `linvo` selects the
    // orvanta themes.
    const themes: Record<ThemeVariant, Record<ThemeMode, Theme>> = {
      next: { light: nextThemeLight, dark: nextThemeDark },
      linvo: { light: orvantaThemeLight, dark: orvantaThemeDark },
      ombrix: { light: ombrixThemeLight, dark: ombrixThemeDark },
      custom: { light: this.customLigthTheme, dark: this.customDarkTheme },
    };
    this.theme = themes[this.themeVariant][this.themeMode];
  }

  /**
   * An arrow function keeps `this`, so it can be passed on as a press handler.
   */
  onPressToggleSelection = (): void => this.setSelectionOpen(!this.isOpen);

  onPressToggleDarkMode = (): void =>
    this.setMode(this.themeMode === ThemeMode.dark ? ThemeMode.light : ThemeMode.dark);
}
