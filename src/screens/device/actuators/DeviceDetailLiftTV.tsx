import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, createViewStyle, type GestureStateEvent, isHeld } from '@/design-system';
import type { DeviceOfKind } from '@/devices/families/DeviceOfKind';
import { appState } from '@/platform/appState';
import { ActuatorDetail } from './ActuatorDetail';

const broad = createViewStyle({ minWidth: 200, height: 56, borderRadius: 28 });

/** Moves a lift for as long as a finger rests on a button. */
export function DeviceDetailLiftTV({ device }: { device: DeviceOfKind<'lift'> }) {
  const { t } = useTranslation();
  const isMoving = useRef(false);
  const stop = useCallback(() => {
    if (!isMoving.current) return;
    isMoving.current = false;
    device.own.onPressLiftStop();
  }, [device]);

  // The page can go away under the finger: then nothing tells that it has been lifted.
  useFocusEffect(
    useCallback(() => {
      const unsubscribe = appState.onChange((state) => {
        if (state !== 'active') stop();
      });
      return () => {
        unsubscribe();
        stop();
      };
    }, [stop]),
  );

  const whileHeld =
    (move: () => void) =>
    ({ nativeEvent }: GestureStateEvent) => {
      if (!isHeld(nativeEvent.state)) return stop();
      isMoving.current = true;
      move();
    };
  const { up, down } = tk.device_settings.lift;
  return (
    <ActuatorDetail device={device}>
      <Button
        variant="filled"
        icon="ui/arrowUp"
        style={broad}
        onHandlerStateChange={whileHeld(device.own.onPressLiftUp)}
      >
        {t(up)}
      </Button>
      <Button
        variant="filled"
        icon="ui/arrowDown"
        style={broad}
        onHandlerStateChange={whileHeld(device.own.onPressLiftDown)}
      >
        {t(down)}
      </Button>
    </ActuatorDetail>
  );
}
