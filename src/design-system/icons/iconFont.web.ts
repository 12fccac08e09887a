import { loadAsync } from 'expo-font';
import { useSyncExternalStore } from 'react';

export const ICON_FONT_FAMILY = 'MireloIcons';

let isLoaded = false;
const listeners = new Set<() => void>();

loadAsync(ICON_FONT_FAMILY, require('../../../assets/fonts/MireloIcons.ttf')).then(() => {
  isLoaded = true;
  for (const listener of listeners) listener();
  listeners.clear();
});

const subscribe = (listener: () => void) => {
  if (!isLoaded) listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** Whether the font is there: until then its characters would show as empty boxes. */
export const useIsIconFontLoaded = () => useSyncExternalStore(subscribe, () => isLoaded);
