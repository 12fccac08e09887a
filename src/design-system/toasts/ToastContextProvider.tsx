/*
 * Fills its parent with the given views and lays the current toast over them. The outer component
 * provides the store, and the inner one reads the message, announces it and draws it. The overlay
 * takes no touches, so the views below stay usable.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useAnnouncement } from '../accessibility/useAnnouncement';
import { createViewStyle } from '../utilities/createStyle';
import { Toast } from './Toast';
import { ToastProvider, useToast } from './ToastProvider';

const filling = createViewStyle({ flex: 1 });

/** Draws the toast above the views inside. */
export function ToastContextProvider(viewProps: ViewProps) {
  return (
    <ToastProvider>
      <ToastController {...viewProps} />
    </ToastProvider>
  );
}
ToastContextProvider.displayName = 'ToastContextProvider';

/**
 * As an observer it renders again when the message it read changes; a plain component would keep
 * showing the old one.
 */
const ToastController = observer(function ToastController({ style, children, ...viewProps }: ViewProps) {
  const { message } = useToast();
  useAnnouncement(message);
  return (
    <View style={[filling, style]} {...viewProps}>
      {children}
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        {message === null ? null : <Toast message={message} />}
      </View>
    </View>
  );
});
