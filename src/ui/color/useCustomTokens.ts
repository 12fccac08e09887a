import { customDarkColors, customLightColors } from '@/core/colors/customColors';
import { useTheme } from '@/design-system';

/** The colours of light and of scenes, for the current theme. */
export const useCustomTokens = () => (useTheme().dark ? customDarkColors : customLightColors);
