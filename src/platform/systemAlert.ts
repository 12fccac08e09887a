import { Alert } from 'react-native';

export interface SystemAlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?(): void;
  /** Only the browser's alert carries it. */
  testID?: string;
}

export interface SystemAlertRequest {
  title: string;
  message?: string;
  /** Without buttons the alert has a single "OK". */
  buttons?: readonly SystemAlertButton[];
  options?: {
    /** Whether a touch beside the alert closes it on Android. */
    cancelable?: boolean;
    userInterfaceStyle?: 'light' | 'dark';
  };
}

/** The phone's own alert, drawn above the whole app. */
export interface SystemAlert {
  show(request: SystemAlertRequest): void;
}

export const systemAlert: SystemAlert = {
  show: ({ title, message, buttons, options }) =>
    Alert.alert(title, message, buttons && [...buttons], options),
};
