export { animationCurves } from '../motion/animationCurves';
export { animationDurations } from '../motion/animationDurations';
export { animationMotionCurves } from '../motion/animationMotionCurves';
export { animationMotionTokens } from '../motion/animationMotionTokens';
export { colors } from './colors';
export { drawnColors, useDrawnColors } from './drawnColors';
export { radius } from './radius';
export { spacing } from './spacing';
export type { Theme } from './Theme';
export { ThemeContext, ThemeProvider, useTheme } from './ThemeContext';
export {
  defaultTheme,
  defaultThemeDark,
  defaultThemeLight,
  nextThemeDark,
  nextThemeLight,
  ombrixThemeDark,
  ombrixThemeLight,
  orvantaThemeDark,
  orvantaThemeLight,
} from './themes';
