/*
 * Chooses light or dark status bar text from the theme and `modal`.
 */
import { StatusBar as NativeStatusBar } from 'react-native';
import { deviceInformationService } from '@/core/environment/deviceInformationService';
import { useTheme } from '@/design-system';

/** Makes the phone's own bar readable above the page. */
export function StatusBar({ modal = false }: { modal?: boolean }) {
  const { dark } = useTheme();
  // In a light theme, a sheet still gets light text, except on tablets.
  const isLight = dark || (modal && !deviceInformationService.isTablet());
  return <NativeStatusBar barStyle={isLight ? 'light-content' : 'dark-content'} />;
}
