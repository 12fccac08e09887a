import { useTheme } from '@/design-system';
import { customDarkColors, customLightColors } from '@/mesh/constants/customColors';

/** The colours of light and of scenes, for the current theme. */
export const useCustomTokens = () => (useTheme().dark ? customDarkColors : customLightColors);
