import type { ReactNode } from 'react';
import { View } from 'react-native';

const TOAST_HEIGHT = 72;

/** Rows at the end of a page that fills the screen: the state of the network would lie on them. */
export const AboveToast = ({ children }: { children: ReactNode }) => (
  <View style={{ paddingBottom: TOAST_HEIGHT }}>{children}</View>
);
