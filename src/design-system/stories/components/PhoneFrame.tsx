/*
 * Gives its children a bordered box 560 high and cuts off what reaches past it, so that a scroll
 * view inside has bounds to scroll within.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../theme/ThemeContext';

/** Room for what fills a screen of its own. */
export function PhoneFrame({ children }: { children: ReactNode }) {
  const { tokens } = useTheme();
  return (
    <View
      style={{
        height: 560,
        overflow: 'hidden',
        borderWidth: 1,
        borderColor: tokens['md.sys.color.outline-variant'],
      }}
    >
      {children}
    </View>
  );
}
