import type { GestureResponderEvent, ViewProps } from 'react-native';

/** The click that follows a touch or a mouse button counts how often they pressed: the gesture has seen those. */
const byPointer = (event: GestureResponderEvent) => (event as unknown as MouseEvent).detail > 0;

export const plainClick = (press?: () => void): Pick<ViewProps, 'onClick'> => ({
  onClick:
    press &&
    ((event: GestureResponderEvent) => {
      if (byPointer(event)) return;
      event.stopPropagation();
      press();
    }),
});
